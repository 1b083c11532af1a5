import { useEffect, useEffectEvent } from 'react';
import { AccordionItem } from './AccordionItem';
import type { AccordionItemConfig, AccordionLook } from './AccordionItemConfig';

type Props = AccordionLook & {
  readonly accordionItems: readonly AccordionItemConfig[];
  /** The owner keeps which one is open; -1 for none. */
  readonly openedCategoryIndex: number;
  readonly setOpenedCategoryIndex: (index: number) => void;
  /** Told of every press, a closing one too. */
  readonly onHeaderPress?: (title: string) => void;
  readonly setIsAccordionOpenStatus?: (isOpen: boolean) => void;
  /** Called when an item starts to open. */
  readonly scrollToEnd?: () => void;
};

/** Cards that open under their headers, one at a time. */
export function Accordion({
  accordionItems,
  openedCategoryIndex,
  setOpenedCategoryIndex,
  onHeaderPress,
  setIsAccordionOpenStatus,
  scrollToEnd,
  ...look
}: Props) {
  const tellOpened = useEffectEvent((index: number) => {
    setIsAccordionOpenStatus?.(index !== -1);
    if (index !== -1) scrollToEnd?.();
  });
  useEffect(() => tellOpened(openedCategoryIndex), [openedCategoryIndex]);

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
      look={look}
    />
  ));
}
