/*
 * Each function returns the first fault it finds as a message, or undefined for a good entry.
 * Entries stay strings throughout, so leading zeros survive and count towards the length.
 */
import type { Validation } from '@/components/forms/FieldDescriptor';

/** What is wrong with each of the numbers that a customer copies from a card, a paper or a token. */
export const SignUpValidations = {
  cardNumber(value) {
    if (!value) return 'Required';
    if (/\D/.test(value)) return 'Card Number must be digits.';
    return value.length === 4 ? undefined : 'Card Number must be 4 digits';
  },
  tin(value) {
    if (!value) return 'Required';
    // Blanks are allowed and count towards the length: 'AB 1' passes with four characters, 'AB-12'
    // fails on the hyphen.
    if (/[^A-Za-z\d\s]/.test(value)) return 'Value must not contain any special characters';
    return value.length < 4 ? 'Value must not be less than 4 characters' : undefined;
  },
  trn(value) {
    if (!value) return 'Required';
    if (/\D/.test(value)) return 'Value must not contain any special characters';
    return value.length < 9 ? 'Value must be 9 digits' : undefined;
  },
  pin(value) {
    if (!value) return 'Pin is required';
    // The length is checked before the digits, so '12a' is told about its length and '12a4' about
    // its letter.
    if (value.length !== 4) return 'PIN must be 4 digits';
    return /\D/.test(value) ? 'PIN must be digits.' : undefined;
  },
  serialNumber(value) {
    if (!value) return 'Serial Number is required';
    if (value.length !== 9) return 'Serial Number must be 9 digits';
    return /\D/.test(value) ? 'Serial Number must be digits.' : undefined;
  },
} satisfies Record<string, Validation>;
