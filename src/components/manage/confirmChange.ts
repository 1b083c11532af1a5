import { PopupModal, PopupSnackbar } from '@/shared/overlays';

/** Asks before somebody whom the customer pays is changed or deleted, and names them in bold. */
export async function confirmChange(
  verb: 'Update' | 'Delete',
  kind: 'Beneficiary' | 'Payee' | 'Recipient',
  nickname: string,
  ending = `as your ${kind.toLowerCase()}`,
): Promise<boolean> {
  const isConfirmed = await PopupModal.confirm({
    header: `${verb} ${kind}`,
    body: [
      `Are you sure you would like to ${verb.toLowerCase()} `,
      { bold: nickname },
      ` ${ending}?`,
    ],
    yesButtonText: verb,
    noButtonText: 'Dismiss',
  });
  // The word on the change before would be taken for the outcome of this one.
  if (isConfirmed) PopupSnackbar.hide();
  return isConfirmed;
}
