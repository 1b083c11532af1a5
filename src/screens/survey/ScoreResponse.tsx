/*
 * Answers the chosen score with a face and a message and, where getScoreMeta supplies a question,
 * a field for the reason. It keeps no state: the text comes in from the caller and each change
 * goes back through onReasonChange.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FieldFrame } from '@/components/forms/FieldFrame';
import { FieldInput } from '@/components/forms/FieldInput';
import { liveRegion } from '@/platform/display/liveRegion';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { color, text } from '@/shared/theme/theme';
import { getScoreMeta } from './getScoreMeta';

type Props = {
  readonly score: number;
  /**
   * Belongs to the caller, so the text survives when the field is taken away and returns with it
   * when a lower score is picked.
   */
  readonly reason: string;
  readonly onReasonChange: (reason: string) => void;
};

const { nps: testIds } = accessibilityLabels;

/** A face for the chosen score and, unless it is one of the best, the question why. */
export function ScoreResponse({ score, reason, onReasonChange }: Props) {
  // For example, 9 gives no reasonBox and so no field, 7 a title alone, and 6 a title with a
  // subtitle. Going from 6 to 7 changes the question but keeps the same input mounted, because the
  // missing subtitle still holds its place among the children.
  const { emoji, message, reasonBox } = getScoreMeta(score);
  return (
    <View style={styles.response}>
      <View {...liveRegion} style={styles.reaction}>
        <Text aria-hidden testID={testIds.emojiTextIcon} style={text.title.primary.dark}>
          {emoji}
        </Text>
        <Text testID={testIds.emojiTextMessage} style={styles.message}>
          {message}
        </Text>
      </View>
      {reasonBox && (
        <>
          <Text testID={testIds.feedBackFormTitle} style={styles.title}>
            {reasonBox.title}
          </Text>
          {reasonBox.subtitle && (
            <Text testID={testIds.feedBackFormSubtitle} style={text.body.secondary.grey}>
              {reasonBox.subtitle}
            </Text>
          )}
          <FieldFrame style={styles.frame}>
            <FieldInput
              testID={testIds.feedBackFormTextInput}
              accessibilityLabel={reasonBox.title}
              value={reason}
              onChangeText={onReasonChange}
              placeholder="Enter your comments here…"
              multiline
              numberOfLines={7}
              maxLength={600}
              style={styles.input}
            />
          </FieldFrame>
        </>
      )}
    </View>
  );
}

/**
 * Multiline text is centred vertically on Android unless told otherwise; textAlignVertical makes
 * it start at the top of the tall field. The message may shrink, so it wraps beside the face
 * instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  response: { gap: 4 },
  reaction: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginBottom: 12,
  },
  message: { ...text.title.tertiary.dark, flexShrink: 1 },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
  frame: { flexDirection: 'row', marginTop: 8, borderColor: color.special.darkGrey },
  input: { minHeight: 140, padding: 12, textAlignVertical: 'top' },
});
