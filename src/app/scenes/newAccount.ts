import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { ask } from './actions';
import { SceneToCome } from './SceneToCome';

export const newAccountScenes = {
  [sceneNames.NEW_ACCOUNT_CHOOSE_BANK_ACCOUNT]: {
    screen: () => SceneToCome,
    title: 'SELECT ACCOUNT TYPE',
    theme: 'dark',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_ChooseBankAcc'),
  },
  [sceneNames.NEW_ACCOUNT_DETAILS_OF_ACCOUNT]: {
    screen: () => SceneToCome,
    title: 'ACCOUNT DETAILS',
    theme: 'dark',
    left: 'back',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_AccountDetails'),
  },
  [sceneNames.NEW_ACCOUNT_MORE_ABOUT_YOU_PAGE]: {
    screen: () => SceneToCome,
    title: 'MORE ABOUT YOU',
    theme: 'dark',
    left: 'back',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_MoreAboutYou'),
  },
  [sceneNames.NEW_ACCOUNT_TERMS_AND_AGREEMENT_PAGE]: {
    screen: () => SceneToCome,
    title: 'TERMS & AGREEMENTS',
    theme: 'dark',
    left: 'back',
    close: ask('CancelNewAccountOpeningModal', 'Open_Account_Cancelled_TermsAgreement'),
  },
} satisfies Scenes;
