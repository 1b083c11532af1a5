/*
 * Turns an account and whatever details have arrived into labelled rows: seven for a credit card,
 * three for the rest. Missing amounts are passed on as undefined rather than as zeros, so the card
 * can tell unknown from nothing. Missing or empty dates get the placeholder here.
 */
import type { CardListItem } from '@/components/accountCard/CardListItem';
import { type Amount, unknownFigure } from '@/shared/money/money';
import { isCard } from '@/shared/products/accounts';
import { color } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import type { KnownDetails } from './useKnownDetails';

/** The balances under an account's name; loans and deposits have terms instead. */
export function balanceRows(account: Account, details: KnownDetails | undefined): CardListItem[] {
  const money = (label: string, value: Amount, valueColor?: string): CardListItem => ({
    label,
    value,
    currency: account.currency,
    valueColor,
  });

  if (isCard(account)) {
    // May be undefined until the balances arrive, and the colours allow for that: undefined isn't
    // 0, so nothing turns red, and Number(undefined) is NaN, which isn't above 0, so nothing turns
    // green.
    const card = details?.creditCardBalances;
    return [
      money('Statement Balance', card?.statementBalance),
      money('Minimum Payment Due', card?.minPaymtDue),
      { label: 'Payment Due Date', value: card?.minDueDate || unknownFigure },
      { label: 'Statement Date', value: card?.statementDate || unknownFigure },
      money('Total Credit Limit', card?.creditLimit),
      money(
        'Available Balance',
        card?.availableBalance,
        card?.availableBalance === 0 ? color.special.red : undefined,
      ),
      money(
        'Current Balance',
        card?.currentBalance,
        Number(card?.currentBalance) > 0 ? color.special.darkGreen : undefined,
      ),
    ];
  }
  return [
    money('Available', details?.availableBalance),
    money('Lien', details?.lienBalance),
    money('Uncleared', details?.unclearBalance),
  ];
}
