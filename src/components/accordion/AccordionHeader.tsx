import { Animated, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { CARD_BORDER_RADIUS, color, iconSize, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { Fold } from '../motion/Fold';
import { TurningArrow } from '../motion/TurningArrow';
import { useTransition } from '../motion/useTransition';
import { Spinner } from '../Spinner';
import { useIsTextLarge } from '../text/useIsTextLarge';
import type { AccordionItemConfig, AccordionLook } from './AccordionItemConfig';

type Props = {
  readonly item: AccordionItemConfig;
  readonly stepNumber: number;
  readonly isOpen: boolean;
  readonly onPress: () => void;
  readonly look: AccordionLook;
};

/** With a title and a subtitle of one line each; it grows with more, and with larger text. */
export const headerHeight = 70;

export function AccordionHeader({ item, stepNumber, isOpen, onPress, look }: Props) {
  const { showStepIcon = false, showArrowIcon = true, noBodyPadding = false } = look;
  const { titleSecondary } = item;
  // Between its icon and "Edit", a step's large summary would have its sums broken.
  const isSubtitleBelow = useIsTextLarge() && showStepIcon;
  const subtitle = <Subtitle item={item} isOpen={isOpen} />;
  const backgroundColor = useTransition(isOpen ? 1 : 0, 150, false).interpolate({
    inputRange: [0, 1],
    outputRange: [color.light, color.special.darkBlue],
  });

  return (
    <Touchable role="button" aria-expanded={isOpen} onPress={onPress}>
      <Animated.View
        style={[styles.header, isOpen && !noBodyPadding && styles.joined, { backgroundColor }]}
      >
        <View style={styles.row}>
          {showStepIcon && <StepIcon item={item} isOpen={isOpen} stepNumber={stepNumber} />}
          <View style={styles.titles}>
            <Text>
              <Text style={[styles.title, isOpen && styles.light]}>{item.title}</Text>
              {titleSecondary && (
                <Text style={[styles.titleSecondary, isOpen && styles.light]}>
                  {titleSecondary}
                </Text>
              )}
            </Text>
            {!isSubtitleBelow && subtitle}
          </View>
          {showArrowIcon && <HeaderEnd item={item} isOpen={isOpen} />}
        </View>
        {isSubtitleBelow && subtitle}
      </Animated.View>
    </Touchable>
  );
}

type PartProps = { readonly item: AccordionItemConfig; readonly isOpen: boolean };

function StepIcon({ item, isOpen, stepNumber }: PartProps & { readonly stepNumber: number }) {
  const isTicked = item.isStepCompleted && !isOpen;
  return (
    <View style={[styles.step, isTicked && styles.completedStep, isOpen && styles.openStep]}>
      {isTicked ? (
        <images.tickLight width={18} height={18} />
      ) : (
        <Text maxFontSizeMultiplier={1.4} style={[styles.title, isOpen && styles.light]}>
          {stepNumber}
        </Text>
      )}
    </View>
  );
}

function Subtitle({ item, isOpen }: PartProps) {
  const { subtitle, showSubtitleOnlyWhenOpened, isStepCompleted } = item;
  if (!subtitle) return null;
  const words = (
    <Text style={text.body.secondary[isOpen ? 'light' : isStepCompleted ? 'dark' : 'grey']}>
      {subtitle}
    </Text>
  );
  return showSubtitleOnlyWhenOpened ? <Fold isOpen={isOpen}>{words}</Fold> : words;
}

/** The arrow, or what stands in its place. */
function HeaderEnd({ item, isOpen }: PartProps) {
  if (item.isStepCompleted && !isOpen) return <Text style={styles.edit}>Edit</Text>;
  if (item.loading) {
    return <Spinner color={isOpen ? color.light : color.special.darkBlue} />;
  }

  return (
    <TurningArrow
      icon={isOpen ? images.downArrowLight : images.downArrowDark}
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
