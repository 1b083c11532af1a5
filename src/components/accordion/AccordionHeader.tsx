import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { images } from '@/assets/images/images';
import { CARD_BORDER_RADIUS, color, iconSize, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { Fold } from '../motion/Fold';
import { TurningArrow } from '../motion/TurningArrow';
import { useTransition } from '../motion/useTransition';
import { Spinner } from '../Spinner';
import { useIsTextLarge } from '../text/useIsTextLarge';
import type { AccordionItemConfig, AccordionLook } from './AccordionItemConfig';
import { openingTime } from './openingTime';

export type HeaderProps = Pick<ViewProps, 'onLayout'> & {
  readonly item: AccordionItemConfig;
  readonly stepNumber: number;
  readonly isOpen: boolean;
  readonly onPress: () => void;
  readonly look: AccordionLook;
};

/** With a title and a subtitle of one line each; it grows with more, and with larger text. */
export const headerHeight = 70;

export function AccordionHeader(props: HeaderProps) {
  const { item, stepNumber, isOpen, look, onPress, onLayout } = props;
  const { showStepIcon = false, showArrowIcon = true, noBodyPadding = false } = look;
  const { titleSecondary } = item;
  // Between its icon and "Edit", a step's large summary would have its sums broken.
  const isSubtitleBelow = useIsTextLarge() && showStepIcon;
  const darkness = useTransition(isOpen ? 1 : 0, 150, false);
  const backgroundColor = darkness.interpolate({
    inputRange: [0, 1],
    outputRange: [color.light, color.special.darkBlue],
  });
  const isDark = useIsDark(darkness, isOpen);
  const subtitle = <Subtitle item={item} isOpen={isOpen} isDark={isDark} />;

  return (
    <Touchable role="button" aria-expanded={isOpen} once onPress={onPress} onLayout={onLayout}>
      <Animated.View
        style={[styles.header, isOpen && !noBodyPadding && styles.joined, { backgroundColor }]}
      >
        <View style={styles.row}>
          {showStepIcon && <StepIcon item={item} isDark={isDark} stepNumber={stepNumber} />}
          <View style={styles.titles}>
            <Text>
              <Text style={[styles.title, isDark && styles.light]}>{item.title}</Text>
              {titleSecondary && (
                <Text style={[styles.titleSecondary, isDark && styles.light]}>
                  {titleSecondary}
                </Text>
              )}
            </Text>
            {!isSubtitleBelow && subtitle}
          </View>
          {showArrowIcon && <HeaderEnd item={item} isOpen={isOpen} isDark={isDark} />}
        </View>
        {isSubtitleBelow && subtitle}
      </Animated.View>
    </Touchable>
  );
}

/** Follows the header's ground: its words change where the others begin to be read more easily. */
function useIsDark(darkness: Animated.Value, isDarkAtFirst: boolean) {
  const [isDark, setIsDark] = useState(isDarkAtFirst);
  useEffect(() => {
    const listener = darkness.addListener(({ value }) => setIsDark(value > 0.6));
    return () => darkness.removeListener(listener);
  }, [darkness]);
  return isDark;
}

type PartProps = { readonly item: AccordionItemConfig; readonly isDark: boolean };
type OpeningPartProps = PartProps & { readonly isOpen: boolean };

function StepIcon({ item, isDark, stepNumber }: PartProps & { readonly stepNumber: number }) {
  const isTicked = item.isStepCompleted && !isDark;
  return (
    <View style={[styles.step, isTicked && styles.completedStep, isDark && styles.openStep]}>
      {isTicked ? (
        <images.tickLight width={18} height={18} />
      ) : (
        <Text maxFontSizeMultiplier={1.4} style={[styles.title, isDark && styles.light]}>
          {stepNumber}
        </Text>
      )}
    </View>
  );
}

function Subtitle({ item, isOpen, isDark }: OpeningPartProps) {
  const { subtitle, showSubtitleOnlyWhenOpened, isStepCompleted } = item;
  if (!subtitle) return null;
  const words = (
    <Text style={text.body.secondary[isDark ? 'light' : isStepCompleted ? 'dark' : 'grey']}>
      {subtitle}
    </Text>
  );
  if (!showSubtitleOnlyWhenOpened) return words;
  return (
    <Fold isOpen={isOpen} duration={openingTime}>
      {words}
    </Fold>
  );
}

/** The arrow, or what stands in its place. */
function HeaderEnd({ item, isOpen, isDark }: OpeningPartProps) {
  if (item.isStepCompleted && !isDark) return <Text style={styles.edit}>Edit</Text>;
  if (item.loading) {
    return <Spinner color={isDark ? color.light : color.special.darkBlue} />;
  }

  return (
    <TurningArrow
      icon={isDark ? images.downArrowLight : images.downArrowDark}
      isTurned={isOpen && !item.isStepCompleted}
      size={iconSize.medium}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    justifyContent: 'center',
    minHeight: headerHeight,
    padding: 15,
    borderRadius: CARD_BORDER_RADIUS,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  titles: { flex: 1 },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
  titleSecondary: { ...text.body.secondary.grey, fontWeight: '600' },
  light: { color: color.light },
  step: {
    width: 35,
    height: 35,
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
