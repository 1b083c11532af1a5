import type { ComponentType } from 'react';
import { channel } from './channel';

/**
 * The doors to everything that stands above the scenes: any code opens a dialog, a snack bar or the
 * menu here; the one mounted instance of each listens.
 */

/** A run of a dialog's text; a pair marks it bold. */
export type TextRun = string | { readonly bold: string };

/**
 * A button closes its dialog first, then acts. It is handed the host's tools (store and router);
 * the catalogue names their type.
 */
type DialogAction = (tools: never) => void;

export type PopupModalData = {
  readonly name?: string;
  readonly header?: string;
  /** A text, text runs, or a component, which may keep state of its own (a field, for example). */
  readonly body?: string | readonly TextRun[] | ComponentType<{ readonly data?: unknown }>;
  /** Handed to a body that is a component. */
  readonly data?: unknown;
  /** A key of the image registry. */
  readonly icon?: string;
  readonly imageUrl?: string;
  readonly yesButtonText?: string;
  readonly yesButtonAction?: DialogAction;
  readonly noButtonText?: string;
  readonly noButtonAction?: DialogAction;
  readonly disablePrimaryButton?: boolean;
  readonly isDismissible?: boolean;
  readonly onDismiss?: DialogAction;
  readonly toastMessage?: string;
  readonly accessibilityHint?: string;
  readonly disableBodyPadding?: boolean;
  /** Fields that are worked out when the dialog is shown; they replace the entry's own. */
  readonly withCustomData?: (tools: never) => PopupModalData;
};

export type PopupModalEvent =
  | { readonly kind: 'show'; readonly data: PopupModalData }
  | { readonly kind: 'update'; readonly data: PopupModalData }
  | { readonly kind: 'dismiss' };

export const popupModalEvents = channel<PopupModalEvent>();

/** The general dialog: one at a time, a new one replaces the old. */
export const PopupModal = {
  show(entry: PopupModalData, changes: PopupModalData = {}) {
    popupModalEvents.send({ kind: 'show', data: { ...entry, ...changes } });
  },
  Helpers: {
    updateModal(data: PopupModalData) {
      popupModalEvents.send({ kind: 'update', data });
    },
    disablePrimaryButton(disablePrimaryButton = true) {
      popupModalEvents.send({ kind: 'update', data: { disablePrimaryButton } });
    },
    dismissModal() {
      popupModalEvents.send({ kind: 'dismiss' });
    },
  },
};

export type TokenCodeRequest = {
  readonly errorMessage?: string | undefined;
  readonly onSubmit: () => void;
  readonly onCancel: () => void;
};

export type TokenCodeEvent = TokenCodeRequest | { readonly close: true };

export const tokenCodeEvents = channel<TokenCodeEvent>();

/** Asks for the code of the customer's security token. */
export const RSAPopupModal = {
  show(request: TokenCodeRequest) {
    tokenCodeEvents.send(request);
  },
  close() {
    tokenCodeEvents.send({ close: true });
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
};

export const popupSnackbarEvents = channel<SnackbarMessage | null>();

/** A short message at the foot of the screen; a new one replaces the old. */
export const PopupSnackbar = {
  Duration: snackbarDuration,
  show(text: string, duration: number = snackbarDuration.SHORT, actionButton?: SnackbarButton) {
    popupSnackbarEvents.send({ text, duration, actionButton });
  },
  hide() {
    popupSnackbarEvents.send(null);
  },
};

export type MenuType = 'Login' | 'Main';

export type MenuEvent = { readonly open: MenuType } | { readonly dismiss: true };

export const menuEvents = channel<MenuEvent>();

export const Menu = {
  Helpers: {
    showMenu(menuType: MenuType) {
      menuEvents.send({ open: menuType });
    },
    dismissMenu() {
      menuEvents.send({ dismiss: true });
    },
  },
};

export type SessionTimeoutEvent = { readonly lifetime: number } | { readonly stop: true };

export const sessionTimeoutEvents = channel<SessionTimeoutEvent>();

/** Restarts or stops the watch over the session's lifetime (milliseconds). */
export const SessionTimeout = {
  reset(lifetime: number) {
    sessionTimeoutEvents.send({ lifetime });
  },
  stop() {
    sessionTimeoutEvents.send({ stop: true });
  },
};

export type PushBannerData = {
  readonly title?: string;
  readonly body?: string;
  readonly icon?: string;
  readonly onPress: () => void;
  readonly onHide: () => void;
};

export const pushBannerEvents = channel<PushBannerData>();

export const InAppPushNotification = {
  show(data: PushBannerData) {
    pushBannerEvents.send(data);
  },
};
