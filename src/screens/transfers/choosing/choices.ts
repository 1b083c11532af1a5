/*
 * Records the two sides of a transfer in the store and opens the scenes that follow from them. The
 * source comes first, since changing it clears the destination, and `openTransactionDetails` does
 * nothing until both are there. `listOf` sorts a destination into one of three kinds, from which
 * its type is derived as well, so that the two agree. Requests for dates, rates and the profile
 * are started without being awaited and don't hold up the next scene.
 */
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { type DestinationType, destinationType, type ListType } from '@/shared/constants';
import { bankNow } from '@/shared/dates/bankTime';
import { toBankDay } from '@/shared/dates/dates';
import { currenciesBetween, isAtOtherBank, isOwnAccount } from '@/shared/products/transfers';
import type { BankAccount } from '@/shared/types/accounts';
import type { TransferDestination } from '@/shared/types/transfers';
import { clearBeneficiary } from '@/state/actions/beneficiaries/beneficiaries';
import { getFxRates } from '@/state/actions/tools/getFxRates';
import { getUserProfile } from '@/state/actions/tools/getUserProfile';
import {
  getNextBusinessDate,
  selectDestinationAccount,
  selectDestinationType,
  selectSourceAccount,
  selectTransferSum,
} from '@/state/actions/transfers/transfer';
import { selectTransferDestination } from '@/state/selectors/transfer';
import type { Thunk } from '@/state/thunk';

/** The list in which a destination stands. */
export function listOf(destination: TransferDestination): ListType {
  // Own accounts are sorted out first, so the question of the other bank is put only to
  // beneficiaries.
  if (isOwnAccount(destination)) return 'account';
  return isAtOtherBank(destination) ? 'otherBeneficiary' : 'beneficiary';
}

/**
 * Being a full record over `ListType`, it won't compile if a new kind of list is added without a
 * destination type.
 */
const destinationTypes: Readonly<Record<ListType, DestinationType>> = {
  account: destinationType.INTERNAL_OWN,
  beneficiary: destinationType.INTERNAL_OTHER,
  otherBeneficiary: destinationType.EXTERNAL,
};

/**
 * The account and its type are cleared together, as a type left behind would describe a
 * destination that is no longer there.
 */
const clearDestination: Thunk = dispatch => {
  dispatch(selectDestinationAccount(null));
  dispatch(selectDestinationType(''));
};

export const chooseSource =
  (account: BankAccount): Thunk =>
  (dispatch, getState) => {
    // What was chosen for another source may be this very account, or out of its reach.
    if (getState().transfer.sourceAccount?.accountNumber !== account.accountNumber) {
      // Skipped when the same account is tapped again, which keeps the destination. With no source
      // yet, the comparison is with undefined, so it does clear.
      dispatch(clearDestination);
    }
    dispatch(selectSourceAccount(account));
  };

export const chooseDestination =
  (destination: TransferDestination): Thunk =>
  dispatch => {
    // Only a transfer to another bank asks for the next business date, counted from today by the
    // bank's clock and not the phone's.
    if (isAtOtherBank(destination)) void dispatch(getNextBusinessDate(toBankDay(bankNow())));
    dispatch(selectDestinationAccount(destination));
    dispatch(selectDestinationType(destinationTypes[listOf(destination)]));
  };

export const openAddBeneficiary =
  (list: ListType): Thunk =>
  dispatch => {
    const bank = list === 'otherBeneficiary' ? 'OTHER_BANK' : 'ZAV';
    logEvent(`PRESSED_ADD_${bank}_BENEFICIARY_BUTTON`);
    // Drops the chosen destination, so that the lists show none as selected on coming back.
    dispatch(clearDestination);
    dispatch(clearBeneficiary());
    router.push(sceneNames.ADD_BENEFICIARY, { transferBeneficiaryType: list });
  };

export const openTransactionDetails = (): Thunk => (dispatch, getState) => {
  const { sourceAccount: source } = getState().transfer;
  const destination = selectTransferDestination(getState());
  if (!source || !destination) return;
  const { currency } = source;
  const currencies = currenciesBetween(source, destination);
  // Undefined when both sides share a currency, and then no rate is fetched. From JMD to USD it is
  // `USD`.
  const otherCurrency = currencies.find(it => it !== currency);

  // The sum of an earlier visit stays what it was, or goes.
  if (!currencies.includes(getState().transfer.transferCurrency)) {
    // The earlier sum is in a currency that neither side has, so it restarts at 0 in the source's.
    // Between USD and JMD a sum of 500 JMD would have stayed.
    dispatch(selectTransferSum(0, currency));
  }
  dispatch(clearBeneficiary());
  if (otherCurrency) void dispatch(getFxRates(currency, otherCurrency));
  // The profile brings the bank's clock.
  void dispatch(getUserProfile());
  router.push(sceneNames.TRANSACTION_DETAILS);
};
