/*
 * Lists the steps for the website under a heading and a description, numbering them from 1 by
 * their position. The text of a step is also its React key, so two equal steps in one list would
 * clash.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { card, color, spacing } from '@/shared/theme/theme';
import type { NextSteps } from './nextSteps';

/** What is to be done on the bank's website. */
export function NextStepsList({ description, steps }: NextSteps) {
  return (
    <View style={styles.list}>
      <Text role="heading" style={card.text.primary}>
        Next Steps
      </Text>
      <Text style={card.text.tertiary}>{description}</Text>
      {steps.map((step, position) => (
        <View key={step} style={styles.step}>
          <View style={styles.circle}>
            <ShapeLabel style={card.text.primary}>{position + 1}</ShapeLabel>
          </View>
          <Text style={styles.words}>{step}</Text>
        </View>
      ))}
    </View>
  );
}

const circleSize = 32;

/**
 * The words take the width that the circle leaves, and a minWidth of 0 lets them shrink and wrap
 * there. The radius is half the circle's size, 16 of 32.
 */
const styles = StyleSheet.create({
  list: { gap: 12, marginTop: spacing.xlarge },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: circleSize,
    height: circleSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: circleSize / 2,
    borderWidth: 2,
    borderColor: color.special.darkBlue,
  },
  words: { ...card.text.tertiary, flex: 1, minWidth: 0 },
});
