/*
 * Runs each validator on sample entries and compares the exact message, or undefined where the
 * entry is good.
 */
import { SignUpValidations } from './signUpValidations';

const special = 'Value must not contain any special characters';

// The entry '12a' shows the order of the checks: the card number complains about the letter first,
// the PIN about the length. '0123' and '0000' prove that leading zeros count as digits.
test.each<[keyof typeof SignUpValidations, string, string | undefined]>([
  ['cardNumber', '', 'Required'],
  ['cardNumber', '12a', 'Card Number must be digits.'],
  ['cardNumber', '123', 'Card Number must be 4 digits'],
  ['cardNumber', '0123', undefined],
  ['tin', 'AB-12', special],
  ['tin', 'A12', 'Value must not be less than 4 characters'],
  ['tin', 'AB 1', undefined],
  ['trn', '12-', special],
  ['trn', '12345678', 'Value must be 9 digits'],
  ['trn', '123456789', undefined],
  ['pin', '', 'Pin is required'],
  ['pin', '12a', 'PIN must be 4 digits'],
  ['pin', '12a4', 'PIN must be digits.'],
  ['pin', '0000', undefined],
  ['serialNumber', '12a', 'Serial Number must be 9 digits'],
  ['serialNumber', '12345678a', 'Serial Number must be digits.'],
  ['serialNumber', '209339324', undefined],
])('%s %j: %s', (field, entry, message) => expect(SignUpValidations[field](entry)).toBe(message));
