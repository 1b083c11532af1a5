import { isCard, isCompulsory, isLoanOrDeposit } from '@/shared/products/accounts';
import type { Account, BankAccount, CreditCardAccount } from '@/shared/types/accounts';

/** The accounts that may pay a top-up: compulsory savings may not. */
export const getEligibleAccountsForTransaction = (
  accounts: readonly BankAccount[],
): readonly BankAccount[] => accounts.filter(account => !isCompulsory(account));

type Choice<Card> = {
  readonly creditCards: readonly Card[];
  readonly bankAccounts: readonly BankAccount[];
  readonly sourceAccount: Account | null;
  /** Money can't go to the account that it comes from. */
  readonly side: 'source' | 'destination';
  readonly withCards: boolean;
};

/** What an account picker of transfers and bill payments offers: cards first. */
export function getSortedAccountsList<Card extends CreditCardAccount>(
  choice: Choice<Card>,
): readonly (Card | BankAccount)[] {
  const { creditCards, bankAccounts, sourceAccount, side, withCards } = choice;
  const taken =
    side === 'destination' && sourceAccount && !isCard(sourceAccount)
      ? sourceAccount.accountNumber
      : undefined;
  const accounts = bankAccounts.filter(
    ({ accountType, accountNumber }) => !isLoanOrDeposit(accountType) && accountNumber !== taken,
  );
  return withCards ? [...creditCards, ...accounts] : accounts;
}
