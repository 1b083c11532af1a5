/*
 * Lays out the settings as stages, each shown only while the one before it holds: the phone's
 * permission, then the subscription, then the customer's phones with the offer to register this
 * one. The permission is read from the phone by a hook, while the subscription and the phones come
 * from the store. Both the second switch and the permission hook change the subscription through
 * setSubscription, so its check on the feature covers the two of them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { CardBand, HEADER_CARD_GAP } from '@/components/accountCard/CardHeader';
import { Container } from '@/components/Container';
import { Switch } from '@/components/forms/Switch';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { opening } from '@/platform/otherApps/opening';
import { pushMessages } from '@/platform/services/pushMessages';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { card, iconSize, PAGE_MARGIN } from '@/shared/theme/theme';
import {
  subscribeToPushNotifications,
  unsubscribeFromPushNotifications,
} from '@/state/actions/notifications/pushDevices';
import { useAppDispatch, useAppSelector, useIsFeatureAvailable } from '@/state/hooks';
import { Devices } from './Devices';
import { Section } from './Section';
import { UnregisteredDevice } from './UnregisteredDevice';
import { useNotificationPermission } from './useNotificationPermission';
import { useThisPhone } from './useThisPhone';

/** Whether the phone shows the bank's messages, whether the customer wants them, and on which phones. */
export function NotificationsSettings() {
  const dispatch = useAppDispatch();
  const hasPush = useIsFeatureAvailable('pushNotifications');
  // Only a stored true counts. Any other value, such as undefined, shows the switch as off and
  // hides the phones.
  const isSubscribed = useAppSelector(state => state.notifications.subscribed === true);
  // The registration stays undefined until both the token and the device profile have arrived. The
  // offer to register waits for it, but the list of phones doesn't.
  const { token, registration } = useThisPhone();
  // A permission taken back in the phone's settings unsubscribes the customer on return to the
  // app, and one that was given subscribes them. The first reading reports nothing, so merely
  // opening this screen leaves the subscription as it was.
  const isPermitted = useNotificationPermission(setSubscription);

  function setSubscription(isWanted: boolean) {
    // The hook reports a changed permission whether or not the feature is available, so hiding the
    // switch alone wouldn't keep the request from being sent.
    if (!hasPush) return;
    void dispatch(isWanted ? subscribeToPushNotifications() : unsubscribeFromPushNotifications());
  }

  return (
    <Page>
      <Section
        testID={accessibilityLabels.notificationsSettingsPage.notificationsSection}
        isFirst
        icon={<images.notifications width={iconSize.large} height={iconSize.large} />}
        header="Notifications"
        note="Receive notifications from ZAV."
        control={
          <Switch
            accessibilityLabel="Notifications"
            isActive={isPermitted}
            onPress={changePermission}
          />
        }
      />
      {hasPush && isPermitted && (
        <Section
          testID={accessibilityLabels.notificationsSettingsPage.personalizedNotificationsSection}
          header="Personalized Notifications"
          note="Get updates, offers, and alerts just for you."
          control={
            <Switch
              accessibilityLabel="Personalized Notifications"
              isActive={isSubscribed}
              onPress={() => setSubscription(!isSubscribed)}
            />
          }
        />
      )}
      {hasPush && isPermitted && isSubscribed && (
        <>
          <Devices currentToken={token} />
          {registration && <UnregisteredDevice device={registration} />}
        </>
      )}
    </Page>
  );
}

/** Only the phone's own settings can take the permission back, or give one that was refused. */
async function changePermission() {
  // A failed request is swallowed so that the settings open all the same. Its answer isn't used
  // here, because useNotificationPermission reads the permission again when the app becomes
  // active.
  await pushMessages.requestPermission().catch(() => {});
  await opening.appSettings();
}

/** One card, which reaches into the blue band and scrolls below the header. */
function Page({ children }: { readonly children: ReactNode }) {
  const headerHeight = useHeaderHeight();
  return (
    <Container>
      <CardBand />
      <ScrollView style={{ marginTop: headerHeight }} contentContainerStyle={styles.page}>
        <View style={styles.card}>{children}</View>
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { padding: PAGE_MARGIN, paddingTop: HEADER_CARD_GAP },
  card: card.raised,
});
