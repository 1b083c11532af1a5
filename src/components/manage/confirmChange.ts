import { PopupModal } from '@/shared/overlays';

/** Asks before somebody whom the customer pays is changed or deleted, and names them in bold. */
export const confirmChange = (
  verb: 'Update' | 'Delete',
  kind: 'Beneficiary' | 'Payee' | 'Recipient',
  nickname: string,
  ending = `as your ${kind.toLowerCase()}`,
): Promise<boolean> =>
  PopupModal.confirm({
    header: `${verb} ${kind}`,
    body: [
      `Are you sure you would like to ${verb.toLowerCase()} `,
      { bold: nickname },
      ` ${ending}?`,
    ],
    yesButtonText: verb,
    noButtonText: 'Dismiss',
  });
