import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { PopupModal } from '@/shared/overlays';
import type { RichText } from '@/shared/texts/RichText';
import { Review } from './Review';

const note = 'Note: Once you press the Submit button, you CANNOT undo this payment.';

/** Shows what is about to be paid, and answers whether the customer submits it. */
export function confirmPayment(paragraphs: readonly (readonly RichText[])[]): Promise<boolean> {
  dismissKeyboard();
  return PopupModal.confirm({
    header: 'Confirm & Submit',
    body: <Review paragraphs={paragraphs} note={note} />,
    yesButtonText: 'Submit',
    noButtonText: 'Cancel',
    deliberate: true,
  });
}
