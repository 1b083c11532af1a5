import { platformOS } from '@/platform/platformOS';
import { openApp } from '@/shared/links/otherApps';
import type { AppState } from '@/state/rootReducer';

/** The group's wallet app is for Android, and pays by credit card. */
export const isWithoutWallet = ({ primeAccounts }: AppState) =>
  platformOS !== 'android' || primeAccounts.creditCards.length === 0;

export const openWallet = () => void openApp('tavixWallet');
