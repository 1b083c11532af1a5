/*
 * Shows the amounts on sale as a grid of radio tiles and reports the one that is pressed. A list
 * that is still absent shows as loading, and an empty one as an error with a button to try again.
 * A long list starts folded, and only that folding is kept here; the lists and the choice belong
 * to the caller.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import type { PressHandler } from '@/components/buttons/useSinglePress';
import { EmptyState } from '@/components/EmptyState';
import { Separator } from '@/components/Separator';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { card, color, formField, text } from '@/shared/theme/theme';
import type { CreditOption } from '@/shared/types/payments';
import { formatCredit } from './summaries';

type Props = {
  /** Absent while they are loading. */
  readonly options: readonly CreditOption[] | undefined;
  /**
   * Must be the very object from options, because the tiles compare by identity; an equal copy
   * would leave all of them unmarked.
   */
  readonly selected: CreditOption | undefined;
  readonly onCreditOptionPress: (option: CreditOption) => void;
  readonly getTopUpAmounts: PressHandler;
};

/**
 * Nine tiles make three full rows at the normal text size. In large text, with two to a row, they
 * take five rows and leave the last one half empty.
 */
const shownAtFirst = 9;

/** The credits that one carrier sells. */
export function MobileTopUpAmount(props: Props) {
  const { options, selected, onCreditOptionPress, getTopUpAmounts } = props;
  const [isUnfolded, setIsUnfolded] = useState(false);

  if (!options?.length) {
    return (
      <EmptyState
        isFetching={!options}
        isFetchingText="Loading credit options..."
        primaryText="There was an error getting the top-up amounts."
        secondaryText="Let's try getting them again."
        image={images.errorFetchingData}
        button={{ text: 'Get Top-Up Amounts', onPress: getTopUpAmounts }}
        noMarginTop
      />
    );
  }

  // A selected option unfolds the list, because it may lie past the ninth and would otherwise be
  // hidden. With 12 options and none selected, 9 are shown, and 9 < 12 brings up the button; with
  // 9 or fewer there is nothing to unfold and no button.
  const shown = isUnfolded || selected ? options : options.slice(0, shownAtFirst);
  return (
    <>
      <View role="radiogroup" aria-label="Top-up amount" style={styles.grid}>
        {shown.map(option => (
          <Tile
            key={option.listId}
            credit={formatCredit(option)}
            isSelected={option === selected}
            onPress={() => onCreditOptionPress(option)}
          />
        ))}
      </View>
      {shown.length < options.length && (
        <>
          <Separator />
          <Button
            text="SEE MORE OPTIONS"
            variant="secondary"
            size="small"
            width="100%"
            containerStyle={styles.more}
            onPress={() => setIsUnfolded(true)}
          />
        </>
      )}
    </>
  );
}

type TileProps = {
  readonly credit: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
};

function Tile({ credit, isSelected, onPress }: TileProps) {
  // 33.33% stays just under a third. Three cells of more than a third would not fit in one row,
  // and the last would wrap.
  const width = useIsTextLarge() ? '50%' : '33.33%';
  return (
    <View style={[styles.cell, { width }]}>
      <Touchable
        role="radio"
        aria-label={`JMD ${credit}`}
        aria-checked={isSelected}
        onPress={onPress}
        style={[styles.tile, isSelected && formField.selected]}
      >
        <Text style={text.body.tertiary.grey}>JMD </Text>
        <Text style={card.text.primary}>{credit}</Text>
      </Touchable>
    </View>
  );
}

/**
 * Two neighbouring cells each pad by 5, which leaves 10 between their tiles. The grid's margin of
 * -5 cancels the outer padding, so the tiles line up with the edges of the step.
 */
const halfGap = 5;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -halfGap },
  cell: { padding: halfGap },
  tile: {
    ...formField.shape.roundedSquare,
    minHeight: 75,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: color.special.disabledGrey,
  },
  more: { minHeight: 44 },
});
