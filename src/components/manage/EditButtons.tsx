import { DualButtons } from '../buttons/DualButtons';
import type { PressHandler } from '../buttons/useSinglePress';

type Props = {
  readonly canUpdate: boolean;
  readonly onUpdate: PressHandler;
  readonly onDelete: PressHandler;
};

/** The foot of a screen that edits an entry of a list. */
export function EditButtons({ canUpdate, onUpdate, onDelete }: Props) {
  return (
    <DualButtons
      leftButton={{ text: 'UPDATE', onPress: onUpdate, isDisabled: !canUpdate }}
      rightButton={{ text: 'DELETE', variant: 'destructive', onPress: onDelete }}
    />
  );
}
