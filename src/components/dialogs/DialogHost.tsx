import { useEffect, useEffectEvent, useReducer } from 'react';
import {
  isReading,
  type PopupModalData,
  type PopupModalEvent,
  popupModalEvents,
} from '@/shared/overlays';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { closeDialogs } from '@/state/actions/session/logout';
import { useAppSelector } from '@/state/hooks';
import { type AppTools, useAppTools } from '../appTools';
import { Dialog } from './Dialog';
import { Modal } from './Modal';
import { leaveDialog, type OpenDialog, withdrawDialog } from './OpenDialog';
import { changePopup, noPopup } from './popup';

type Props = {
  /** Looks an entry of the catalogue up by its name. */
  readonly findDialog: (name: string) => PopupModalData | undefined;
};

/**
 * Draws the app's dialogs, one at a time: those that `PopupModal` shows, and under them the one that
 * the store names.
 */
export function DialogHost({ findDialog }: Props) {
  const tools = useAppTools();
  const popup = usePopup(findDialog, tools);
  const named = useNamedDialog(findDialog, tools);
  const dialog = popup ?? named;

  return (
    <Modal
      visible={dialog !== undefined}
      contentId={dialog?.id}
      header={dialog?.data.header}
      deliberate={dialog?.data.deliberate}
      mustBeRead={dialog?.data.mustBeRead}
      onRequestClose={() => dialog && leaveDialog(dialog, tools)}
      onFailure={() => dialog && withdrawDialog(dialog)}
    >
      {dialog && <Dialog key={dialog.id} dialog={dialog} tools={tools} />}
    </Modal>
  );
}

function usePopup(findDialog: Props['findDialog'], tools: AppTools): OpenDialog | undefined {
  const [{ number, phase, data, answer }, change] = useReducer(changePopup, noPopup);

  const receive = useEffectEvent((event: PopupModalEvent) => {
    if (event.kind !== 'show') return change(event);
    const entry = typeof event.entry === 'string' ? findDialog(event.entry) : event.entry;
    if (!entry) return event.answer?.('none');
    const shown = complete({ ...entry, ...event.changes }, tools);
    change({ kind: 'show', data: shown, answer: event.answer });
  });
  useEffect(() => {
    const stopListening = popupModalEvents.listen(event => receive(event));
    // Android may have closed the app over a dialog that told of money, and kept its process.
    if (isReading.read()) closeDialogs();
    return stopListening;
  }, []);

  if (phase !== 'open') return undefined;
  return { id: `popup ${number}`, data, answer, close: () => change({ kind: 'close' }) };
}

function useNamedDialog(findDialog: Props['findDialog'], tools: AppTools): OpenDialog | undefined {
  const { activeModal, activeModalProps } = useAppSelector(state => state.modal);
  const entry = activeModal ? findDialog(activeModal) : undefined;
  return (
    entry && {
      id: activeModal,
      data: complete(entry, tools, activeModalProps),
      close: () => tools.dispatch(toggleActiveModal('')),
    }
  );
}

function complete(entry: PopupModalData, tools: AppTools, props?: unknown): PopupModalData {
  try {
    return { ...entry, ...entry.withCustomData?.(tools, props) };
  } catch (error) {
    return { body: <Undrawable error={error} /> };
  }
}

/** Fails inside the dialog's own boundary, like any other body that can't be drawn. */
function Undrawable({ error }: { readonly error: unknown }): never {
  throw error;
}
