/*
 * Shows the categories as a horizontal row of cards that behave as one radio group. The selection
 * belongs to the caller: a press only reports the name through `onSelect`, and the new `selected`
 * comes back as a prop, from which the scroll position `x` is derived. Card width, gap and `x`
 * share the same measures, so scrolling and snapping land on the same places.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldLabel } from '@/components/forms/FieldLabel';
import { Spinner } from '@/components/Spinner';
import { ShapeLabel } from '@/components/text/ShapeLabel';
import { useTextScale } from '@/platform/display/useTextScale';
import { accessibilityHints } from '@/shared/texts/accessibilityHints';
import { toCamelCase } from '@/shared/texts/strings';
import { getWidthPercentage } from '@/shared/theme/layout';
import { card, iconSize, LARGE_TEXT_SCALE, PAGE_MARGIN, text } from '@/shared/theme/theme';

type Props = {
  readonly categories: readonly string[];
  readonly isFetching: boolean;
  readonly selected: string;
  readonly onSelect: (category: string) => void;
};

const tileHeight = 90;
/** Three tiles and the edge of a fourth, which shows that there are more. */
const tileWidth = getWidthPercentage(90);
/**
 * Used for the space between cards, for the snap interval and for `x`. If one of them used another
 * value, the snapping would drift further from the card edges with each card.
 */
const gap = PAGE_MARGIN;

export function CategorySlider({ categories, isFetching, selected, onSelect }: Props) {
  const slider = useRef<ScrollView>(null);
  // The text scale is held between 1 and LARGE_TEXT_SCALE: at 0.8 the card keeps `tileWidth`, and
  // beyond the upper limit it grows no more.
  const width = tileWidth * Math.min(Math.max(1, useTextScale()), LARGE_TEXT_SCALE);
  // The card before the selected one stays in view, to show that there is more on that side.
  const x = Math.max(0, categories.indexOf(selected) - 1) * (width + gap);

  // With the card at index 3 selected, `x` is two steps of width plus gap. Index 0 gives 0, and so
  // does a name that is not in the list, whose index is -1. While the spinner is shown there is no
  // scroll view and the call is skipped; `onContentSizeChange` then sets the position, without
  // animation, once the cards are laid out.
  useEffect(() => slider.current?.scrollTo({ x }), [x]);

  return (
    <View>
      <View style={styles.label}>
        <FieldLabel label="Filter Merchants By" />
      </View>
      {isFetching ? (
        <Spinner size="large" style={styles.spinner} />
      ) : (
        <ScrollView
          ref={slider}
          horizontal
          role="radiogroup"
          aria-label="Filter Merchants By"
          accessibilityHint={accessibilityHints.CATEGORIES_SLIDER}
          snapToInterval={width + gap}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={() => slider.current?.scrollTo({ x, animated: false })}
          contentContainerStyle={styles.cards}
        >
          {categories.map(name => (
            <CategoryCard
              key={name}
              categoryName={name}
              width={width}
              isSelected={name === selected}
              onPress={onSelect}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

type CardProps = {
  readonly categoryName: string;
  readonly width: number;
  readonly isSelected: boolean;
  readonly onPress: (categoryName: string) => void;
};

function CategoryCard({ categoryName, width, isSelected, onPress }: CardProps) {
  // Icons are looked up by the camel-cased name. A category without an entry gets a card with its
  // name alone.
  const Icon = images.categories[toCamelCase(categoryName)];
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${categoryName} CATEGORY CARD`}
      onPress={() => onPress(categoryName)}
      style={[styles.tile, { width }, isSelected && card.selected]}
    >
      {Icon && <Icon width={iconSize.medium} height={iconSize.medium} />}
      <ShapeLabel style={[styles.name, isSelected && text.decoration.bold]}>
        {categoryName}
      </ShapeLabel>
    </Touchable>
  );
}

/**
 * Padding above and below the cards, so that the scroll view does not clip their shadows. The
 * spinner counts it twice, 90 + 2 * 6 = 102, which equals the row of cards at its minimum height
 * and keeps the content below from jumping when loading ends.
 */
const shadowRoom = 6;

const styles = StyleSheet.create({
  label: { paddingHorizontal: PAGE_MARGIN, paddingTop: PAGE_MARGIN },
  spinner: { height: tileHeight + 2 * shadowRoom },
  cards: {
    gap,
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: shadowRoom,
  },
  tile: {
    ...card.raised,
    minHeight: tileHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    padding: 4,
    borderWidth: 1,
  },
  name: { ...text.body.tertiary.dark, lineHeight: 14, textAlign: 'center' },
});
