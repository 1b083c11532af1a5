import { useState } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { images } from '@/assets/images/images';
import { useTextScale } from '@/platform/display/useTextScale';
import { card, figures, iconSize, LARGE_TEXT_SCALE, splitRow } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { Fold } from '../motion/Fold';
import { CardBottomBar, type CardBottomBarProps } from './CardBottomBar';
import { type CardListItem, getValue } from './CardListItem';
import { CardRow } from './CardRow';
import { CardSeparator } from './CardSeparator';

type CardButtonAction = { readonly text: string; readonly onPress: () => void };

export type SecondaryCardDetailsProps = CardBottomBarProps & {
  /** Stands in place of the rows. */
  readonly cardButton?: CardButtonAction | undefined;
  readonly listData?: readonly CardListItem[] | undefined;
  /** Gives each value a sum's room from the start, so that nothing below moves when it comes. */
  readonly hasLateValues?: boolean | undefined;
  /** How many rows show until the customer asks for more. */
  readonly listDataExpandAtCount?: number | undefined;
  /** Given by an owner that decides itself, say to keep one card open at a time. */
  readonly isExpanded?: boolean | undefined;
  /** Told whether the customer asks for more rows or for fewer. */
  readonly onListExpand?: ((isExpanded: boolean) => void) | undefined;
  /** Of the line above the rows. */
  readonly separatorOpacity?: number | undefined;
};

/** The lower part of a card: one button, or rows with what can be switched under them. */
export function SecondaryCardDetails({
  cardButton,
  listData = [],
  hasLateValues,
  listDataExpandAtCount = 3,
  isExpanded: isExpandedByOwner,
  onListExpand,
  separatorOpacity,
  ...bar
}: SecondaryCardDetailsProps) {
  const [isExpandedByItself, setIsExpanded] = useState(false);
  const isExpanded = isExpandedByOwner ?? isExpandedByItself;
  if (cardButton) return <FootButton {...cardButton} />;
  if (listData.length === 0) return null;

  const otherRows = listData.slice(listDataExpandAtCount);

  return (
    <>
      <CardSeparator opacity={separatorOpacity} />
      <Rows items={listData.slice(0, listDataExpandAtCount)} hasLateValues={hasLateValues} />
      {otherRows.length > 0 && (
        <>
          <Fold isOpen={isExpanded}>
            <Rows items={otherRows} hasLateValues={hasLateValues} />
          </Fold>
          <CardBottomBar
            {...bar}
            isExpanded={isExpanded}
            onToggleExpand={() => {
              setIsExpanded(!isExpanded);
              onListExpand?.(!isExpanded);
            }}
          />
        </>
      )}
      {otherRows.length === 0 && (bar.debitCardBlockSwitch || bar.secondaryCardBottomLeft) && (
        <CardBottomBar {...bar} />
      )}
    </>
  );
}

function FootButton({ text, onPress }: CardButtonAction) {
  return (
    <>
      <CardSeparator />
      <Touchable role="button" onPress={onPress}>
        <CardRow style={styles.footButton}>
          <Text style={[card.text.tertiary, splitRow.label]}>{text}</Text>
          <images.arrowBlue width={iconSize.small} height={iconSize.small} />
        </CardRow>
      </Touchable>
    </>
  );
}

type RowsProps = {
  readonly items: readonly CardListItem[];
  readonly hasLateValues: boolean | undefined;
};

function Rows({ items, hasLateValues }: RowsProps) {
  const scale = useTextScale();
  const room: TextStyle = { minWidth: scale > LARGE_TEXT_SCALE ? '100%' : sumWidth * scale };

  return items.map(item => {
    const value = getValue(item);
    return (
      <CardRow key={item.label}>
        <Text aria-label={`${item.label} Label`} style={[card.text.tertiary, splitRow.label]}>
          {item.label}:
        </Text>
        <Text
          selectable
          aria-label={value.spoken}
          style={[
            card.text.tertiary,
            styles.value,
            hasLateValues && room,
            item.valueColor && { color: item.valueColor },
          ]}
        >
          {value.text}
        </Text>
      </CardRow>
    );
  });
}

/** As wide as "JMD 999,999.99". */
const sumWidth = 115;

const styles = StyleSheet.create({
  footButton: { flexWrap: 'nowrap', minHeight: 30, marginBottom: 5 },
  value: { ...figures, ...splitRow.value },
});
