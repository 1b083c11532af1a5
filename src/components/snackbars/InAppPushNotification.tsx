/*
 * Shows the latest push banner under the phone's top inset until it is pressed or its time is up.
 * Events put it into state, and a dialog that is being read masks it without discarding it. The
 * time limit and the announcement work from the masked value, so they go by what is shown and not
 * by what has arrived.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { isReading, type PushBanner, pushBannerEvents, snackbarDuration } from '@/shared/overlays';
import { card, iconSize, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { OverlayBoundary } from '../overlays/OverlayBoundary';
import { useTimeLimit } from './useTimeLimit';

/** The banner of a push message that arrives while the app is in use. */
export function InAppPushNotification() {
  // Holds one banner: a newer one replaces it, even while it waits.
  const [received, setReceived] = useState<PushBanner | null>(null);
  // It waits for a dialog that must be read.
  const banner = useSyncExternalStore(isReading.listen, isReading.read) ? null : received;
  const insetTop = useSafeAreaInsets().top;
  const hide = () => setReceived(null);

  // Listens once for the component's lifetime, and what `listen` returns is handed to React as the
  // cleanup.
  useEffect(
    () =>
      pushBannerEvents.listen(latest => {
        // Has to come before the state changes, as it animates just the next layout.
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setReceived(latest);
      }),
    [],
  );
  useTimeLimit(banner, snackbarDuration.LONG, hide);
  // A missing title or body is left out along with its comma.
  const words = [banner?.title, banner?.body].filter(Boolean).join(', ');
  // Depends on the joined words, so a render with the same text doesn't announce it again.
  useEffect(() => announce(words), [words]);

  if (!banner) return null;
  return (
    <OverlayBoundary onFailure={hide}>
      {/* Inside the button, the words of an alert wouldn't name it. */}
      <View role="alert" {...liveRegion} style={[styles.place, { top: insetTop + 10 }]}>
        <Touchable
          role="button"
          onPress={() => {
            // Hidden first: a banner that the press itself brings up would otherwise be cleared at
            // once.
            hide();
            banner.onPress();
          }}
          style={styles.banner}
        >
          <images.notifications width={iconSize.large} height={iconSize.large} />
          <View style={styles.words}>
            <Text numberOfLines={1} style={styles.title}>
              {banner.title}
            </Text>
            <Text numberOfLines={1} style={text.body.secondary.dark}>
              {banner.body}
            </Text>
          </View>
        </Touchable>
      </View>
    </OverlayBoundary>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 10, right: 10 },
  banner: {
    ...card.raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  words: { flex: 1 },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
});
