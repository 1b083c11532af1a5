import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { ACTIVE_OPACITY, CARD_BORDER_RADIUS, color, iconSize, text } from '@/shared/theme/theme';
import { Spinner } from '../Spinner';
import { useTransition } from '../useTransition';
import type { AccordionItemConfig, AccordionLook } from './AccordionItemConfig';

type Props = {
  readonly item: AccordionItemConfig;
  readonly isOpen: boolean;
  readonly onPress: () => void;
  readonly look: AccordionLook;
};

export const headerHeight = 70;

export function AccordionHeader({ item, isOpen, onPress, look }: Props) {
  const { showStepIcon = false, showArrowIcon = true, noBodyPadding = false } = look;
  const { isStepCompleted = false, titleSecondary } = item;
  const backgroundColor = useTransition(isOpen ? 1 : 0, 150, false).interpolate({
    inputRange: [0, 1],
    outputRange: [color.light, color.special.darkBlue],
  });

  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Animated.View
        style={[styles.row, isOpen && !noBodyPadding && styles.joined, { backgroundColor }]}
      >
        <View style={styles.left}>
          {showStepIcon && (
            <View
              style={[
                styles.step,
                isStepCompleted && styles.completedStep,
                isOpen && styles.openStep,
              ]}
            >
              <images.tickLight width={18} height={18} />
            </View>
          )}
          <View style={styles.titles}>
            <Text numberOfLines={2}>
              <Text style={[styles.title, isOpen && styles.light]}>{item.title}</Text>
              {titleSecondary && (
                <Text style={[styles.titleSecondary, isOpen && styles.light]}>
                  {titleSecondary}
                </Text>
              )}
            </Text>
            <Subtitle item={item} isOpen={isOpen} />
          </View>
        </View>
        {showArrowIcon && <HeaderEnd item={item} isOpen={isOpen} />}
      </Animated.View>
    </Pressable>
  );
}

type PartProps = { readonly item: AccordionItemConfig; readonly isOpen: boolean };

function Subtitle({ item, isOpen }: PartProps) {
  const { subtitle, showSubtitleOnlyWhenOpened = false, isStepCompleted } = item;
  const isShown = Boolean(subtitle) && (isOpen || !showSubtitleOnlyWhenOpened);
  const shown = useTransition(isShown ? 1 : 0, 200, false);
  // Up to two lines: totals in many currencies must not be cut.
  const maxHeight = shown.interpolate({ inputRange: [0, 1], outputRange: [0, 38] });

  return (
    <Animated.View aria-hidden={!isShown} style={[styles.subtitle, { opacity: shown, maxHeight }]}>
      <Text
        numberOfLines={2}
        style={text.body.secondary[isOpen ? 'light' : isStepCompleted ? 'dark' : 'grey']}
      >
        {subtitle}
      </Text>
    </Animated.View>
  );
}

/** The arrow, or what stands in its place. */
function HeaderEnd({ item, isOpen }: PartProps) {
  const isTurned = isOpen && !item.isStepCompleted;
  const rotate = useTransition(isTurned ? 1 : 0, 200).interpolate({
    inputRange: [0, 1],
    outputRange: ['0deg', '-180deg'],
  });

  if (item.isStepCompleted && !isOpen) return <Text style={styles.edit}>Edit</Text>;
  if (item.loading) {
    return <Spinner color={isOpen ? color.light : color.special.darkBlue} />;
  }
  const Arrow = isOpen ? images.downArrowLight : images.downArrowDark;
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Arrow width={iconSize.medium} height={iconSize.medium} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: ACTIVE_OPACITY },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: headerHeight,
    padding: 15,
    borderRadius: CARD_BORDER_RADIUS,
  },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  left: { flexShrink: 1, maxWidth: '90%', flexDirection: 'row', alignItems: 'center' },
  titles: { flexShrink: 1 },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
  titleSecondary: { ...text.body.secondary.grey, fontWeight: '600' },
  light: { color: color.light },
  subtitle: { overflow: 'hidden' },
  step: {
    width: 35,
    height: 35,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17.5,
    borderWidth: 2,
    borderColor: color.special.darkBlue,
  },
  completedStep: { backgroundColor: color.special.darkBlue },
  openStep: { borderColor: color.light },
  edit: { ...text.body.primary.dark, color: color.special.darkBlue },
});
