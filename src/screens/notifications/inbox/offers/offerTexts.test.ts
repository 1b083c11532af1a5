/*
 * Checks the title, text and page of an offer for each kind of loan and credit card that is worded
 * differently. Every case starts from the same mock loan of JMD 290,000.00 and changes only the
 * fields that matter to it. The text is flattened into one string with its bold parts between
 * stars, so that wording and emphasis are compared at once.
 */
import { offers } from '@/mock/notifications/offers';
import type { FormattedOffer } from '@/shared/products/offers';
import { offerBody, offerPage, offerTitle } from './offerTexts';

function offer(changes: Partial<FormattedOffer>): FormattedOffer {
  const of290000 = offers().loans?.[1];
  // The loans are optional in the mock answer. Stopping here narrows the type and names the cause,
  // where a spread of undefined would only lead to odd texts later on.
  if (!of290000) throw new Error('The local bank has no such loan.');
  // The changes come last and win even when they are undefined: { terms: undefined } takes the
  // amount away instead of keeping that of the mock loan.
  return { ...of290000, offerType: 'loans', read: false, expiryDate: '2027-03-05', ...changes };
}

/** What stands out is put between stars. */
const written = (changes: Partial<FormattedOffer>) =>
  [offerBody(offer(changes))]
    .flat()
    .map(run => (typeof run === 'string' ? run : `*${run.bold}*`))
    .join('');

const start = 'All you need to start is your offer code and your RSA token.';
const invitation =
  "Accept your offer ONLINE by *Mar 5, 2027* and start earning rewards! It's as easy as that.";

// The first loan keeps its own type, which isn't PREPLUS, and so promises the money within
// minutes. The second has no product name and is called by its type. The last two rows differ in
// their terms alone: without an amount, the words that lead up to it must go as well.
test.each<[Partial<FormattedOffer>, string, string]>([
  [
    { productName: 'UNSECURED LOAN' },
    'Unsecured Loan Offer',
    `You have been approved for an *Unsecured Loan * of *JMD 290,000.00*. Accept your offer before *Mar 5, 2027* and get your money within minutes. ${start}`,
  ],
  [
    { type: 'PREPLUS', productName: undefined },
    'Preplus Loan Offer',
    `You have been approved for a *Preplus Loan* of *JMD 290,000.00*. Accept your offer before *Mar 5, 2027* and return the signed salary deduction form to get the money you need in your account within 24 hours. ${start}`,
  ],
  [
    { offerType: 'creditCards', type: 'CCPREQUALIFIED' },
    'Credit Card Offer',
    `ZAV has the perfect credit card for you! ${invitation}`,
  ],
  [
    { offerType: 'creditCards', type: 'CCUPGRADE', card: 'Visa Gold' },
    'Credit Card Offer',
    'You’ve just been upgraded! Access your existing limit on a *Visa Gold* Credit Card today and start earning even more rewards. Accept ONLINE now. Offer expires *Mar 5, 2027*.',
  ],
  [
    { offerType: 'creditCards', type: 'CCPREAPPROVED' },
    'Credit Card Offer',
    `You have been approved for a credit card with a limit of *JMD 290,000.00*. ${invitation}`,
  ],
  [
    { offerType: 'creditCards', type: 'CCPREAPPROVED', terms: undefined },
    'Credit Card Offer',
    `You have been approved for a credit card. ${invitation}`,
  ],
])('%j', (changes, title, body) => {
  expect(offerTitle(offer(changes))).toBe(title);
  expect(written(changes)).toBe(body);
});

test('each kind of offer is accepted on a page of its own', () => {
  const loan = offerPage(offer({ type: 'FASTCASH' }));
  const card = offerPage(offer({ offerType: 'creditCards', type: 'CCUPGRADE' }));
  expect(loan.secondaryTitle).toBe('Accept Your FASTCASH Loan Offer Today');
  expect(card.secondaryTitle).toBe('Accept Your CCUPGRADE Credit Card Offer Today');
  // The two links are compared with each other and not with fixed addresses, so an address can
  // change without breaking the test.
  expect(card.link).not.toBe(loan.link);
});
