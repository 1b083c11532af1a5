/*
 * Lays out the settings page: a band with the customer's name that stays in place, and under it a
 * scrolling column of cards. The cards take no props from the page; they read the store or the
 * phone's storage themselves, and can thus be moved or removed one by one. Opening the page also
 * requests the registered devices and the subscription status, ahead of a visit to the
 * notification settings. The token card takes no room unless it applies.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { images } from '@/assets/images/images';
import { Container } from '@/components/Container';
import { Gradient } from '@/components/grounds/Gradient';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { showTokenNotice } from '@/navigation/dialogs/tokenNotice';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { CARD_GAP, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { getPushNotificationSubscriptionStatus } from '@/state/actions/notifications/deviceStatus';
import { getRegisteredDevices } from '@/state/actions/notifications/pushDevices';
import { useAppDispatch, useAppSelector, useIsFeatureAvailable } from '@/state/hooks';
import { selectCustomerName } from '@/state/selectors/customerName';
import { BiometricSettings } from './BiometricSettings';
import { QuickSendSetting } from './QuickSendSetting';
import { LinkRow, SettingsGroup } from './SettingsRow';

/** How this phone lets its customer in, and what it tells them. */
export function SettingsPage() {
  return (
    <Container>
      <Customer />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.groups}>
        <Notifications />
        <QuickSendSetting />
        <BiometricSettings />
        <TokenResync />
      </ScrollView>
    </Container>
  );
}

function Customer() {
  // Used as padding inside the gradient, so that the colour runs up behind the header while the
  // picture and name begin below it.
  const headerHeight = useHeaderHeight();
  const name = useAppSelector(selectCustomerName);

  return (
    <Gradient style={[styles.band, { paddingTop: headerHeight }]}>
      <images.user width={64} height={64} />
      <ShapeLabel style={styles.name}>{name.trim()}</ShapeLabel>
    </Gradient>
  );
}

function Notifications() {
  const dispatch = useAppDispatch();

  // Asked ahead, so that their screen opens on what holds now.
  useEffect(() => {
    // Neither request is awaited, and the row can be pressed before they answer. As dispatch keeps
    // its identity, they are sent once when the card mounts, not on later renders.
    void dispatch(getRegisteredDevices());
    void dispatch(getPushNotificationSubscriptionStatus());
  }, [dispatch]);

  function goToNotificationsSettings() {
    // The devices are asked for once more, because this page may have stood open for long since
    // the request made on mount. The scene is pushed without waiting for the answer.
    void dispatch(getRegisteredDevices());
    router.push(sceneNames.NOTIFICATIONS_SETTINGS);
  }

  return (
    <SettingsGroup>
      <LinkRow
        icon={images.notificationsWhite}
        title="Notifications"
        description="Manage the notifications you receive"
        onPress={goToNotificationsSettings}
      />
    </SettingsGroup>
  );
}

function TokenResync() {
  const { resyncRequired, locked } = useAppSelector(state => state.tokenInfo);
  const isAvailable = useIsFeatureAvailable('resyncToken');
  // Both conditions must hold, the feature being available and the token needing a resync. The
  // return stands after the hooks, since React needs them called in the same order on each render.
  if (!isAvailable || !resyncRequired) return null;

  // A press opens a notice and does not start a resync itself; a locked token gets the 'locked'
  // notice, another one 'outOfStep'.
  return (
    <SettingsGroup>
      <LinkRow
        icon={images.tokenResync}
        title="Resync Token"
        description="Resync your token in order to continue securely accessing your accounts"
        onPress={() => showTokenNotice(locked ? 'locked' : 'outOfStep')}
      />
    </SettingsGroup>
  );
}

const styles = StyleSheet.create({
  band: { height: 'auto', gap: 8, paddingBottom: 20 },
  name: { ...text.subtitle.light, paddingHorizontal: 15, textAlign: 'center' },
  groups: { gap: CARD_GAP, padding: PAGE_MARGIN },
});
