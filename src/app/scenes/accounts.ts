import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { CardManagement } from '@/screens/accounts/cards/CardManagement';
import { ManageCreditCard } from '@/screens/accounts/cards/ManageCreditCard';
import { AccountDetails } from '@/screens/accounts/details/AccountDetails';
import { AccountsListing } from '@/screens/accounts/home/AccountsListing';
import { AssetDetails } from '@/screens/accounts/investments/AssetDetails';
import { AssetSummary } from '@/screens/accounts/investments/AssetSummary';
import { AccountListTabs } from '@/screens/accounts/statements/AccountListTabs';
import { StatementDetails } from '@/screens/accounts/statements/StatementDetails';
import { StatementList } from '@/screens/accounts/statements/StatementList';
import { AccountSelector } from '@/screens/transfers/choosing/AccountSelector';
import { ask, leaveAccountDetails } from './actions';

export const accountsScenes = {
  [sceneNames.ACCOUNT_LISTING]: {
    screen: () => AccountsListing,
    left: 'logo',
    back: ask('Logout'),
    logout: ask('Logout'),
  },
  [sceneNames.ACCOUNT_DETAILS]: {
    screen: () => AccountDetails,
    left: 'back',
    back: leaveAccountDetails,
  },
  [sceneNames.ASSET_SUMMARY]: {
    screen: () => AssetSummary,
    title: 'ASSET SUMMARY',
    left: 'back',
  },
  [sceneNames.ASSET_DETAILS]: {
    screen: () => AssetDetails,
    title: 'ASSET DETAILS',
    left: 'back',
  },
  [sceneNames.CARD_MANAGEMENT]: {
    screen: () => CardManagement,
    title: 'CARD MANAGEMENT',
    left: 'back',
  },
  [sceneNames.MANAGE_CREDIT_CARD]: {
    screen: () => ManageCreditCard,
    title: 'MANAGE CARD',
    left: 'back',
  },
  [sceneNames.SELECT_CREDIT_CARD]: {
    screen: () => AccountSelector,
    title: 'MANAGE CARD',
    left: 'back',
  },
  [sceneNames.STATEMENTS_ACCOUNT_LIST]: {
    screen: () => AccountListTabs,
    title: 'STATEMENTS',
    left: 'back',
  },
  [sceneNames.STATEMENT_DETAILS]: {
    screen: () => StatementDetails,
    title: state => `Statement: ${state.global.selectedStatementDate}`,
    left: 'back',
  },
  [sceneNames.STATEMENT_LIST]: {
    screen: () => StatementList,
    title: 'STATEMENTS',
    left: 'back',
  },
} satisfies Scenes;
