import { dateTimeFormats } from '@/shared/dates/dates';
import { formatMoney } from '@/shared/money/money';
import {
  accountNumberOf,
  isAtOtherBank,
  isOtherBank,
  isOwnAccount,
  nicknameOf,
} from '@/shared/products/transfers';
import { lastFourOf, truncateString } from '@/shared/texts/masks';
import { toTitleCase } from '@/shared/texts/strings';
import type { TransferDestination } from '@/shared/types/transfers';
import type { AppState } from '@/state/rootReducer';
import { includeFee, selectTransfer, selectTransferDay } from '@/state/selectors/transfer';

type Party = { readonly name: string; readonly number: string };

/** What is about to be sent, line by line, to read and to hear. Nothing without a complete transfer. */
export function describeTransfer(state: AppState): { text: string; label: string } | undefined {
  const { transfer } = state;
  const { sourceAccount, destinationAccount, destinationType, remarks } = transfer;
  if (!sourceAccount || !destinationAccount || !selectTransfer(state)) return undefined;

  const from = { name: sourceAccount.accountType, number: sourceAccount.accountNumber };
  const to = recipientOf(destinationAccount);

  const amount = `Send: ${transfer.transferCurrency} ${formatMoney(transfer.amount)}`;
  const on = `On: ${selectTransferDay(state).format(dateTimeFormats.date.full)}`;
  return {
    text: [
      amount,
      `To: ${toTitleCase(to.name)} (${truncateString(to.number)})`,
      `From: ${toTitleCase(from.name)} (${truncateString(from.number)})`,
      on,
      ...(remarks ? [`For: ${remarks}`] : []),
      ...(isOtherBank(destinationType) ? [`Fee: JMD ${formatMoney(includeFee(state))}`] : []),
    ].join('\n'),
    label: [amount, `To: ${spoken(to)}`, `From: ${spoken(from)}`, `${on}  DISCLAIMER: `].join('\n'),
  };
}

function recipientOf(destination: TransferDestination): Party {
  const number = accountNumberOf(destination);
  if (isOwnAccount(destination)) return { name: destination.accountType, number };
  const name = isAtOtherBank(destination) ? destination.beneficiaryName : nicknameOf(destination);
  return { name, number };
}

/** Digits apart, so that they are read one by one. */
const spoken = ({ name, number }: Party) =>
  `${toTitleCase(name)}, ACCOUNT NUMBER ENDING WITH (${[...lastFourOf(number)].join(' ')})`;
