import type { Scenes } from '../../navigation/SceneStack';
import { sceneNames } from '../../navigation/sceneNames';
import { ask, finishTransaction, leaveLiveChat, leaveNotifications, returnHome } from './actions';
import { SceneToCome as later } from './SceneToCome';
import { screen } from './screen';

export const servicesScenes = {
  [sceneNames.FAQS]: { screen: later, title: 'FAQ', theme: 'dark', left: 'back' },
  [sceneNames.LIVE_CHAT]: {
    screen: later,
    title: 'LIVE CHAT',
    theme: 'dark',
    back: leaveLiveChat,
    close: leaveLiveChat,
  },
  [sceneNames.NPS]: { screen: later, title: 'RATE OUR APP', left: 'back' },
  [sceneNames.NPS_SUCCESS]: {
    screen: later,
    back: returnHome,
    close: finishTransaction,
  },
  [sceneNames.NOTIFICATIONS]: {
    screen: later,
    title: 'NOTIFICATIONS',
    left: 'back',
    back: leaveNotifications,
  },
  [sceneNames.NOTIFICATIONS_SETTINGS]: { screen: later, title: 'NOTIFICATIONS', left: 'back' },
  [sceneNames.PRE_LOGIN_FEATURES]: { screen: later, title: 'MORE OPTIONS', left: 'back' },
  [sceneNames.PROFILE_MANAGEMENT]: {
    screen: later,
    title: 'PROFILE MANAGEMENT',
    back: ask('CancelManageProfileUpdate'),
    close: ask('CancelManageProfileUpdate'),
  },
  [sceneNames.SETTINGS]: { screen: later, title: 'SETTINGS', left: 'back' },
  [sceneNames.TRANSACTION_SUMMARY]: {
    screen: screen(() => import('../../screens/receipt/TransactionSummary'), 'TransactionSummary'),
    back: finishTransaction,
  },
} satisfies Scenes;
