import type { Advert } from '@/assets/images/drawings/parts/advert';
import { images } from '@/assets/images/images';
import { openLoanPopup } from '@/navigation/menu/openLoanPopup';
import { platformOS } from '@/platform/platformOS';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { openApp } from '@/shared/links/otherApps';
import { webLinks } from '@/shared/links/webLinks';
import type { OfferType } from '@/shared/types/offers';
import { showWebLink } from '@/state/actions/webView/webView';
import type { AppDispatch } from '@/state/thunk';

/** A picture that leads the customer to another service of the bank and its group. */
export type Ad = {
  readonly picture: Advert;
  readonly label: string;
  readonly event: string;
  readonly open: (dispatch: AppDispatch) => void;
  /** What the page dots over it must stand out from. */
  readonly theme?: 'light';
};

const openOffers = () => router.push(sceneNames.NOTIFICATIONS);
const offersLabel = 'GO TO NOTIFICATIONS FOR OFFERS';

const kesmerStorePage = {
  ios: webLinks.capitalMarketAppDownloadIOs,
  android: webLinks.capitalMarketAppDownloadAndroid,
}[platformOS];

export const ads = {
  loanOffer: {
    picture: images.ad.loan,
    label: offersLabel,
    event: 'Generic_Loan_Ad_Tapped',
    open: openOffers,
  },
  loanApplication: {
    picture: images.ad.applyForLoan,
    label: 'CHOOSE A LOAN TO APPLY FOR',
    event: 'Apply_For_Loan_Ad_Tapped',
    open: openLoanPopup,
  },
  creditCardOffer: {
    picture: images.ad.creditCard,
    label: offersLabel,
    event: 'Generic_CC_Ad_Tapped',
    open: openOffers,
  },
  creditCardApplication: {
    picture: images.ad.mobileAppOpenNewCreditCard,
    label: 'GO TO CREDIT CARD APPLICATION',
    event: 'Generic_CC_Application_Ad_Tapped',
    open: dispatch => dispatch(showWebLink(webLinks.mobileAppOpenNewCreditCard)),
  },
  tavix: {
    picture: images.ad.tavix,
    label: 'GO TO TAVIX APP DOWNLOAD',
    event: 'Generic_Tavix_Ad_Tapped',
    open: () => void openApp('tavixWallet'),
  },
  orlune: {
    picture: images.ad.orlune,
    label: 'GO TO ORLUNE APP',
    event: 'Orlune_Ad_Tapped',
    open: () => void openApp('orlune'),
    theme: 'light',
  },
  primo: {
    picture: images.ad.createInvestment,
    label: 'GO TO PRIMO IPO OFFERS',
    event: 'Generic_Primo_Ad_Tapped',
    open: dispatch => dispatch(showWebLink(webLinks.primo)),
  },
  kesmer: {
    picture: images.ad.capitalMarketsAppSmall,
    label: 'GO TO KESMER APP DOWNLOAD',
    event: 'Capital_Markets_App_Ad_Tapped',
    open: dispatch => dispatch(showWebLink(kesmerStorePage)),
  },
} satisfies Record<string, Ad>;

export function creditCardAds(offerTypes: readonly OfferType[]): readonly Ad[] {
  return [
    ads.creditCardApplication,
    ...(offerTypes.includes('creditCards') ? [ads.creditCardOffer] : []),
    ...(platformOS === 'android' ? [ads.tavix] : []),
    ads.orlune,
  ];
}

export const investmentAds = (isKesmerInstalled: boolean): readonly Ad[] =>
  isKesmerInstalled ? [ads.primo] : [ads.primo, ads.kesmer];

/** Every order is as likely as any other. */
export function shuffle<Item>(items: readonly Item[]): readonly Item[] {
  const left = [...items];
  return items.flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
}
