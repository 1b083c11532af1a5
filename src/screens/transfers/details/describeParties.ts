/*
 * Words the two parties for the form: a short value to see and a label for screen readers. Own
 * accounts are described alike on either side, apart from the word for the side, and include their
 * balance. Beneficiaries are told by name or nickname, without a balance.
 */
import { formatKnownMoney } from '@/shared/money/money';
import { isAtOtherBank, isOwnAccount, nicknameOf } from '@/shared/products/transfers';
import { truncateString } from '@/shared/texts/masks';
import type { BankAccount } from '@/shared/types/accounts';
import type { TransferDestination } from '@/shared/types/transfers';

type Description = { readonly value: string; readonly accessibilityLabel: string };

export const describeSource = (account: BankAccount) => describeAccount(account, 'SOURCE');

export function describeDestination(destination: TransferDestination): Description {
  if (isOwnAccount(destination)) return describeAccount(destination, 'DESTINATION');
  // What passes both checks is a beneficiary who is neither an own account nor at another bank,
  // and that alone has the fields read further down.
  if (isAtOtherBank(destination)) {
    const { beneficiaryName: name, accountNumber } = destination;
    return { value: `${name} (${truncateString(accountNumber)}) JMD`, accessibilityLabel: name };
  }

  const { beneficiaryType: type, beneficiaryCurrency: currency } = destination;
  const nickname = nicknameOf(destination).toUpperCase();
  const number = truncateString(destination.beneficiaryAccount);
  return {
    value: `${nickname} (${number}) ${currency}`,
    accessibilityLabel: `DESTINATION ${type} ${currency} ACCOUNT. BENEFICIARY NICKNAME IS ${nickname} ACCOUNT NUMBER ENDING WITH ${number}`,
  };
}

/**
 * An empty alias falls back to the account type just as a missing one does, because of || rather
 * than ??. The label names the type in either case.
 */
function describeAccount(account: BankAccount, side: 'SOURCE' | 'DESTINATION'): Description {
  const { alias, accountType, currency } = account;
  const number = truncateString(account.accountNumber);
  const balance = formatKnownMoney(account.availableBalance, true);
  return {
    // The sum stays with its currency where the line breaks.
    value: `${alias?.toUpperCase() || accountType} (${number}) ${currency}\u00A0${balance}`,
    accessibilityLabel: `${side} ${accountType} ACCOUNT. ACCOUNT NUMBER ENDING WITH ${number},WITH A BALANCE OF ${balance} ${currency}`,
  };
}
