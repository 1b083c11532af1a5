/*
 * Puts a message and a retry icon in a `NoteCard` and runs the owner's handler through
 * `useSinglePress`; whether the card shows at all is for the owner to decide.
 */
import { images } from '@/assets/images/images';
import { iconSize } from '@/shared/theme/theme';
import { type PressHandler, useSinglePress } from '../buttons/useSinglePress';
import { NoteCard } from './NoteCard';

type Props = { readonly text: string; readonly onPress: PressHandler };

/** Says that something couldn't be loaded; a press tries again. */
export function RetryCard({ text, onPress }: Props) {
  return (
    <NoteCard text={text} onPress={useSinglePress(onPress)}>
      <images.retryIcon width={iconSize.small} height={iconSize.small} />
    </NoteCard>
  );
}
