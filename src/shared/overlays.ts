import type { ReactElement } from 'react';
import type { DialogName } from './dialogNames';
import { channel } from './events/channel';
import { watched } from './events/watched';
import type { RichText } from './texts/RichText';

/**
 * The doors to everything that stands above the scenes: any code opens a dialog, a snack bar or the
 * menu here; the one mounted instance of each listens.
 */

/**
 * A button closes its dialog first, then acts: a dialog that it opens stays. Actions are handed the
 * store and the router (`AppTools`); they are methods so that each may name what it takes.
 */
export type PopupModalData = {
  readonly name?: string;
  readonly header?: string;
  /** A text, runs of text, or an element; one with fields joins them to the button by `useDialogForm`. */
  readonly body?: RichText | ReactElement;
  /** A picture of the registry (`images.digitalLoanIcon`), in a badge across the card's top edge. */
  readonly icon?: (size: { readonly width: number; readonly height: number }) => ReactElement;
  /** A picture from the web at the top of the card; an icon goes before it. */
  readonly imageUrl?: string;
  readonly yesButtonText?: string;
  yesButtonAction?(tools: object): void;
  readonly noButtonText?: string;
  /** Leaving the dialog in another way (back key, a press beside it) says no as well. */
  noButtonAction?(tools: object): void;
  /** The secondary button does something of its own, which leaving the dialog must not do. */
  readonly isNoButtonAChoice?: boolean;
  readonly disablePrimaryButton?: boolean;
  /**
   * Tells of money that may have gone. A hasty press or key doesn't close it, and whatever else wants
   * to be shown waits until it has been read.
   */
  readonly mustBeRead?: boolean;
  /**
   * A hasty press would order at once, or leave it unread: the primary button and presses beside the
   * dialog wait until it has stood still for a second.
   */
  readonly deliberate?: boolean;
  /** False keeps the dialog open whatever is pressed; the buttons still act. */
  readonly isDismissible?: boolean;
  /** Runs however the customer closes the dialog, before a button acts. */
  onDismiss?(tools: object): void;
  readonly toastMessage?: string;
  readonly accessibilityHint?: string;
  readonly disableBodyPadding?: boolean;
  /** Fields that are worked out when the dialog is shown; they replace the entry's own. */
  withCustomData?(tools: object, props: unknown): PopupModalData;
};

/** An entry of the catalogue by its name, or a record made on the spot. */
export type DialogEntry = DialogName | PopupModalData;

/**
 * The button that ended a dialog. Leaving it says "no", unless that button is a choice of its own. It is
 * "none" then, and where the app took the dialog away: for another one, or at a logout.
 */
export type DialogAnswer = 'yes' | 'no' | 'none';

export type FieldsAnswer<Fields> =
  { readonly button: 'yes'; readonly fields: Fields } | { readonly button: 'no' | 'none' };

type ShowDialog = {
  readonly kind: 'show';
  readonly entry: DialogEntry;
  readonly changes: PopupModalData;
  /** Of a dialog that is awaited. The first answer counts. */
  readonly answer?: (button: DialogAnswer) => void;
};

export type PopupModalEvent =
  | ShowDialog
  | { readonly kind: 'update'; readonly changes: PopupModalData }
  | { readonly kind: 'dismiss' };

export const popupModalEvents = channel<PopupModalEvent>();

let answerLatestDialog: ((button: DialogAnswer) => void) | undefined;

popupModalEvents.listen(event => {
  if (event.kind === 'update') return;
  answerLatestDialog?.('none');
  answerLatestDialog = event.kind === 'show' ? event.answer : undefined;
});

/** Whether a dialog is open that must be read. */
export const isReading = watched(false);

/** The latest that waits for it; as ever, a new one replaces the old. */
let waitingDialog: ShowDialog | undefined;

function waitWith(dialog?: ShowDialog) {
  waitingDialog?.answer?.('none');
  waitingDialog = dialog;
}

function showDialog(dialog: ShowDialog) {
  if (isReading.read()) return waitWith(dialog);
  const { entry, changes, answer } = dialog;
  if (typeof entry === 'string' || !entry.mustBeRead) return popupModalEvents.send(dialog);

  const closed = new Promise<DialogAnswer>(close => {
    function end(button: DialogAnswer) {
      isReading.change(false);
      close(button);
    }
    popupModalEvents.send({ kind: 'show', entry, changes, answer: end });
  });
  // Set last: a dialog that is shown ends the one before, which would take it back.
  isReading.change(true);
  void closed.then(button => {
    answer?.(button);
    const next = waitingDialog;
    waitingDialog = undefined;
    if (next) showDialog(next);
  });
}

/** The general dialog: one at a time, a new one replaces the old. */
export const PopupModal = {
  show(entry: DialogEntry, changes: PopupModalData = {}) {
    showDialog({ kind: 'show', entry, changes });
  },

  /** Shows the dialog and answers however it ends. The entry's own actions have begun by then. */
  ask(entry: DialogEntry, changes: PopupModalData = {}): Promise<DialogAnswer> {
    return new Promise(answer => showDialog({ kind: 'show', entry, changes, answer }));
  },

  /** True for the primary button, and for nothing else. */
  async confirm(entry: DialogEntry, changes?: PopupModalData): Promise<boolean> {
    return (await PopupModal.ask(entry, changes)) === 'yes';
  },

  /** Asks with a body that holds fields, and calls `submit` in the `onSubmit` of its `useDialogForm`. */
  async askForFields<Fields>(
    entry: DialogEntry,
    drawBody: (submit: (fields: Fields) => void) => ReactElement,
  ): Promise<FieldsAnswer<Fields>> {
    let submitted: FieldsAnswer<Fields> = { button: 'none' };
    const body = drawBody(fields => {
      submitted = { button: 'yes', fields };
    });
    const button = await PopupModal.ask(entry, { body });
    return button === 'yes' ? submitted : { button };
  },

  Helpers: {
    updateModal(changes: PopupModalData) {
      popupModalEvents.send({ kind: 'update', changes });
    },
    disablePrimaryButton(disablePrimaryButton = true) {
      popupModalEvents.send({ kind: 'update', changes: { disablePrimaryButton } });
    },
    /** Takes the dialog away without running any of its actions. */
    dismissModal() {
      waitWith();
      popupModalEvents.send({ kind: 'dismiss' });
    },
  },
};

export const snackbarDuration = {
  SHORT: 3000,
  MEDIUM: 5000,
  LONG: 10_000,
  INDEFINITE: Number.POSITIVE_INFINITY,
} as const;

export type SnackbarButton = { readonly text: string; readonly onPress: () => void };

export type SnackbarMessage = {
  readonly text: string;
  readonly duration: number;
  readonly actionButton?: SnackbarButton | undefined;
  /** Stands under the screen instead of over its foot. */
  readonly takesRoom: boolean;
};

export const popupSnackbarEvents = channel<SnackbarMessage | null>();

let latestMessage: SnackbarMessage | null = null;
let latestMessageEnd = 0;

function sendMessage(message: SnackbarMessage | null) {
  latestMessage = message;
  latestMessageEnd = performance.now() + (message?.duration ?? 0);
  popupSnackbarEvents.send(message);
}

/** A short message at the foot of the screen; a new one replaces the old. */
export const PopupSnackbar = {
  Duration: snackbarDuration,
  /** Returns what hides this message, and no other, before its time. */
  show(
    text: string,
    duration: number = snackbarDuration.SHORT,
    actionButton?: SnackbarButton,
    takesRoom = false,
  ) {
    const message = { text, duration, actionButton, takesRoom };
    sendMessage(message);
    return () => {
      if (latestMessage === message) sendMessage(null);
    };
  },
  /** Tells why a form wasn't taken, and leaves the button at its foot free for the next try. */
  refuse(text: string, duration: number = snackbarDuration.MEDIUM) {
    PopupSnackbar.show(text, duration, undefined, true);
  },
  hide() {
    sendMessage(null);
  },
  /** What matters little asks first, so that it takes no other message's place. */
  isShowing: () => performance.now() < latestMessageEnd,
  /** Lets the present message have its time, unless it has no end. */
  async whenFree() {
    const remaining = latestMessageEnd - performance.now();
    if (remaining > 0 && Number.isFinite(remaining)) {
      await new Promise(resolve => setTimeout(resolve, remaining));
    }
  },
};

export type MenuType = 'Login' | 'Main';

/** The menu to open; null closes the one that is open. */
export const menuEvents = channel<MenuType | null>();

/** The full-screen menu. */
export const Menu = {
  show({ menuType }: { readonly menuType: MenuType }) {
    menuEvents.send(menuType);
  },
  Helpers: {
    /** Takes the menu away without counting the opening. */
    dismissMenu() {
      menuEvents.send(null);
    },
  },
};

export type SessionTimeoutEvent =
  | { readonly lifetime: number; readonly since: number }
  | { readonly stop: true }
  | { readonly check: true };

export const sessionTimeoutEvents = channel<SessionTimeoutEvent>();

/** The watch over the session's lifetime (milliseconds). */
export const SessionTimeout = {
  reset(lifetime: number, since = Date.now()) {
    sessionTimeoutEvents.send({ lifetime, since });
  },
  stop() {
    sessionTimeoutEvents.send({ stop: true });
  },
  /** Ends at once a session that has run out while the phone slept. */
  check() {
    sessionTimeoutEvents.send({ check: true });
  },
};

export type PushBanner = {
  readonly title: string | undefined;
  readonly body: string | undefined;
  readonly onPress: () => void;
};

export const pushBannerEvents = channel<PushBanner>();

/** Shows a push message at the top of the screen; a new one replaces the old. */
export const InAppPushNotification = {
  show(banner: PushBanner) {
    pushBannerEvents.send(banner);
  },
};
