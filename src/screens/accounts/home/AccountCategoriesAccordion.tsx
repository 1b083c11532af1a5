import { type ComponentProps, useEffect, useState } from 'react';
import { Accordion } from '@/components/accordion/Accordion';
import { logCategoryPress } from '@/components/accordion/logCategoryPress';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { getCapitalMarketAccounts } from '@/state/actions/accounts/investments';
import { useAppDispatch, useAppSelector, useAppStore } from '@/state/hooks';
import {
  type AccountCategory,
  selectBankAccountsCategory,
  selectCreditCardsCategory,
  selectInvestmentsCategory,
  selectLoansCategory,
} from './accountCategories';
import { BankAccounts, CreditCards, Investments, Loans, MoreWaysToBank } from './categoryBodies';
import { getCategorySubtitle } from './categoryTotals';

type Props = Pick<ComponentProps<typeof Accordion>, 'onGrow' | 'skipUnseen'>;

/** Where on screen these categories stand. */
const places = { bankAccounts: 0, creditCards: 1, investments: 2 };

// The same element each time: a body is drawn again only for what it shows.
const bodies = {
  investments: <Investments />,
  loans: <Loans />,
  moreWaysToBank: <MoreWaysToBank />,
};

/** What the customer has with the bank, in categories of which one is open at a time. */
export function AccountCategoriesAccordion(scrolling: Props) {
  const dispatch = useAppDispatch();
  const [openedCategoryIndex, setOpenedCategoryIndex] = useState(-1);
  const [creditCardOpenings, setCreditCardOpenings] = useState(0);
  const [hasLoanOffer, setHasLoanOffer] = useState(false);
  const { getState } = useAppStore();
  const bankAccounts = useAppSelector(selectBankAccountsCategory);
  const creditCards = useAppSelector(selectCreditCardsCategory);
  const investments = useAppSelector(selectInvestmentsCategory);
  const loans = useAppSelector(selectLoansCategory);

  useEffect(() => {
    void dispatch(getAccounts());
  }, [dispatch]);

  function handleCategoryToggle(index: number) {
    setOpenedCategoryIndex(index);
    // What is offered later waits for the next opening: its ad would move accounts under a finger.
    if (index === places.bankAccounts) {
      setHasLoanOffer(getState().offers.offers.some(({ offerType }) => offerType === 'loans'));
    }
    if (index === places.creditCards) setCreditCardOpenings(creditCardOpenings + 1);
    if (index === places.investments) void dispatch(getCapitalMarketAccounts());
  }

  return (
    <Accordion
      accordionItems={[
        { ...header(bankAccounts), body: <BankAccounts hasLoanOffer={hasLoanOffer} /> },
        { ...header(creditCards), body: <CreditCards openings={creditCardOpenings} /> },
        { ...header(investments), body: bodies.investments },
        { ...header(loans), body: bodies.loans },
        { title: 'More Ways to Bank', useContentHeight: true, body: bodies.moreWaysToBank },
      ]}
      openedCategoryIndex={openedCategoryIndex}
      setOpenedCategoryIndex={handleCategoryToggle}
      onHeaderPress={logCategoryPress}
      {...scrolling}
      disableNestedScroll
      showTransparentBackground
    />
  );
}

const header = ({ title, accounts, isFetching }: AccountCategory) => ({
  title,
  titleSecondary: accounts.length > 0 ? ` •\u00a0${accounts.length}` : '',
  subtitle: getCategorySubtitle(accounts),
  showSubtitleOnlyWhenOpened: true,
  loading: isFetching,
  useContentHeight: true,
});
