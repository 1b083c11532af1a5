import { type ReactNode, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Accordion } from '../../../components/accordion/Accordion';
import { getAccounts } from '../../../state/actions/accounts/getAccounts';
import type { AppState } from '../../../state/rootReducer';
import type { AppDispatch } from '../../../state/thunk';
import { AccountCategoryAdCarousel } from './AccountCategoryAdCarousel';
import { AccountCategoryBody } from './AccountCategoryBody';
import { AdCard } from './AdCard';
import { type AccountCategory, selectAccountCategories } from './accountCategories';
import { ads } from './ads';
import { getCategorySubtitle } from './categoryTotals';
import { InformationCard, moreWaysToBank, newCreditCard, newDebitCard } from './InformationCard';
import { useAdSlides } from './useAdSlides';

type Props = {
  /** Called when a category opens. */
  readonly scrollToTop: () => void;
};

/** What the customer has with the bank, in categories of which one is open at a time. */
export function AccountCategoriesAccordion({ scrollToTop }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const categories = useSelector(selectAccountCategories);
  const [openedCategoryIndex, setOpenedCategoryIndex] = useState(-1);
  const { advance, ...adsOf } = useCategoryAds();

  useEffect(() => {
    void dispatch(getAccounts());
  }, [dispatch]);

  function handleCategoryToggle(index: number) {
    setOpenedCategoryIndex(index);
    const opened = categories[index];
    if (opened?.title === 'Credit Cards') advance();
    if (opened?.title === 'Investments') void dispatch(opened.load());
  }

  return (
    <Accordion
      accordionItems={[
        ...categories.map(category => ({
          title: category.title,
          titleSecondary: category.accounts.length > 0 ? ` • ${category.accounts.length}` : '',
          subtitle: getCategorySubtitle(category.accounts),
          showSubtitleOnlyWhenOpened: true,
          loading: category.isFetching,
          useContentHeight: true,
          body: (
            <AccountCategoryBody category={category}>{adsOf[category.title]}</AccountCategoryBody>
          ),
        })),
        { title: 'More Ways to Bank', useContentHeight: true, body: <MoreWaysToBank /> },
      ]}
      openedCategoryIndex={openedCategoryIndex}
      setOpenedCategoryIndex={handleCategoryToggle}
      scrollToEnd={scrollToTop}
      disableNestedScroll
      showTransparentBackground
    />
  );
}

type CategoryAds = Readonly<Record<AccountCategory['title'], ReactNode>> & {
  /** Goes on to the next credit-card ad, each time after the first. */
  readonly advance: () => void;
};

/** What stands above the accounts of each category. */
function useCategoryAds(): CategoryAds {
  const slides = useAdSlides();
  const [creditCardSlide, setCreditCardSlide] = useState(0);
  const [investmentSlide, setInvestmentSlide] = useState(0);
  const [isFirstOpening, setIsFirstOpening] = useState(true);
  const hasLoanOffer = useSelector((state: AppState) =>
    state.offers.offers.some(({ offerType }) => offerType === 'loans'),
  );

  return {
    'Bank Accounts': (
      <>
        <InformationCard information={newDebitCard} />
        {hasLoanOffer && <AdCard ad={ads.loanOffer} />}
      </>
    ),
    'Credit Cards': (
      <>
        <InformationCard information={newCreditCard} />
        <AccountCategoryAdCarousel
          items={slides.creditCards}
          activeSlideIndex={creditCardSlide}
          onSlideIndexChanged={setCreditCardSlide}
        />
      </>
    ),
    Investments: (
      <AccountCategoryAdCarousel
        items={slides.investments}
        activeSlideIndex={investmentSlide}
        onSlideIndexChanged={setInvestmentSlide}
      />
    ),
    Loans: <AdCard ad={ads.loanApplication} />,
    advance() {
      if (isFirstOpening) setIsFirstOpening(false);
      else setCreditCardSlide((creditCardSlide + 1) % slides.creditCards.length);
    },
  };
}

function MoreWaysToBank() {
  return moreWaysToBank.map(information => (
    <InformationCard key={information.title} information={information} />
  ));
}
