/*
 * Draws a track with a sliding knob from the `isActive` it is given and keeps no on/off state of
 * its own. A press calls the owner's handler; when the owner passes the new `isActive`, the label
 * and colours change and the knob slides. The distance of the slide is worked out from the merged
 * track and knob styles.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color, HITSLOP } from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';
import { useTransition } from '../motion/useTransition';

type Props = {
  readonly isActive?: boolean | undefined;
  readonly onPress?: (() => void) | undefined;
  readonly isDisabled?: boolean;
  /**
   * Takes the place of `onPress` while the switch is disabled, for instance to explain why.
   * Without it a disabled switch has no press handler.
   */
  readonly disabledOnPress?: (() => void) | undefined;
  readonly ActiveComponent?: ReactNode;
  readonly InactiveComponent?: ReactNode;
  readonly activeColor?: string;
  readonly inActiveColor?: string;
  /**
   * Outranks both `activeColor` and `inActiveColor`, as `thumbDisabledColor` does for the knob.
   */
  readonly isDisabledColor?: string;
  readonly thumbOnColor?: string;
  readonly thumbOffColor?: string;
  readonly thumbDisabledColor?: string;
  /**
   * How far the inactive label is moved to the right, clear of the knob. The knob itself takes its
   * size from `knobStyle`.
   */
  readonly knobSize?: number;
  readonly knobStyle?: StyleProp<ViewStyle>;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly indicatorContainerStyle?: StyleProp<ViewStyle>;
  readonly accessibilityLabel?: string;
};

/** Always shows what its owner says: a press only asks, and moves the knob once it has taken effect. */
export function Switch({
  isActive = false,
  onPress,
  isDisabled = false,
  disabledOnPress,
  ActiveComponent,
  InactiveComponent,
  activeColor = color.special.frenchBlue,
  inActiveColor = color.special.disabledGrey,
  isDisabledColor = color.special.disabledGrey,
  thumbOnColor = color.special.darkBlue,
  thumbOffColor = color.special.darkGrey,
  thumbDisabledColor = color.special.lightGrey,
  knobSize = 20,
  knobStyle,
  containerStyle,
  indicatorContainerStyle,
  accessibilityLabel,
}: Props) {
  // Flattened because the widths are read below: a width in the caller's style wins over the
  // default. Both must be plain numbers, since a percentage would turn `end` into NaN.
  const track = StyleSheet.flatten([styles.track, containerStyle]);
  const knob = StyleSheet.flatten([styles.knob, knobStyle]);
  const slide = useTransition(isActive ? 1 : 0, 200);
  // The knob starts one margin from the left and must stop one margin from the right: 40 - 20 - 2
  // * 1 = 18 with the default styles.
  const end = Number(track.width) - Number(knob.width) - 2 * knobMargin;

  return (
    <Pressable
      role="switch"
      aria-checked={isActive}
      aria-disabled={isDisabled}
      aria-label={accessibilityLabel}
      hitSlop={HITSLOP}
      once
      onPress={isDisabled ? disabledOnPress : onPress}
      style={[
        track,
        { backgroundColor: isDisabled ? isDisabledColor : isActive ? activeColor : inActiveColor },
      ]}
    >
      <View style={[styles.label, !isActive && { left: knobSize }, indicatorContainerStyle]}>
        {isActive ? ActiveComponent : InactiveComponent}
      </View>
      <Animated.View
        style={[
          knob,
          {
            backgroundColor: isDisabled
              ? thumbDisabledColor
              : isActive
                ? thumbOnColor
                : thumbOffColor,
            transform: [{ translateX: Animated.multiply(slide, end) }],
          },
        ]}
      />
    </Pressable>
  );
}

/**
 * Used for the knob's left offset as well as for its travel, so that the gaps at both ends stay
 * equal.
 */
const knobMargin = 1;

const styles = StyleSheet.create({
  track: { width: 40, height: 22, borderRadius: 100, justifyContent: 'center' },
  label: { paddingHorizontal: 10, width: 40, alignItems: 'center', justifyContent: 'center' },
  knob: { position: 'absolute', left: knobMargin, width: 20, height: 20, borderRadius: 100 },
});
