import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/buttons/Pressable';
import { platformOS } from '@/platform/platformOS';
import { logEvent } from '@/shared/analytics/analytics';
import { getHeightPercentage } from '@/shared/theme/layout';
import { ACTIVE_OPACITY, CARD_BORDER_RADIUS, color, shadow } from '@/shared/theme/theme';
import { useAppDispatch } from '@/state/hooks';
import type { Ad } from './ads';

const adHeight = getHeightPercentage(platformOS === 'android' ? 160 : 110);
/** In a wider card the picture would lose its first and last words. */
export const widestAd = 2.6 * adHeight;

export function AdCard({ ad }: { readonly ad: Ad }) {
  const dispatch = useAppDispatch();
  const { picture: Picture, label, event, open } = ad;

  return (
    <View style={styles.card}>
      <Picture style={styles.picture} />
      <Pressable
        role="button"
        aria-label={`${label}: ${Picture.words}`}
        onPress={() => {
          logEvent(event);
          open(dispatch);
        }}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadow,
    alignSelf: 'center',
    width: '100%',
    maxWidth: widestAd,
    height: adHeight,
    marginBottom: 15,
    borderRadius: CARD_BORDER_RADIUS,
  },
  // Lies over the picture, whose drawn signs and digits are no part of its name.
  button: { ...StyleSheet.absoluteFill, borderRadius: CARD_BORDER_RADIUS },
  pressed: { backgroundColor: color.light, opacity: 1 - ACTIVE_OPACITY },
  picture: { overflow: 'hidden', borderRadius: CARD_BORDER_RADIUS },
});
