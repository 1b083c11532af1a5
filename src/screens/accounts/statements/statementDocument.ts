/*
 * Makes the texts that name a statement on screen, in files and in e-mails. They all start from
 * dayOf, which reads the day from either shape of statement, and take the wording for card or bank
 * account from the account.
 */
import { type DateValue, date, dateTimeFormats, readDay } from '@/shared/dates/dates';
import { isCard } from '@/shared/products/accounts';
import type { Account } from '@/shared/types/accounts';
import type { BankStatementEntry, CreditCardStatement } from '@/shared/types/statements';

/**
 * The two are told apart by whether they have a statementDate, here and wherever else a
 * statement's shape matters.
 */
export type Statement = BankStatementEntry | CreditCardStatement;

/**
 * An account's date is a number whose digits are the day, so 20220131 is read as the text
 * '20220131' and becomes January 31, 2022.
 */
export const dayOf = (statement: Statement): DateValue =>
  'statementDate' in statement
    ? readDay(statement.statementDate)
    : date(String(statement.date), 'yyyyMMdd');

/** As "Jan 31, 2022". */
export const nameDay = (statement: Statement): string =>
  dayOf(statement).format(dateTimeFormats.date.medium) ?? '';

const cardTypeOf = (account: Account) => (isCard(account) ? account.cardType : undefined);

const kindOf = (account: Account): string => (cardTypeOf(account) ? 'Credit Card' : 'Bank Account');

/** As "bankAccount_Statement_January_31_2022", in another date pattern if asked. */
export const fileNameOf = (account: Account, statement: Statement, pattern = 'MMMM_dd_yyyy') =>
  `${cardTypeOf(account) ?? 'bankAccount'}_Statement_${dayOf(statement).format(pattern)}`;

export const titleOf = (account: Account, statement: Statement): string =>
  `${nameDay(statement)} ${kindOf(account)} Statement`;

/** What the e-mail says that carries the document. */
export function mailTextOf(account: Account, statement: Statement): string {
  const cardType = cardTypeOf(account);
  const subject = cardType ? `${cardType}card` : 'Bank Account';
  return `Attached is the ${nameDay(statement)} statement for your ${subject}`;
}

/**
 * Sharing takes the file as an address, so the bare Base64 text needs this prefix.
 */
export const dataAddressOf = (base64File: string) => `data:application/pdf;base64,${base64File}`;
