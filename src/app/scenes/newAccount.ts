import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { AccountDetailsFormPage } from '@/screens/newAccount/forms/AccountDetailsFormPage';
import { MoreAboutYouFormPage } from '@/screens/newAccount/forms/MoreAboutYouFormPage';
import { ChooseBankAccount } from '@/screens/newAccount/product/ChooseBankAccount';
import { TermsAndAgreementPage } from '@/screens/newAccount/signing/TermsAndAgreementPage';
import { ask } from './actions';

export const newAccountScenes = {
  [sceneNames.NEW_ACCOUNT_CHOOSE_BANK_ACCOUNT]: {
    screen: () => ChooseBankAccount,
    title: 'SELECT ACCOUNT TYPE',
    theme: 'dark',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_ChooseBankAcc'),
  },
  [sceneNames.NEW_ACCOUNT_DETAILS_OF_ACCOUNT]: {
    screen: () => AccountDetailsFormPage,
    title: 'ACCOUNT DETAILS',
    theme: 'dark',
    left: 'back',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_AccountDetails'),
  },
  [sceneNames.NEW_ACCOUNT_MORE_ABOUT_YOU_PAGE]: {
    screen: () => MoreAboutYouFormPage,
    title: 'MORE ABOUT YOU',
    theme: 'dark',
    left: 'back',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_MoreAboutYou'),
  },
  [sceneNames.NEW_ACCOUNT_TERMS_AND_AGREEMENT_PAGE]: {
    screen: () => TermsAndAgreementPage,
    title: 'TERMS & AGREEMENTS',
    theme: 'dark',
    left: 'back',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_TermsAgreement'),
  },
} satisfies Scenes;
