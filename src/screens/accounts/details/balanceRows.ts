import type { CardListItem } from '@/components/accountCard/CardListItem';
import { isCard } from '@/shared/products/accounts';
import { color } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import type { KnownDetails } from './useKnownDetails';

type Figure = string | number | null | undefined;

/** The balances under an account's name; loans and deposits have terms instead. */
export function balanceRows(account: Account, details: KnownDetails | undefined): CardListItem[] {
  const money = (label: string, value: Figure, valueColor?: string): CardListItem =>
    known({ label, value, currency: account.currency, valueColor });

  if (isCard(account)) {
    const card = details?.creditCardBalances;
    return [
      money('Statement Balance', card?.statementBalance),
      money('Minimum Payment Due', card?.minPaymtDue),
      known({ label: 'Payment Due Date', value: card?.minDueDate }),
      known({ label: 'Statement Date', value: card?.statementDate }),
      money('Total Credit Limit', card?.creditLimit),
      money(
        'Available Balance',
        card?.availableBalance,
        card?.availableBalance ? undefined : color.special.red,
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

/** What the bank hasn't told is no zero. */
const known = (item: CardListItem): CardListItem =>
  item.value == null ? { label: item.label, value: '–' } : item;
