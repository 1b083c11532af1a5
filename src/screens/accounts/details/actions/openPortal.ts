/*
 * Makes two ready thunk creators from one curried helper: the texts and the link are fixed when
 * the module loads, and the modal appears when a thunk is dispatched. The web page opens from the
 * modal's yes button, so cancelling dispatches nothing.
 */
import { type WebLink, webLinks } from '@/shared/links/webLinks';
import { PopupModal } from '@/shared/overlays';
import { showWebLink } from '@/state/actions/webView/webView';
import type { Thunk } from '@/state/thunk';

/** Says what the customer finds on the bank's pages before it opens them. */
const openPortal = (header: string, body: string, link: WebLink) => (): Thunk => dispatch =>
  PopupModal.show({
    header,
    body,
    yesButtonText: 'Go to Website',
    // Runs after the thunk has returned, which is why the closure keeps both dispatch and link.
    yesButtonAction: () => dispatch(showWebLink(link)),
    noButtonText: 'Cancel',
  });

export const openBrindel = openPortal(
  'Redirect to Brindel',
  'You will be redirected to Brindel via our website, where you can view, track, or submit service requests and complaints.\n\nAfter logging in, select "Help and Services" to proceed.',
  webLinks.brindel,
);

export const openCardPortal = openPortal(
  'Redirect to Manage My Card Portal',
  'You will be taken to the "Manage My Card" website, where you can dispute transactions, set up instalment plans, and more. You will be required to sign in using your login credentials.',
  webLinks.manageCreditCard,
);
