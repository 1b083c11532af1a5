/*
 * Defines what can be done with an account as two tables, and the functions that read them.
 * Availability is decided twice: a filter over the facts picks what to show, and runAction asks
 * for the needed features again when an action is pressed, before it starts anything. The tables'
 * order is the order on screen. Entries hold no state, so a new action needs only a new entry.
 */
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import type { FeatureName } from '@/shared/appFeatures';
import type { DialogName } from '@/shared/dialogNames';
import { isCard, isCompulsory, isLoanOrDeposit } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import { requireFeature } from '@/state/actions/configuration/features';
import type { Thunk } from '@/state/thunk';
import { openBrindel, openCardPortal } from './openPortal';
import { payCreditCardBill } from './payCreditCardBill';
import { smallIcon } from './smallIcon';
import { openStatements, startBillPayment, startTopUp, startTransfer } from './startFlow';

/** What decides over the actions that an account offers. */
export type AccountFacts = {
  readonly account: Account;
  /**
   * Takes away bill payments and top-ups, but not the payment of the card's own bill.
   */
  readonly isBlocked: boolean;
  readonly isAvailable: (feature: FeatureName) => boolean;
};

type AccountAction = {
  readonly text: string;
  readonly isOffered: (facts: AccountFacts) => boolean;
  /** Must all be on when it is pressed, else the named dialog says that it is off. */
  readonly needs?: { readonly features: readonly FeatureName[]; readonly unavailable: DialogName };
  /**
   * Returns a thunk and does nothing by itself; runAction dispatches it once the needs are met.
   */
  readonly start: (account: Account) => Thunk<unknown>;
};

type QuickAction = AccountAction & {
  readonly icon: ImageComponent;
  /** Used where the button has a line for itself. */
  readonly altText?: string;
};

const quickActions: readonly QuickAction[] = [
  {
    text: 'TRANSFER',
    icon: smallIcon(images.transferDark),
    // Asks only for the kind of account. A switched-off transfer feature therefore leaves the
    // button in place, and the press explains it.
    isOffered: ({ account }) => !isCard(account),
    needs: { features: ['transfers'], unavailable: 'TransfersDisabled' },
    start: startTransfer,
  },
  {
    text: 'BILL PAY',
    icon: smallIcon(images.billPaymentDark),
    isOffered: ({ isBlocked }) => !isBlocked,
    needs: { features: ['billPayment'], unavailable: 'BillPaymentsDisabled' },
    start: startBillPayment,
  },
  {
    text: 'TOP-UP',
    icon: smallIcon(images.mobileTopUpDark),
    isOffered: ({ isBlocked, isAvailable }) => !isBlocked && isAvailable('submitMobileTopUp'),
    needs: { features: ['submitMobileTopUp'], unavailable: 'MobileTopUpDisabled' },
    start: startTopUp,
  },
  {
    text: 'PAY CC BILL',
    altText: 'PAY THIS CREDIT CARD BILL',
    icon: smallIcon(images.billPaymentDark),
    // Leaves isBlocked out on purpose of the rule the tests keep: a blocked card still offers this
    // as its one quick action.
    isOffered: facts => isCard(facts.account) && facts.isAvailable('payCreditCardBill'),
    needs: {
      features: ['payCreditCardBill', 'billPayment'],
      unavailable: 'CreditCardBillPaymentsDisabled',
    },
    start: payCreditCardBill,
  },
];

/**
 * The two statement entries differ in feature and dialog. Their tests for a card exclude each
 * other, so at most one is shown.
 */
const moreActions: readonly AccountAction[] = [
  {
    text: 'View Statements',
    isOffered: facts => !isCard(facts.account) && facts.isAvailable('viewBankAccountStatements'),
    needs: {
      features: ['viewBankAccountStatements'],
      unavailable: 'ViewBankAccountStatementsDisabled',
    },
    start: openStatements,
  },
  {
    text: 'View Statements',
    isOffered: facts => isCard(facts.account) && facts.isAvailable('viewCreditCardStatements'),
    needs: {
      features: ['viewCreditCardStatements'],
      unavailable: 'ViewCreditCardStatementsDisabled',
    },
    start: openStatements,
  },
  { text: 'Brindel', isOffered: () => true, start: openBrindel },
  { text: 'Manage My Card', isOffered: ({ account }) => isCard(account), start: openCardPortal },
];

/** Loans, deposits and compulsory savings are only looked at. */
export const hasActions = (account: Account): boolean =>
  isCard(account) || !(isLoanOrDeposit(account.accountType) || isCompulsory(account));

export const quickActionsFor = (facts: AccountFacts): readonly QuickAction[] =>
  quickActions.filter(({ isOffered }) => isOffered(facts));

export const moreActionsFor = (facts: AccountFacts): readonly AccountAction[] =>
  moreActions.filter(({ isOffered }) => isOffered(facts));

/**
 * Takes the action first and gives back a thunk, so callers dispatch the result instead of calling
 * start themselves, which would skip the check.
 */
export const runAction =
  ({ needs, start }: AccountAction, account: Account): Thunk<Promise<void>> =>
  async dispatch => {
    // Actions without needs, such as Brindel, start straight away.
    if (needs) {
      for (const feature of needs.features) {
        // Asked in turn, ending at the first that is off, so no more than one dialog appears. With
        // payCreditCardBill on and billPayment off, the second round returns and nothing starts.
        if (!(await dispatch(requireFeature(feature, needs.unavailable)))) return;
      }
    }
    // Awaited, so the promise settles only when the started action has, and a failure in it
    // reaches whoever dispatched this.
    await dispatch(start(account));
  };
