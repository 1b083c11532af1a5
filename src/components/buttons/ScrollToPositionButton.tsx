import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, iconSize, shadow } from '@/shared/theme/theme';
import { Touchable } from './Touchable';

type Props = {
  readonly onPress: () => void;
  readonly scrollTo?: 'bottom' | 'top';
  /** The page's background, into which the content fades; as "#rrggbb". */
  readonly gradientColor?: string;
  /** Stands at the foot of its container. */
  readonly bottom?: boolean;
  /** How much of that foot lies behind the phone's own controls. */
  readonly footInset?: number | undefined;
};

/** Lies over a long form or list; the owner scrolls, and decides when it shows. */
export function ScrollToPositionButton({
  onPress,
  scrollTo = 'bottom',
  gradientColor,
  bottom = false,
  footInset = 0,
}: Props) {
  const isDown = scrollTo === 'bottom';
  return (
    <View style={[styles.area, bottom && [styles.atFoot, { height: areaHeight + footInset }]]}>
      {gradientColor && (
        <LinearGradient
          // Fading to "transparent" would pass through grey.
          colors={[`${gradientColor}00`, gradientColor]}
          style={styles.gradient}
        />
      )}
      <Touchable
        role="button"
        accessibilityLabel={isDown ? 'Scroll to the end' : 'Scroll to the top'}
        testID={accessibilityLabels.scrollToEndButton}
        onPress={onPress}
        activeOpacity={0.9}
        style={[styles.button, !isDown && styles.up]}
      >
        <images.downArrowDark width={iconSize.medium} height={iconSize.medium} />
      </Touchable>
    </View>
  );
}

const areaHeight = getHeightPercentage(140);
const buttonSize = getHeightPercentage(56);

const styles = StyleSheet.create({
  area: {
    height: areaHeight,
    marginTop: -areaHeight,
    paddingTop: getHeightPercentage(70),
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  atFoot: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  gradient: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: {
    ...shadow,
    alignItems: 'center',
    justifyContent: 'center',
    width: buttonSize,
    height: buttonSize,
    borderRadius: buttonSize / 2,
    backgroundColor: color.special.yellow,
  },
  up: { transform: [{ rotate: '180deg' }] },
});
