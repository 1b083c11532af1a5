/*
 * Checks the way of the contact details from the bank's record to the form and back, and the rules
 * that the fields are held to in between.
 */
import { changesOf, contactDetailsOf, validators } from './contactDetails';

const held = {
  email: 'jane@example.com',
  cellPhone: '+18765550123',
  homePhone: '',
  trn: '',
  dob: '',
  gender: '',
  address: '',
  emailContactId: 'e',
  cellPhoneContactId: 'c',
  homePhoneContactId: 'h',
};

// A lone '+' is too short to be parsed at all, and 876-555-0123 names no country, so both stay as
// they are.
test.each([
  ['+18765550123', '+1 876 555 0123'],
  ['', ''],
  ['+', '+'],
  ['876-555-0123', '876-555-0123'],
])('the stored number "%s" is shown as "%s"', (homePhone, shown) =>
  expect(contactDetailsOf({ ...held, homePhone }).homePhone).toBe(shown),
);

// Only the text before the line break is compared, which leaves the hint out. The address ending
// in .travel fails because the pattern takes two to four characters after the last dot.
test.each([
  ['email', '', 'Required'],
  ['email', 'jane.b-1@mail.example.info', undefined],
  ['email', 'jane@example.travel', 'Invalid Email Address'],
  ['email', 'jane@example', 'Invalid Email Address'],
  ['phoneNumber', '', 'Required'],
  ['phoneNumber', '+', 'Invalid Phone Number'],
  ['phoneNumber', '+1 876 555 012', 'Invalid Phone Number'],
  ['phoneNumber', '+1 876 555 0123', undefined],
  ['homePhoneNumber', '', undefined],
  ['homePhoneNumber', '876-555-0123', 'Invalid Phone Number'],
] as const)('the rule %s says of "%s": %s', (rule, value, message) =>
  expect(validators[rule](value)?.split(' \n')[0]).toBe(message),
);

// Formatting turns the number into +44 20 7946 0958, without the extra 0. Cut at the spaces, that
// gives 44, 20, and 7946 joined with 0958.
test('a number from abroad is parted as its country does, however it was typed', () => {
  const details = { ...contactDetailsOf(held), homePhone: '+44 020 7946 0958' };
  expect(changesOf(details, held)).toMatchObject({
    cellPhoneNumber: '5550123',
    homePhoneCountryCode: '44',
    homePhoneAreaCode: '20',
    homePhoneNumber: '79460958',
  });
});
