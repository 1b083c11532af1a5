import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { SelectableText } from '../text/SelectableText';

type Props = { readonly content: ReactNode; readonly style: StyleProp<TextStyle> };

/** A text in the card's own style, or a ready element as it is. */
export function CardSlot({ content, style }: Props) {
  if (typeof content !== 'string' || content === '') return content;
  return <SelectableText style={style}>{content}</SelectableText>;
}
