/*
 * Defines the dialogs for blocking, unblocking and reporting a card. Small builders make the
 * entries that differ only in a few words, and the list at the end puts them together with those
 * written out in full. Blocking and unblocking need the card's serial number, which reaches them
 * as custom data when the dialog is raised; the other entries are complete as they stand.
 */
import type { DialogName } from '@/shared/dialogNames';
import { isRecord } from '@/shared/isRecord';
import { contactCustomerCare } from '@/shared/links/bank';
import type { BlockAction } from '@/shared/types/cards';
import { toggleCreditCardStatus } from '@/state/actions/cards/toggleCreditCardStatus';
import type { CatalogueEntry } from '../CatalogueEntry';

/** Raised by name with the card's `serialNumber`, the dialog changes the card itself. */
const changeStatus =
  (action: BlockAction): CatalogueEntry['withCustomData'] =>
  (_, props) => {
    // The data arrives as `unknown`, so its shape is checked before use. If the serial number is
    // missing or is, say, a number and not a string, the result is empty and the dialog gets no
    // "yes" action: it can be shown but changes no card.
    if (!isRecord(props) || typeof props.serialNumber !== 'string') return {};
    const { serialNumber } = props;
    return {
      yesButtonAction: ({ dispatch }) => dispatch(toggleCreditCardStatus(serialNumber, action)),
    };
  };

/**
 * One word gives both spellings: "Block" makes the header "Unable To Block Card" and, in lower
 * case, "The ability to block your card". The call sits on the second button, which is therefore
 * marked as a real choice and not a mere dismissal.
 */
const onlyByPhone = (name: DialogName, action: 'Block' | 'Unblock'): CatalogueEntry => ({
  name,
  header: `Unable To ${action} Card`,
  body: `The ability to ${action.toLowerCase()} your card is unavailable. Please contact Customer Care Centre for assistance. We apologise for the inconvenience.`,
  yesButtonText: 'Dismiss',
  noButtonText: 'Call Customer Care',
  noButtonAction: contactCustomerCare,
  isNoButtonAChoice: true,
});

/**
 * With "permanently lost" the body reads "Card will be reported as permanently lost and a
 * replacement issued." The space after `howLost` is added here, so callers pass the words without
 * one.
 */
const report = (name: DialogName, header: string, howLost: string): CatalogueEntry => ({
  name,
  header,
  body: [
    'Card will be reported as ',
    { bold: `${howLost} ` },
    'and a ',
    { bold: 'replacement issued.' },
    '\n\nAll relevant fees will apply.',
  ],
  yesButtonText: 'OKAY',
});

/**
 * The names are what callers raise the dialogs by, so renaming one means changing its callers and
 * `DialogName` too.
 */
export const cards: readonly CatalogueEntry[] = [
  {
    name: 'BlockCreditCard',
    header: 'Block Card',
    body: [
      'Are you sure you want to TEMPORARILY BLOCK this card?\n\nOnce selected, your card ',
      { bold: 'cannot be used' },
      ' to conduct any transactions. All fees, charges & pending transactions are still applicable.',
    ],
    yesButtonText: 'Yes',
    noButtonText: 'Cancel',
    withCustomData: changeStatus('block'),
  },
  {
    name: 'UnblockCreditCard',
    header: 'Unblock Card',
    body: 'Are you sure you want to UNBLOCK this card? ',
    yesButtonText: 'Yes',
    noButtonText: 'Cancel',
    withCustomData: changeStatus('unblock'),
  },
  onlyByPhone('BlockServiceUnavailable', 'Block'),
  onlyByPhone('UnblockServiceUnavailable', 'Unblock'),
  {
    name: 'LostOrStolenNotSelected',
    header: 'Action Required',
    body: 'Please select a request type:\nLOST or STOLEN.',
    yesButtonText: 'OKAY',
  },
  report('LostModal', 'Report Lost', 'permanently lost'),
  report('StolenModal', 'Report Stolen', 'stolen'),
];
