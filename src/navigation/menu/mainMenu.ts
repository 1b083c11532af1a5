import { images } from '@/assets/images/images';
import { sceneNames } from '@/routing/sceneNames';
import { env } from '@/shared/environment';
import { navigateToNewAccountOpeningScreen } from '@/state/actions/newAccount/navigateToNewAccountOpeningScreen';
import { manageAccounts } from './entries/manageAccounts';
import { moneyServices } from './entries/moneyServices';
import { payBill } from './entries/payBill';
import { profile } from './entries/profile';
import { support } from './entries/support';
import { topUp } from './entries/topUp';
import { transfer } from './entries/transfer';
import type { MenuEntry } from './MenuEntry';
import { selectUnreadCount } from './selectUnreadCount';
import { isWithoutWallet, openWallet } from './wallet';

export const mainMenu: readonly MenuEntry[] = [
  transfer,
  payBill,
  topUp,
  manageAccounts,
  profile,
  support,
  moneyServices,
  {
    text: 'Tavix',
    icon: images.menuIcons.tavix,
    description: 'Our digital wallet app for contactless payments',
    searchQueries: ['wallet'],
    hidden: isWithoutWallet,
    onPress: openWallet,
  },
  {
    text: 'Offers and Alerts',
    icon: images.menuIcons.notificationsDark,
    description: 'Stay updated with offers and alerts.',
    searchQueries: ['messages', 'offers', 'notifications'],
    specialText: selectUnreadCount,
    onPress: ({ router }) => router.push(sceneNames.NOTIFICATIONS),
  },
  {
    text: 'Open New Account',
    icon: images.menuIcons.openNewAccount,
    description: 'Open a new savings, chequing and foreign currency account.',
    // The bank doesn't offer it to its customers yet.
    hidden: () => env.ENVIRONMENT === 'production',
    onPress: ({ dispatch }) =>
      dispatch(navigateToNewAccountOpeningScreen('Open_New_Acc_Link_Tapped_Main_Menu')),
  },
  {
    text: 'Settings',
    icon: images.menuIcons.settingsDark,
    description: 'Update your security preferences.',
    searchQueries: ['quick send', 'face id', 'touch id', 'fingerprint', 'notifications'],
    onPress: ({ router }) => router.push(sceneNames.SETTINGS),
  },
];
