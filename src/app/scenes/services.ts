import type { Scenes } from '@/navigation/SceneStack';
import { sceneNames } from '@/routing/sceneNames';
import { FAQs } from '@/screens/faq/FAQs';
import { LiveChat } from '@/screens/liveChat/LiveChat';
import { Notifications } from '@/screens/notifications/inbox/Notifications';
import { NotificationsSettings } from '@/screens/notifications/settings/NotificationsSettings';
import { ProfileManagement } from '@/screens/profile/ProfileManagement';
import { TransactionSummary } from '@/screens/receipt/TransactionSummary';
import { SettingsPage } from '@/screens/settings/SettingsPage';
import { Nps } from '@/screens/survey/Nps';
import { NpsSucessPage } from '@/screens/survey/NpsSucessPage';
import { PreLoginFeaturesTabs } from '@/screens/tools/PreLoginFeaturesTabs';
import { ask, finishTransaction, leaveLiveChat, leaveNotifications, returnHome } from './actions';

export const servicesScenes = {
  [sceneNames.FAQS]: { screen: () => FAQs, title: 'FAQ', theme: 'dark', left: 'back' },
  [sceneNames.LIVE_CHAT]: {
    screen: () => LiveChat,
    title: 'LIVE CHAT',
    theme: 'dark',
    back: leaveLiveChat,
    close: leaveLiveChat,
  },
  [sceneNames.NPS]: { screen: () => Nps, title: 'RATE OUR APP', left: 'back' },
  [sceneNames.NPS_SUCCESS]: {
    screen: () => NpsSucessPage,
    back: returnHome,
    close: finishTransaction,
  },
  [sceneNames.NOTIFICATIONS]: {
    screen: () => Notifications,
    title: 'NOTIFICATIONS',
    left: 'back',
    back: leaveNotifications,
  },
  [sceneNames.NOTIFICATIONS_SETTINGS]: {
    screen: () => NotificationsSettings,
    title: 'NOTIFICATIONS',
    left: 'back',
  },
  [sceneNames.PRE_LOGIN_FEATURES]: {
    screen: () => PreLoginFeaturesTabs,
    title: 'MORE OPTIONS',
    left: 'back',
  },
  [sceneNames.PROFILE_MANAGEMENT]: {
    screen: () => ProfileManagement,
    title: 'PROFILE MANAGEMENT',
    back: ask('CancelManageProfileUpdate'),
    close: ask('CancelManageProfileUpdate'),
  },
  [sceneNames.SETTINGS]: { screen: () => SettingsPage, title: 'SETTINGS', left: 'back' },
  [sceneNames.TRANSACTION_SUMMARY]: {
    screen: () => TransactionSummary,
    back: finishTransaction,
  },
} satisfies Scenes;
