import type { DialogAnswer, PopupModalData } from '@/shared/overlays';

/** The dialog that `PopupModal` shows. */
type Popup = {
  /** Each one shown has its own. */
  readonly number: number;
  /** Once hidden by other code, nothing but a new dialog shows again. */
  readonly phase: 'closed' | 'open' | 'hidden';
  readonly data: PopupModalData;
  readonly answer?: ((button: DialogAnswer) => void) | undefined;
};

type PopupChange =
  | ({ readonly kind: 'show' } & Pick<Popup, 'data' | 'answer'>)
  | { readonly kind: 'update'; readonly changes: PopupModalData }
  | { readonly kind: 'dismiss' | 'close' };

export const noPopup: Popup = { number: 0, phase: 'closed', data: {} };

export function changePopup(popup: Popup, change: PopupChange): Popup {
  switch (change.kind) {
    case 'show':
      return { number: popup.number + 1, phase: 'open', data: change.data, answer: change.answer };
    case 'update': {
      const { header, body } = change.changes;
      // A late change to a dialog that is gone must not open an empty one.
      if (popup.phase === 'closed' && !header && !body) return popup;
      const phase = popup.phase === 'hidden' ? 'hidden' : 'open';
      return { ...popup, phase, data: { ...popup.data, ...change.changes } };
    }
    case 'dismiss':
      return { ...popup, phase: 'hidden', data: {} };
    case 'close':
      return { ...popup, phase: 'closed', data: {} };
  }
}
