/*
 * Draws each group of steps as a row: a rail with the number and a connecting line on the left,
 * the group's cards on the right. The position in the array gives the number, and the first card
 * of a group decides whether a tick replaces it. Each card greys its own text and button when
 * completed or failed, while the help strip below keeps a working button. All buttons go through
 * one component that wraps their handlers in the same two hooks.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageComponent } from '@/assets/images/ImageComponent';
import { images } from '@/assets/images/images';
import { InfoIcon } from '@/components/buttons/InfoIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { type PressHandler, useSinglePress } from '@/components/buttons/useSinglePress';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { card, color, HITSLOP, iconSize, text } from '@/shared/theme/theme';
import { useFreshAttempt } from '../frame/useFreshAttempt';

type StepAction = {
  readonly text: string;
  readonly onPress: PressHandler;
  readonly icon?: ImageComponent;
};

export type StepItem = {
  /**
   * Serves as the React key of the card and, for a group's first card, of the group too. It has to
   * be unique there and stay the same between renders, or the card is mounted anew.
   */
  readonly body: string;
  readonly action?: StepAction;
  readonly isCompleted?: boolean;
  /** Greys the step as a completed one, but leaves it its number. */
  readonly hasError?: boolean;
  /** Help in a strip under the card, which stays in reach whatever becomes of the step. */
  readonly secondaryContent?: { readonly body: string; readonly action: StepAction };
};

/** The cards of one number; its first says whether it is done. */
export type StepGroup = readonly [StepItem, ...StepItem[]];

/** Numbered instructions, joined by a line. */
export function StepsList({ steps }: { readonly steps: readonly StepGroup[] }) {
  return steps.map((group, position) => {
    const isLast = position === steps.length - 1;
    return (
      <View key={group[0].body} style={styles.group}>
        <View style={styles.rail}>
          <Counter number={position + 1} isCompleted={group[0].isCompleted} />
          {!isLast && <View style={styles.line} />}
        </View>
        <View style={[styles.cards, !isLast && styles.followed]}>
          {group.map(step => (
            <StepCard key={step.body} {...step} />
          ))}
        </View>
      </View>
    );
  });
}

/**
 * The flag must be passed even when it is undefined, so a caller can't forget it; undefined counts
 * as not completed.
 */
type CounterProps = { readonly number: number; readonly isCompleted: boolean | undefined };

/**
 * Read out as one image with a label, so a screen reader says "Step 2, completed" where the eye
 * sees just a tick.
 */
function Counter({ number, isCompleted }: CounterProps) {
  return (
    <View
      accessible
      role="img"
      aria-label={isCompleted ? `Step ${number}, completed` : `Step ${number}`}
      style={[styles.counter, isCompleted && styles.completedCounter]}
    >
      {isCompleted ? (
        <images.tickLight width={18} height={18} />
      ) : (
        <ShapeLabel style={styles.number}>{number}</ShapeLabel>
      )}
    </View>
  );
}

function StepCard({ body, action, isCompleted, hasError, secondaryContent }: StepItem) {
  // A failed step is closed like a completed one, but the counter looks at isCompleted alone and
  // goes on showing the number.
  const isOver = Boolean(isCompleted || hasError);
  return (
    <View style={styles.card}>
      <View style={styles.instruction}>
        <Text style={text.body.secondary[isOver ? 'grey' : 'dark']}>{body}</Text>
        {action && <Action {...action} isDisabled={isOver} />}
      </View>
      {secondaryContent && (
        <View style={styles.strip}>
          <InfoIcon />
          <Text style={styles.stripText}>{secondaryContent.body}</Text>
          <Action {...secondaryContent.action} />
        </View>
      )}
    </View>
  );
}

type ActionProps = StepAction & { readonly isDisabled?: boolean };

/**
 * A component of its own because it calls hooks: the card renders its buttons conditionally, which
 * hooks called in the card itself would not allow.
 */
function Action({ text: words, onPress, icon: Icon, isDisabled = false }: ActionProps) {
  const press = useSinglePress(useFreshAttempt(onPress));
  return (
    <Touchable
      role="button"
      disabled={isDisabled}
      hitSlop={HITSLOP}
      onPress={press}
      style={styles.action}
    >
      <Text style={[styles.actionText, isDisabled && styles.greyed]}>{words}</Text>
      {Icon && <Icon width={iconSize.small} height={iconSize.small} />}
    </Touchable>
  );
}

/**
 * Half of it is the corner radius, 17.5 for 35, which makes the square a circle.
 */
const counterSize = 35;
const green = color.special.darkGreen;

/**
 * The gap between groups is padding inside the cards' column, not a margin, so the rail stretches
 * over it and the line reaches down towards the next number. With cards 120 high the row is 140;
 * the counter takes 35 and the line's margins 10, which leaves a line of 95. In the strip the text
 * starts from a width of 80 and grows, and the button wraps below it when both don't fit.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  counter: {
    width: counterSize,
    height: counterSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: counterSize / 2,
    borderWidth: 2,
    borderColor: green,
  },
  completedCounter: { backgroundColor: green },
  number: { ...card.text.primary, color: green },
  line: { flex: 1, width: 3, marginVertical: 5, borderRadius: 1.5, backgroundColor: green },
  cards: { flex: 1, gap: 10 },
  followed: { paddingBottom: 20 },
  card: { ...card.shape.roundedSquare, ...card.shadow, backgroundColor: color.special.lightGrey },
  instruction: { ...card.flat, gap: 8 },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingLeft: 5,
    paddingRight: 15,
  },
  stripText: { ...text.body.tertiary.dark, flexGrow: 1, flexBasis: 80 },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: iconSize.small,
    maxWidth: '100%',
    marginLeft: 'auto',
  },
  actionText: {
    ...text.body.secondary.dark,
    ...text.decoration.bold,
    flexShrink: 1,
    color: color.special.darkBlue,
  },
  greyed: { color: text.body.secondary.grey.color },
});
