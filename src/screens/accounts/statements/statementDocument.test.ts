/*
 * Fixes the wording made from a statement, for both of its shapes. An account's numeric date and a
 * card's text date have to give the same day, and the sample card's type, Visa, has to turn up in
 * the file name and the mail text.
 */
import { card, savings } from '@tests/samples';
import { fileNameOf, mailTextOf, nameDay, titleOf } from './statementDocument';

test.each([
  [
    'an account',
    savings,
    { id: 1, date: 20220131 },
    'bankAccount_Statement_January_31_2022',
    'Jan 31, 2022 Bank Account Statement',
    'Attached is the Jan 31, 2022 statement for your Bank Account',
  ],
  [
    'a card',
    card,
    { statementDate: '2022-01-31' },
    'Visa_Statement_January_31_2022',
    'Jan 31, 2022 Credit Card Statement',
    'Attached is the Jan 31, 2022 statement for your Visacard',
  ],
])("%s's statement is named by its date", (_, of, statement, fileName, title, mailText) => {
  expect(nameDay(statement)).toBe('Jan 31, 2022');
  expect(fileNameOf(of, statement)).toBe(fileName);
  expect(titleOf(of, statement)).toBe(title);
  expect(mailTextOf(of, statement)).toBe(mailText);
});
