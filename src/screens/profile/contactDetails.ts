import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { CustomerInfo, UserProfileChanges } from '@/shared/types/profile';

/** What the customer can change, as the form shows it. */
export type ContactDetails = Pick<CustomerInfo, 'email' | 'cellPhone' | 'homePhone'>;

const shortestNumber = 7;

/** What can't be read stays as it is, for the customer to correct. */
function international(number: string): string {
  if (number.length < shortestNumber) return number;
  return parsePhoneNumberFromString(number)?.formatInternational() ?? number;
}

export const contactDetailsOf = (info: CustomerInfo): ContactDetails => ({
  email: info.email,
  cellPhone: international(info.cellPhone),
  homePhone: international(info.homePhone),
});

const required = (value: string) => (value ? undefined : 'Required');

const emailPattern = /^[\w.-]+@([\w-]+\.)+\w{2,4}$/;
const invalidNumber = 'Invalid Phone Number \nHint: +1 876 555 0123';

const validNumber = (value: string) =>
  parsePhoneNumberFromString(value, { extract: false })?.isValid() ? undefined : invalidNumber;

export const validators = {
  email: (value: string) =>
    required(value) ?? (emailPattern.test(value) ? undefined : 'Invalid Email Address'),
  phoneNumber: (value: string) => required(value) ?? validNumber(value),
  homePhoneNumber: (value: string) => (value ? validNumber(value) : undefined),
};

function partsOf(number: string) {
  const [countryCode, areaCode, ...rest] = international(number).slice(1).split(' ');
  return { countryCode, areaCode, number: rest.join('') };
}

/** All three go to the bank, changed or not, each with the id of the entry that it replaces. */
export function changesOf(details: ContactDetails, held: CustomerInfo): UserProfileChanges {
  const cell = partsOf(details.cellPhone);
  const home = details.homePhone ? partsOf(details.homePhone) : undefined;
  return {
    emailContactId: held.emailContactId,
    email: details.email,
    cellPhoneContactId: held.cellPhoneContactId,
    cellPhoneCountryCode: cell.countryCode,
    cellPhoneAreaCode: cell.areaCode,
    cellPhoneNumber: cell.number,
    homePhoneContactId: held.homePhoneContactId,
    homePhoneCountryCode: home?.countryCode,
    homePhoneAreaCode: home?.areaCode ?? null,
    homePhoneNumber: home?.number,
  };
}
