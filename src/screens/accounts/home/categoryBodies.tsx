import { useEffect, useState } from 'react';
import { isAppInstalled } from '@/shared/links/otherApps';
import { useAppStore } from '@/state/hooks';
import { AccountCategoryAdCarousel } from './AccountCategoryAdCarousel';
import { AccountCategoryBody } from './AccountCategoryBody';
import { AdCard } from './AdCard';
import {
  selectBankAccountsCategory,
  selectCreditCardsCategory,
  selectInvestmentsCategory,
  selectLoansCategory,
} from './accountCategories';
import { type Ad, ads, creditCardAds, investmentAds, shuffle } from './ads';
import { InformationCard, moreWaysToBank, newCreditCard, newDebitCard } from './InformationCard';

export const BankAccounts = ({ hasLoanOffer }: { readonly hasLoanOffer: boolean }) => (
  <AccountCategoryBody selectCategory={selectBankAccountsCategory}>
    <InformationCard information={newDebitCard} />
    {hasLoanOffer && <AdCard ad={ads.loanOffer} />}
  </AccountCategoryBody>
);

/** Shows the next ad at each opening. */
export function CreditCards({ openings }: { readonly openings: number }) {
  const { getState } = useAppStore();
  const [slides] = useState(() =>
    shuffle(creditCardAds(getState().offers.offers.map(({ offerType }) => offerType))),
  );
  return (
    <AccountCategoryBody selectCategory={selectCreditCardsCategory}>
      <InformationCard information={newCreditCard} />
      <AccountCategoryAdCarousel items={slides} openings={openings} />
    </AccountCategoryBody>
  );
}

export function Investments() {
  const [slides, setSlides] = useState<readonly Ad[]>([]);
  useEffect(() => {
    void isAppInstalled('kesmer').then(isInstalled =>
      setSlides(shuffle(investmentAds(isInstalled))),
    );
  }, []);
  return (
    <AccountCategoryBody selectCategory={selectInvestmentsCategory}>
      <AccountCategoryAdCarousel items={slides} />
    </AccountCategoryBody>
  );
}

export function Loans() {
  return (
    <AccountCategoryBody selectCategory={selectLoansCategory}>
      <AdCard ad={ads.loanApplication} />
    </AccountCategoryBody>
  );
}

export function MoreWaysToBank() {
  return moreWaysToBank.map(information => (
    <InformationCard key={information.title} information={information} />
  ));
}
