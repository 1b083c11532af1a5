import type { ReactNode } from 'react';

export type FooterAction = {
  readonly text: string;
  readonly onPress: () => void;
  readonly isDisabled?: boolean;
};

export type FooterActions = {
  readonly leftAction?: FooterAction;
  readonly rightAction?: FooterAction;
  /** The actions rise into view a moment after they are first shown. */
  readonly animateFooterActions?: boolean;
};

export type AccordionItemConfig = {
  readonly title: string;
  /** Stands right behind the title. */
  readonly titleSecondary?: string;
  readonly subtitle?: string;
  readonly showSubtitleOnlyWhenOpened?: boolean;
  readonly body: ReactNode;
  readonly loading?: boolean;
  readonly isStepCompleted?: boolean;
  /** Of the whole open card; a header of more than two lines adds to it. */
  readonly height?: number;
  /** Opens as far as the body needs, in place of `height`. */
  readonly useContentHeight?: boolean;
  readonly footerActions?: FooterActions;
};

export type AccordionLook = {
  /** Numbers the items; a completed one that is closed shows a tick. */
  readonly showStepIcon?: boolean;
  readonly showArrowIcon?: boolean;
  readonly showTransparentBackground?: boolean;
  readonly disableNestedScroll?: boolean;
  readonly noBodyPadding?: boolean;
};
