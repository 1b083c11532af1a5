import type { DialogAnswer, PopupModalData } from '@/shared/overlays';
import type { AppTools } from '../appTools';

/** A dialog on screen, and how it is taken away. */
export type OpenDialog = {
  readonly id: string;
  readonly data: PopupModalData;
  readonly close: () => void;
  /** Tells whoever awaits the dialog. */
  readonly answer?: ((button: DialogAnswer) => void) | undefined;
};

/** Closes the dialog, unless it can't be left. What it then does may open another. */
export function closeDialog(
  { data, close, answer }: OpenDialog,
  button: DialogAnswer,
  tools: AppTools,
) {
  answer?.(button);
  if (data.isDismissible === false) return;
  close();
  data.onDismiss?.(tools);
}

export function sayNo(dialog: OpenDialog, tools: AppTools) {
  closeDialog(dialog, 'no', tools);
  dialog.data.noButtonAction?.(tools);
}

/** Back key, Escape, or a press beside the card. */
export function leaveDialog(dialog: OpenDialog, tools: AppTools) {
  if (dialog.data.isNoButtonAChoice) closeDialog(dialog, 'none', tools);
  else sayNo(dialog, tools);
}

/** Takes away a dialog that the customer never saw, so none of its actions run. */
export function withdrawDialog({ close, answer }: OpenDialog) {
  answer?.('none');
  close();
}
