import { useEffect, useEffectEvent, useRef } from 'react';
import { AccordionItem, gap } from './AccordionItem';
import type { AccordionItemConfig, AccordionLook } from './AccordionItemConfig';

type Props = AccordionLook & {
  readonly accordionItems: readonly AccordionItemConfig[];
  /** The owner keeps which one is open; -1 for none. */
  readonly openedCategoryIndex: number;
  readonly setOpenedCategoryIndex: (index: number) => void;
  /** Told of every press, a closing one too. */
  readonly onHeaderPress?: (title: string) => void;
  readonly setIsAccordionOpenStatus?: (isOpen: boolean) => void;
  /** An item begins to grow, at this distance from the first: a page can `useScrollAlong` with it. */
  readonly onGrow?: (top: number) => void;
  /**
   * An item of this height closes above the one that opens, at this distance from the first. A page
   * that has scrolled past some of it scrolls back by as much at once, and says by how much.
   */
  readonly skipUnseen?: (height: number, top: number) => number;
};

/** Cards that open under their headers, one at a time. */
export function Accordion({
  accordionItems,
  openedCategoryIndex,
  setOpenedCategoryIndex,
  onHeaderPress,
  setIsAccordionOpenStatus,
  onGrow,
  skipUnseen = () => 0,
  ...look
}: Props) {
  const tellOpened = useEffectEvent((index: number) => setIsAccordionOpenStatus?.(index !== -1));
  useEffect(() => tellOpened(openedCategoryIndex), [openedCategoryIndex]);

  const headerHeights = useRef<number[]>([]);
  // The others are closed, or on the way to it.
  const topOf = (index: number) =>
    headerHeights.current.slice(0, index).reduce((top, height) => top + height + gap, 0);

  function press(index: number, title: string) {
    setOpenedCategoryIndex(index === openedCategoryIndex ? -1 : index);
    onHeaderPress?.(title);
  }

  return accordionItems.map((item, index) => (
    <AccordionItem
      // biome-ignore lint/suspicious/noArrayIndexKey: an item is what stands at its position, whatever its title says.
      key={index}
      item={item}
      stepNumber={index + 1}
      isOpen={index === openedCategoryIndex}
      onPress={() => press(index, item.title)}
      onGrow={() => onGrow?.(topOf(index))}
      skip={height =>
        index < openedCategoryIndex ? skipUnseen(height, topOf(openedCategoryIndex)) : 0
      }
      onHeaderLayout={({ nativeEvent }) => {
        headerHeights.current[index] = nativeEvent.layout.height;
      }}
      look={look}
    />
  ));
}
