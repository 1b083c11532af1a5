import type { Scenes } from '../../navigation/SceneStack';
import { sceneNames } from '../../navigation/sceneNames';
import { ask, leaveAccountDetails } from './actions';
import { SceneToCome as later } from './SceneToCome';
import { screen } from './screen';

export const accountsScenes = {
  [sceneNames.ACCOUNT_LISTING]: {
    screen: screen(() => import('../../screens/accounts/home/AccountsListing'), 'AccountsListing'),
    left: 'logo',
    back: ask('Logout'),
    logout: ask('Logout'),
  },
  [sceneNames.ACCOUNT_DETAILS]: {
    screen: screen(() => import('../../screens/accounts/details/AccountDetails'), 'AccountDetails'),
    left: 'back',
    back: leaveAccountDetails,
  },
  [sceneNames.ASSET_SUMMARY]: {
    screen: screen(() => import('../../screens/accounts/investments/AssetSummary'), 'AssetSummary'),
    title: 'ASSET SUMMARY',
    left: 'back',
  },
  [sceneNames.ASSET_DETAILS]: {
    screen: screen(() => import('../../screens/accounts/investments/AssetDetails'), 'AssetDetails'),
    title: 'ASSET DETAILS',
    left: 'back',
  },
  [sceneNames.CARD_MANAGEMENT]: {
    screen: screen(() => import('../../screens/accounts/cards/CardManagement'), 'CardManagement'),
    title: 'CARD MANAGEMENT',
    left: 'back',
  },
  [sceneNames.MANAGE_CREDIT_CARD]: {
    screen: screen(
      () => import('../../screens/accounts/cards/ManageCreditCard'),
      'ManageCreditCard',
    ),
    title: 'MANAGE CARD',
    left: 'back',
  },
  [sceneNames.SELECT_CREDIT_CARD]: { screen: later, title: 'MANAGE CARD', left: 'back' },
  [sceneNames.STATEMENTS_ACCOUNT_LIST]: {
    screen: screen(
      () => import('../../screens/accounts/statements/AccountListTabs'),
      'AccountListTabs',
    ),
    title: 'STATEMENTS',
    left: 'back',
  },
  [sceneNames.STATEMENT_DETAILS]: {
    screen: screen(
      () => import('../../screens/accounts/statements/StatementDetails'),
      'StatementDetails',
    ),
    title: state => `Statement: ${state.global.selectedStatementDate}`,
    left: 'back',
  },
  [sceneNames.STATEMENT_LIST]: {
    screen: screen(
      () => import('../../screens/accounts/statements/StatementList'),
      'StatementList',
    ),
    title: 'STATEMENTS',
    left: 'back',
  },
} satisfies Scenes;
