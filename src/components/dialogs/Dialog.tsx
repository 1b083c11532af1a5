import { useLayoutEffect, useRef, useState } from 'react';
import type { PopupModalData } from '@/shared/overlays';
import type { RichText } from '@/shared/texts/RichText';
import type { AppTools } from '../appTools';
import { DialogCard } from './DialogCard';
import { DialogText } from './DialogText';
import { closeDialog, type OpenDialog, sayNo } from './OpenDialog';
import { type DialogForm, DialogFormContext } from './useDialogForm';

type Props = { readonly dialog: OpenDialog; readonly tools: AppTools };

/** The open dialog's record as a card. */
export function Dialog({ dialog, tools }: Props) {
  const { data } = dialog;
  const [form, setForm] = useState<DialogForm>();
  const isDisabled = data.disablePrimaryButton || form?.isComplete === false;

  function sayYes() {
    if (isDisabled) return;
    closeDialog(dialog, 'yes', tools);
    if (form) form.onSubmit();
    else data.yesButtonAction?.(tools);
  }

  // The body is handed one function for good, which does what the button does by then.
  const currentYes = useRef(sayYes);
  useLayoutEffect(() => {
    currentYes.current = sayYes;
  });
  const [formContext] = useState(() => ({
    takeForm: setForm,
    submit: () => currentYes.current(),
  }));

  return (
    <DialogCard
      {...data}
      toastMessage={form?.error ?? data.toastMessage}
      yesButton={{
        text: data.yesButtonText,
        hint: data.accessibilityHint,
        isDisabled,
        onPress: sayYes,
      }}
      noButton={
        data.noButtonText
          ? { text: data.noButtonText, onPress: () => sayNo(dialog, tools) }
          : undefined
      }
    >
      <DialogFormContext value={formContext}>
        <Body body={data.body} />
      </DialogFormContext>
    </DialogCard>
  );
}

function Body({ body }: Pick<PopupModalData, 'body'>) {
  if (body === undefined) return null;
  return isText(body) ? <DialogText>{body}</DialogText> : body;
}

const isText = (body: NonNullable<PopupModalData['body']>): body is RichText =>
  typeof body === 'string' || Array.isArray(body);
