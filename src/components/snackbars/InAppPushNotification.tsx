import { useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets/images/images';
import { announce } from '@/platform/display/announce';
import { liveRegion } from '@/platform/display/liveRegion';
import { type PushBanner, pushBannerEvents, snackbarDuration } from '@/shared/overlays';
import { card, iconSize, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { OverlayBoundary } from '../overlays/OverlayBoundary';
import { useTimeLimit } from './useTimeLimit';

/** The banner of a push message that arrives while the app is in use. */
export function InAppPushNotification() {
  const [banner, setBanner] = useState<PushBanner | null>(null);
  const insetTop = useSafeAreaInsets().top;
  const hide = () => setBanner(null);

  useEffect(
    () =>
      pushBannerEvents.listen(received => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setBanner(received);
      }),
    [],
  );
  useTimeLimit(banner, snackbarDuration.LONG, hide);
  const words = [banner?.title, banner?.body].filter(Boolean).join(', ');
  useEffect(() => announce(words), [words]);

  if (!banner) return null;
  return (
    <OverlayBoundary onFailure={hide}>
      <Touchable
        role="button"
        // The words of an alert don't name the button around it.
        aria-label={words}
        onPress={() => {
          hide();
          banner.onPress();
        }}
        style={[styles.banner, { top: insetTop + 10 }]}
      >
        <images.notifications width={iconSize.large} height={iconSize.large} />
        <View role="alert" {...liveRegion} style={styles.words}>
          <Text numberOfLines={1} style={styles.title}>
            {banner.title}
          </Text>
          <Text numberOfLines={1} style={text.body.secondary.dark}>
            {banner.body}
          </Text>
        </View>
      </Touchable>
    </OverlayBoundary>
  );
}

const styles = StyleSheet.create({
  banner: {
    ...card.raised,
    position: 'absolute',
    left: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  words: { flex: 1 },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
});
