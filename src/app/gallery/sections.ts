import type { ComponentType } from 'react';
import { AccordionSection } from './AccordionSection';
import { ActionFormSection } from './ActionFormSection';
import { BackgroundsSection } from './BackgroundsSection';
import { ButtonsSection } from './ButtonsSection';
import { CardsSection } from './CardsSection';
import { ChoicesSection } from './ChoicesSection';
import { DialogsSection } from './DialogsSection';
import { LongListSection } from './LongListSection';
import { LongPageSection } from './LongPageSection';
import { MessagesSection } from './MessagesSection';
import { PagerSection } from './PagerSection';
import { ProgressSection } from './ProgressSection';
import { ReceiptsSection } from './ReceiptsSection';
import { SheetsSection } from './SheetsSection';
import { SmallWidgetsSection } from './SmallWidgetsSection';
import { TabsSection } from './TabsSection';
import { TextFieldsSection } from './TextFieldsSection';

type GallerySection = {
  readonly title: string;
  readonly Section: ComponentType;
  /** Fills the page itself, in place of a column of samples. */
  readonly isScreen?: boolean;
};

/** A new section is one row here. */
export const sections: readonly GallerySection[] = [
  { title: 'Text fields', Section: TextFieldsSection },
  { title: 'Choices', Section: ChoicesSection },
  { title: 'Action form', Section: ActionFormSection, isScreen: true },
  { title: 'Buttons', Section: ButtonsSection },
  { title: 'Cards', Section: CardsSection },
  { title: '1,000 cards', Section: LongListSection, isScreen: true },
  { title: 'Accordion', Section: AccordionSection },
  { title: 'Tabs', Section: TabsSection, isScreen: true },
  { title: 'Pager', Section: PagerSection },
  { title: 'Long page', Section: LongPageSection, isScreen: true },
  { title: 'Sheets', Section: SheetsSection },
  { title: 'Dialogs', Section: DialogsSection },
  { title: 'Messages', Section: MessagesSection },
  { title: 'Small widgets', Section: SmallWidgetsSection },
  { title: 'Progress and exchange', Section: ProgressSection },
  { title: 'Receipts', Section: ReceiptsSection, isScreen: true },
  { title: 'Backgrounds', Section: BackgroundsSection, isScreen: true },
];
