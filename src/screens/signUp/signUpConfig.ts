/*
 * Gathers the fixed texts, pictures, dialog names and event names of the sign-up into one object.
 * Nothing here changes while the app runs; the store's name for the token app is picked once, when
 * the module loads. Screens select from the lists, as the congratulations do by comparing a
 * slide's token type with the one the customer holds.
 */
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { platformOS } from '@/platform/platformOS';
import type { RichText } from '@/shared/texts/RichText';
import { beforeWeBeginDebitCardTitle, beforeWeBeginTRNTitle } from '@/shared/texts/texts';
import type { TokenInfo } from '@/shared/types/auth';

/**
 * A slide without a token type is meant for everybody, and the description may be a plain string
 * or a list of pieces with some in bold.
 */
export type Slide = {
  readonly image: ImageComponent;
  readonly title: string;
  readonly description: RichText;
  /** Only for those who hold this kind of token. */
  readonly tokenType?: TokenInfo['tokenType'];
};

const OnboardingSetup: readonly Slide[] = [
  {
    image: images.onboarding.heyThere,
    title: 'Hello',
    description: 'Welcome to ZAV Mobile App. Here are some of our features:',
  },
  {
    image: images.onboarding.tapToTopUp,
    title: 'Mobile Top Up',
    description: 'Buy phone credit for yourself or your loved ones on any network',
  },
  {
    image: images.onboarding.chatWithUs,
    title: 'Live Chat With Us',
    description:
      'Need assistance with an issue or information about our products and services? Chat with an agent live in your app.',
  },
  {
    image: images.onboarding.convenience,
    title: 'Convenience Pacer',
    description: 'Check your balances, transfer money, pay bills, and more.',
  },
];

/**
 * `as const` keeps the dialog and event names as literal types, so that code which accepts only
 * certain names can take them without a cast.
 */
const ProfileSetup = {
  heading: 'Before We Begin',
  description: "Here's what you need to create your online profile:",
  agreement: "I have read, understand, and agree to ZAV's Privacy Policy and Terms Of Use.",
  requirementInformation: [
    {
      image: images.debitCardIcon,
      title: beforeWeBeginDebitCardTitle,
      dialog: 'BeforeWeBeginDebitCardInformation',
      event: 'Sign_Up_Requirements_Debit_Card_Pressed',
    },
    {
      image: images.trnIdIcon,
      title: beforeWeBeginTRNTitle,
      dialog: 'BeforeWeBeginTRNInformation',
      event: 'Sign_Up_Requirements_TRN_Pressed',
    },
  ],
} as const;

/**
 * The pieces of the soft token's text are meant to be read as one sentence, so the blanks at their
 * ends matter: without the one after 'download for free', it would run into 'from'.
 */
const SelectRsaTokenType = {
  HardTokenDescription:
    'This is a physical device that generates a single-use 6-digit code to authenticate your transactions. It can be collected from any ZAV Branch island wide of your choice.',
  SoftTokenDescription: [
    'This is a security app on your phone that generates a single-use 6-digit code to authenticate your transactions. It is a separate app that you can ',
    { bold: 'download for free ' },
    `from the ${platformOS === 'ios' ? 'App Store' : 'Play Store'}`,
  ],
};

/**
 * Shared by the slides for both kinds of token, so a change here shows on each.
 */
const whyTheTokenMatters = [
  'You’ll need it to complete certain transactions. Select ',
  { bold: 'LOG IN ' },
  'to get started.',
];

/**
 * The order is the order of display. A customer with a soft token gets the first two slides, one
 * with a hard token the first and the third. If the store holds no token type, the first is left
 * alone and is then also the last, so its button already reads LOGIN.
 */
const SetupCompleteCongrats: readonly Slide[] = [
  {
    image: images.securitySetupCompleteCongratulations.signUpComplete,
    title: "You're All Set!",
    description: 'Your Security Setup was completed successfully.',
  },
  {
    image: images.securitySetupCompleteCongratulations.rsaSecureIDAppIcon,
    title: 'Do NOT uninstall the SecureID App!',
    description: whyTheTokenMatters,
    tokenType: 'soft',
  },
  {
    image: images.securitySetupCompleteCongratulations.rsaHardTokenIcon,
    title: 'Keep your hard token safe!',
    description: whyTheTokenMatters,
    tokenType: 'hard',
  },
];

/** The words and pictures with which the sign-up explains itself. */
export const SignUpConfig = {
  OnboardingSetup,
  ProfileSetup,
  SelectRsaTokenType,
  SetupCompleteCongrats,
};
