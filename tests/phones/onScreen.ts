import { screen } from '@testing-library/react-native';
import type { TextInputProps, ViewProps } from 'react-native';
import { SnackbarBar } from '@/components/snackbars/SnackbarBar';

/** What is read here of a drawn view. */
export type Element = {
  readonly type: unknown;
  readonly props: ViewProps & TextInputProps & { readonly screenId?: string };
  readonly parent: Element | null;
  readonly children: readonly (Element | string)[];
};

const controlRoles = /^(button|link|tab|checkbox|switch|radio)$/;

const plain = (text: string) => text.replace(/\s+/g, ' ').trim().toLowerCase();

const wordsOf = (element: Element): string =>
  element.children
    .filter(child => typeof child === 'string' || !child.props['aria-hidden'])
    .map(child => (typeof child === 'string' ? child : wordsOf(child)))
    .join(element.type === 'Text' ? '' : ' ');

const nameOf = (control: Element): string =>
  control.props['aria-label'] ?? control.props.accessibilityLabel ?? wordsOf(control);

/** Under another scene. What lies under a dialog or the loader is still seen. */
const isCovered = (element: Element | null): boolean =>
  element !== null &&
  (Boolean(element.props.screenId && element.props['aria-hidden']) || isCovered(element.parent));

const liesUnderOverlay = (element: Element) => {
  const siblings = element.parent?.children ?? [];
  return siblings.slice(siblings.indexOf(element) + 1).some(isOverlay);
};

const isOverlay = (element: Element | string): boolean =>
  typeof element === 'object' &&
  (typeof element.type === 'string'
    ? element.props.accessibilityViewIsModal === true
    : element.children.some(isOverlay));

export const isWithinReach = (element: Element | null): boolean =>
  element === null ||
  (!element.props['aria-hidden'] && !liesUnderOverlay(element) && isWithinReach(element.parent));

// The library takes two overlays to hide each other, where the upper one is within reach.
const all = { includeHiddenElements: true };

const controls = (): Element[] => screen.queryAllByRole(controlRoles, all).filter(isWithinReach);

/** The innermost texts that hold these words: a link alone, or the whole sentence around it. */
export const findTexts = (words: string | RegExp): Element[] =>
  screen.queryAllByText(words, { ...all, exact: false }).filter(text => !isCovered(text));

const sentencesIn = (element: Element | string): string[] => {
  if (typeof element === 'string' || isCovered(element)) return [];
  return element.type === 'Text' ? [wordsOf(element)] : element.children.flatMap(sentencesIn);
};

/** The controls within reach whose names begin like this. */
export const findControls = (beginning: string) =>
  controls().filter(control => plain(nameOf(control)).startsWith(plain(beginning)));

export const findControl = (beginning: string): Element | undefined => findControls(beginning)[0];

/** Whether the loader or a progress sheet covers the app. */
export const isBusy = () => screen.queryAllByLabelText('One moment please', all).length > 0;

/** What the snack bars say. */
export const readSnackbars = () =>
  screen.UNSAFE_queryAllByType(SnackbarBar).map(bar => bar.props.message);

export const findField = (label: string | RegExp): Element | undefined =>
  screen
    .queryAllByLabelText(label, all)
    .find(field => field.type === 'TextInput' && isWithinReach(field));

export const isDisabled = ({ props }: Element): boolean =>
  Boolean(props['aria-disabled'] ?? props.accessibilityState?.disabled);

/** In place of a picture, for a walk that has lost its way. */
export const describeScreen = () =>
  `Texts: ${sentencesIn(screen.root).join(' | ')}\n\nControls: ${controls().map(nameOf).join(' | ')}`;
