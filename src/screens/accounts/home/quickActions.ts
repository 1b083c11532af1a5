import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { platformOS } from '@/platform/platformOS';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import type { FeatureName } from '@/shared/appFeatures';
import { transactionTypes } from '@/shared/constants';
import type { DialogName } from '@/shared/dialogNames';
import { Menu } from '@/shared/overlays';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { color } from '@/shared/theme/theme';
import { requireFeature } from '@/state/actions/configuration/features';
import { forgetEarlierFlows } from '@/state/actions/forgetEarlierFlows';
import { setTransactionType } from '@/state/actions/global/global';
import type { Thunk } from '@/state/thunk';

export type QuickAction = {
  readonly text: string;
  readonly icon: ImageComponent;
  readonly backgroundColor: string;
  /** Has its name in white. */
  readonly isOnDark?: true;
  readonly hint?: string;
  /** Without it, the bank has switched the action off, and a dialog says so. */
  readonly feature?: { readonly name: FeatureName; readonly unavailable: DialogName };
  readonly events: readonly string[];
  /** Reported last, whether or not the action could start. */
  readonly closingEvent: string;
  readonly start: () => void;
};

const transferEvent = 'START_TRANSFER_MAIN';
const paymentEvent = 'START_BILL_PAYMENT_MAIN';

export const quickActions: readonly QuickAction[] = [
  {
    text: transactionTypes.transfer,
    icon: images.transferDark,
    backgroundColor: color.special.blue,
    hint: accessibilityHints.TRANSFER_QUICK_ACTION,
    feature: { name: 'transfers', unavailable: 'TransfersDisabled' },
    events: [transferEvent],
    closingEvent: transferEvent,
    start: () => router.push(sceneNames.ACCOUNT_SELECTOR),
  },
  {
    text: transactionTypes.billPayment,
    icon: images.billPaymentDark,
    backgroundColor: color.dark,
    isOnDark: true,
    hint: accessibilityHints.BILL_QUICK_ACTION,
    feature: { name: 'billPayment', unavailable: 'BillPaymentsDisabled' },
    events: [paymentEvent],
    closingEvent: paymentEvent,
    start: () => router.push(sceneNames.BILL_PAYMENT_NO_BACK),
  },
  {
    text: transactionTypes.mobileTopUp,
    icon: images.mobileTopUpDark,
    backgroundColor: color.special.darkYellow,
    feature: { name: 'submitMobileTopUp', unavailable: 'MobileTopUpDisabled' },
    events: [`Top_Up_Started_From_Quick_Btn_${platformOS}`],
    closingEvent: paymentEvent,
    start: () => router.push(sceneNames.MOBILE_TOP_UP),
  },
  {
    text: 'Menu',
    icon: images.menuIconDark,
    backgroundColor: color.special.darkGrey,
    events: ['Open_Main_Menu', `Open_Main_Menu_${platformOS}`],
    closingEvent: paymentEvent,
    start: () => Menu.show({ menuType: 'Main' }),
  },
];

export const runQuickAction =
  ({ text, feature, events, closingEvent, start }: QuickAction): Thunk<Promise<void>> =>
  async dispatch => {
    if (!feature || (await dispatch(requireFeature(feature.name, feature.unavailable)))) {
      for (const event of events) logEvent(event);
      dispatch(forgetEarlierFlows());
      start();
    }
    dispatch(setTransactionType(text));
    logEvent(closingEvent);
  };
