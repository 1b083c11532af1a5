import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_BORDER_RADIUS, container } from '@/shared/theme/theme';
import { Gradient } from '../grounds/Gradient';
import { useHeaderHeight } from '../useHeaderHeight';

/**
 * The head of a screen whose first card reaches into the blue band. What scrolls under it is covered,
 * except behind the card's lower corners.
 */
export function CardHeader({ children }: { readonly children: ReactNode }) {
  const top = useHeaderHeight() + HEADER_CARD_GAP;
  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.ground}>
        <Gradient height={top + overlap} />
      </View>
      {children}
    </View>
  );
}

/** Follows a list whose `CardHeader` scrolls away: the scene's title and arrow keep their blue ground. */
export function ControlsGround() {
  const top = useHeaderHeight() + HEADER_CARD_GAP;
  return (
    <View style={[styles.atTop, { height: top }]}>
      <Gradient height={top + overlap} />
    </View>
  );
}

/** The same band, where the card scrolls over it up to the scene's header. */
export function CardBand() {
  return <Gradient height={useHeaderHeight() + HEADER_CARD_GAP + overlap} style={styles.atTop} />;
}

/** Between the scene's header and the card. */
export const HEADER_CARD_GAP = 8;
const overlap = 45;

const styles = StyleSheet.create({
  atTop: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  ground: {
    ...StyleSheet.absoluteFill,
    bottom: CARD_BORDER_RADIUS,
    backgroundColor: container.backgroundColor,
  },
});
