import { Animated, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { color, container } from '@/shared/theme/theme';
import { QuickMenuActions } from './QuickMenuActions';
import { WelcomeHeader } from './WelcomeHeader';

type Props = {
  readonly firstName: string;
  /** How far the list below has been scrolled. */
  readonly scrollY: Animated.Value;
  /** How much of the band gives way to it. */
  readonly rise: number;
};

const bandHeight = 230;
const actionsTop = 178;
export const headerHeight = 276;

/** The bank's picture with the greeting, and the quick actions. It makes room when the list moves up. */
export function HomeHeader({ firstName, scrollY, rise }: Props) {
  const follow = (range: number, from: number, to: number) =>
    scrollY.interpolate({ inputRange: [0, range], outputRange: [from, to], extrapolate: 'clamp' });

  return (
    <Animated.View style={[styles.header, { transform: [{ translateY: follow(rise, 0, -rise) }] }]}>
      <View style={styles.ground} />
      <View style={styles.band}>
        {/* Stays where it is while the buttons rise before it. */}
        <Animated.View
          style={[styles.picture, { transform: [{ translateY: follow(rise, 0, rise) }] }]}
        >
          <images.splashScreenHorizontal />
        </Animated.View>
      </View>
      <Animated.View style={[styles.greeting, { opacity: follow(50, 1, 0) }]}>
        <WelcomeHeader firstName={firstName} />
      </Animated.View>
      <View style={styles.actions}>
        <QuickMenuActions travel={rise} />
      </View>
    </Animated.View>
  );
}

/** The buttons stop below the logo, which some phones' cameras push far down. */
export const useRise = () => Math.min(80, actionsTop - useHeaderHeight());

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: headerHeight - 10,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // The list goes out of sight under the buttons, not between them.
  ground: {
    position: 'absolute',
    top: actionsTop,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: container.backgroundColor,
  },
  band: {
    width: 650,
    // On a tablet, so that the white words at its ends still lie on it.
    minWidth: '167%',
    height: bandHeight,
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 315,
    borderBottomRightRadius: 315,
    backgroundColor: color.dark,
    pointerEvents: 'none',
  },
  picture: { width: 1300, height: '100%', opacity: 0.8 },
  // A long name takes a second line upwards.
  greeting: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 140,
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  actions: { position: 'absolute', top: actionsTop, left: 0, right: 0 },
});
