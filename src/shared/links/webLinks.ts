import { bank } from './bank';
import { externalAppLinks } from './otherApps';

/** A page that the app opens, in itself or in the phone's browser. */
export type WebLink = {
  readonly link: string;
  readonly primaryTitle: string;
  /** Stands under the first title; may be empty. */
  readonly secondaryTitle: string;
};

const link = (primaryTitle: string, secondaryTitle: string, address: string): WebLink => ({
  primaryTitle,
  secondaryTitle,
  link: address,
});

const page = (path: string) => `${bank.website}/${path}`;

const appStores = externalAppLinks.kesmer.storeAddress;

/** The addresses stand in until the bank gives its own. */
export const webLinks = {
  activateCard: link(
    'Activate New Card',
    'Activate your new ZAV debit/credit card.',
    page('activate-card'),
  ),
  autoLoan: link('Auto', 'Let us help you get that dream car.', page('loans/auto')),
  capitalMarketAppDownloadIOs: link('Kesmer App Download', '', appStores.ios),
  capitalMarketAppDownloadAndroid: link('Kesmer App Download', '', appStores.android),
  electronicServicesOverview: link(
    'ZAV ELECTRONIC SERVICES',
    'Terms and Conditions',
    page('electronic-services.pdf'),
  ),
  electronicServicesUpdates: link(
    'ZAV ELECTRONIC SERVICES',
    'Terms and Conditions',
    page('electronic-services.pdf'),
  ),
  digitalBankingLink: link('Digital Banking', 'With the ZAV Mobile App', page('digital-banking')),
  giveLiveChatFeedback: link('FeedBack', 'Live Chat Survey', page('surveys/live-chat')),
  primo: link('Primo', 'Your gateway to accessing IPOs', page('primo')),
  loanCalculator: link(
    'Car Loan Calculator',
    'Calculate your car loan.',
    page('loans/auto/calculator'),
  ),
  manageCreditCard: link('Manage My Card', 'Look after your card online.', page('manage-card')),
  mobileAppOpenNewCreditCard: link(
    'Credit Card Application',
    'Apply for your card online.',
    page('credit-cards/apply'),
  ),
  mortgageCalculator: link(
    'Mortgage Calculator',
    'Calculate how much you can afford.',
    page('loans/mortgage/calculator'),
  ),
  mortgageLoan: link(
    'Mortgage',
    'Let us help you open the door to your own home.',
    page('loans/mortgage'),
  ),
  brindel: link('Brindel', 'Your gateway to accessing Brindel', bank.website),
  tavixAppDownloadAndroid: link(
    'Tavix App Download',
    '',
    externalAppLinks.tavixWallet.storeAddress.android,
  ),
  otherChannelFeeback: link(
    'Channel Feedback',
    'Give feedback on your interaction with us.',
    page('surveys/channels'),
  ),
  pensionCalculator: link(
    'Pension Calculator',
    "Calculate your retirement pension's value at your retirement age.",
    page('pension/calculator'),
  ),
  pinCard: link('PIN Card', 'PIN your lumio/debit card.', page('activate-card')),
  privacyPolicy: link('Privacy Policy', '', page('privacy-policy')),
  resetPassword: link('Reset Password', 'For Your ZAV Account', page('online/login?mode=reset')),
  rsaFaqLink: link('RSA SecurID', 'Frequently Asked Questions (FAQs)', page('security-token/faq')),
  rsaVideoLink: link(
    'RSA SecurID Video',
    'RSA token explanantion video',
    page('security-token/video'),
  ),
  rsaSoftTokenVideoLink: link(
    'RSA SecurID Video',
    'RSA token explanantion video',
    page('security-token/video'),
  ),
  scheduleBranchAppointment: link(
    'Schedule Branch Appointment',
    'Schedule a branch appointment',
    page('branches'),
  ),
  signIn: link('Sign In', 'To Your ZAV Online Account', page('online/login')),
  signUp: link('Sign Up', 'For a ZAV Online Account', page('online/login?mode=enrol')),
  signUpNewUser: link('Sign Up', 'Opening a new ZAV Account', page('open-account')),
  signUpForCapitalMarketsAccount: link('Primo', 'Your gateway to accessing IPOs', page('primo')),
  termsOfUse: link('Terms Of Use', '', page('terms-of-use')),
  unsecuredLoan: link('Unsecured', 'Apply for a ZAV Unsecured loan.', page('loans/unsecured')),
  bookBankAppointment: link(
    'Book Bank Appointment',
    'Book a bank appointment',
    page('appointments'),
  ),
};
