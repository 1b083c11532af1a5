/*
 * Shows a question whose answer folds out beneath it, and reports the question's position once the
 * unfolding should be over. The parent decides whether it is open; the component itself keeps only
 * the last measured top and a timer that starts with the opening.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { Fold, foldingTime } from '@/components/motion/Fold';
import { TurningArrow } from '@/components/motion/TurningArrow';
import { getWidthPercentage } from '@/shared/theme/layout';
import { color, text } from '@/shared/theme/theme';
import type { FaqCategory } from '@/shared/types/tools';
import { type AnswerLine, readAnswer } from './readAnswer';

type Props = {
  readonly faq: FaqCategory['faqs'][number];
  readonly isSelected: boolean;
  readonly onPress: () => void;
  /** The answer has unfolded; `y` is where the question then stands in its list. */
  readonly onOpened: (y: number) => void;
};

/** The answer is measured before it begins to unfold. */
const layoutTime = 100;

/** One question, which opens to its answer. */
export function FAQ({ faq, isSelected, onPress, onOpened }: Props) {
  // A ref rather than state, since a new position needs no redraw and the timer must read the
  // latest one when it fires.
  const top = useRef(0);
  // As an effect event this calls the newest onOpened without being a dependency of the effect.
  // Otherwise a parent that passes a new function at each render would keep restarting the timer.
  const tellOpened = useEffectEvent(() => onOpened(top.current));
  useEffect(() => {
    if (!isSelected) return;
    // Closing the question or leaving the screen before the time is up clears the timer, so a
    // question that was shut early reports nothing.
    const timer = setTimeout(() => tellOpened(), foldingTime + layoutTime);
    return () => clearTimeout(timer);
  }, [isSelected]);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        // Layout is reported again when something above folds and shifts this question, so the
        // position is kept up to date during the wait.
        top.current = nativeEvent.layout.y;
      }}
      style={styles.item}
    >
      <Touchable
        role="button"
        aria-label={faq.question}
        aria-expanded={isSelected}
        once
        onPress={onPress}
        style={styles.row}
      >
        <Text style={styles.question}>{faq.question}</Text>
        <TurningArrow icon={images.downArrowDark} isTurned={isSelected} />
      </Touchable>
      <Fold isOpen={isSelected}>
        <View style={styles.answer}>
          {readAnswer(faq.answer).map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: lines can be alike, and never move.
            <Line key={index} {...line} />
          ))}
        </View>
      </Fold>
    </View>
  );
}

/**
 * Level 0 is plain text at the margin. Deeper levels get a bullet and a wider indent, so level 2
 * passes 40 to getWidthPercentage. The bullet is hidden from screen readers, which would otherwise
 * read it out before the words.
 */
function Line({ level, words }: AnswerLine) {
  return (
    <View style={[styles.line, { marginLeft: getWidthPercentage(20 * level) }]}>
      {level > 0 && (
        <Text aria-hidden style={text.body.secondary.dark}>
          {'•  '}
        </Text>
      )}
      <Text style={styles.words}>{words}</Text>
    </View>
  );
}

/**
 * The flex of 1 on question and words makes long text wrap in the room left beside the arrow or
 * bullet, instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  item: { marginHorizontal: 15, borderBottomWidth: 1, borderColor: color.special.lightGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 15 },
  question: { ...text.body.secondary.dark, ...text.decoration.bold, flex: 1 },
  answer: { gap: 8, paddingBottom: 15 },
  line: { flexDirection: 'row' },
  words: { ...text.body.secondary.dark, flex: 1 },
});
