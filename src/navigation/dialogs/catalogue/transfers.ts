import type { DialogName } from '@/shared/dialogNames';
import type { CatalogueEntry } from '../CatalogueEntry';

const notice = (
  name: DialogName,
  header: string,
  body: CatalogueEntry['body'],
): CatalogueEntry => ({
  name,
  header,
  body,
  yesButtonText: 'OKAY',
});

export const transfers: readonly CatalogueEntry[] = [
  {
    // Whoever shows it says what follows "OK".
    name: 'DisclaimerModal',
    header: 'Disclaimer',
    body: 'Transactions completed between 9:00 PM - 5:00 AM may not be reflected on your account for up to 24 hours.',
    yesButtonText: 'OK',
    noButtonText: 'Cancel',
  },
  notice('OtherBanksTransferModal', 'Transfers to Other Banks', [
    'Transfers will be made in Jamaican currency only.',
    { bold: '\n\nTransaction Limits:\n' },
    'JMD 500,000 Daily\nJMD 1,000,000 Monthly.',
  ]),
  notice('ACHUnavailable', 'ACH Transfer Unavailable', [
    'ACH transactions are currently not available but you can still ',
    { bold: 'use RTGS to do your transfers' },
    '. \n\nStay tuned for updates!',
  ]),
  notice(
    'RTGSUnavailable',
    'RTGS Transfer Unavailable',
    'RTGS transactions are currently not available. Stay tuned for updates!',
  ),
  notice(
    'ACHNotAllowedModal',
    'Not Allowed',
    'ACH transactions are not allowed on this beneficiary.',
  ),
  notice(
    'TransferTypeNotSelected',
    'Action Required',
    'Please select a transfer mode:\nRTGS or ACH.',
  ),
];
