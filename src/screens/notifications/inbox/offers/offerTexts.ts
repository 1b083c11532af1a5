/*
 * Words an offer: its title, the text on its card and the heading and link of its page. The text
 * is built as a list of runs, plain strings and bold parts, which the small helpers below return
 * ready to be spliced in. Loans and credit cards part ways early, because loans are worded by
 * product and payout, and cards by the type of offer.
 */
import { dateTimeFormats, formatDay } from '@/shared/dates/dates';
import type { WebLink } from '@/shared/links/webLinks';
import { formatMoney } from '@/shared/money/money';
import { type FormattedOffer, offerTypes } from '@/shared/products/offers';
import type { RichText, TextRun } from '@/shared/texts/RichText';
import { getIndefiniteArticle, toTitleWords } from '@/shared/texts/strings';

export function offerTitle({ offerType, productName, type }: FormattedOffer): string {
  // A loan without a product name is called by its type: PREPLUS gives "Preplus Loan Offer". All
  // credit cards share one title.
  const product =
    offerType === 'loans'
      ? toTitleWords(productName || `${type} Loan`)
      : offerTypes.creditCards.title;
  return `${product} Offer`;
}

export const offerBody = (offer: FormattedOffer): RichText =>
  offer.offerType === 'loans' ? loanBody(offer) : creditCardBody(offer);

/** The bank's page on which the offer is accepted. */
export function offerPage({ offerType, type }: FormattedOffer): WebLink {
  const { title, url } = offerTypes[offerType];
  return {
    primaryTitle: `${title} Offer`,
    secondaryTitle: `Accept Your ${type} ${title} Offer Today`,
    link: url,
  };
}

function loanBody(offer: FormattedOffer): RichText {
  const { productName, type } = offer;
  // Chosen once, so that the article agrees with the word that follows it: "an Unsecured Loan",
  // but "a Preplus Loan". Where the type stands in for the name, "Loan" is added after it.
  const product = productName || type;
  const payout =
    type === 'PREPLUS'
      ? 'return the signed salary deduction form to get the money you need in your account within 24 hours'
      : 'get your money within minutes';
  return [
    `You have been approved for ${getIndefiniteArticle(product)} `,
    { bold: `${toTitleWords(product)} ${productName ? '' : 'Loan'}` },
    ...amountAfter(' of ', offer),
    '. Accept your offer before ',
    lastDay(offer),
    ` and ${payout}. All you need to start is your offer code and your RSA token.`,
  ];
}

function creditCardBody(offer: FormattedOffer): RichText {
  // Shared by two of the cases below. It is spread into them, since the text is a flat list of
  // runs and not a list of lists.
  const invitation = [
    'Accept your offer ONLINE by ',
    lastDay(offer),
    " and start earning rewards! It's as easy as that.",
  ];
  switch (offer.type) {
    case 'CCPREQUALIFIED':
      return ['ZAV has the perfect credit card for you! ', ...invitation];
    case 'CCUPGRADE':
      return [
        'You’ve just been upgraded! Access your existing limit on a ',
        { bold: offer.card ?? '' },
        ' Credit Card today and start earning even more rewards. Accept ONLINE now. Offer expires ',
        lastDay(offer),
        '.',
      ];
    // Takes CCPREAPPROVED and every type without a case of its own. With an amount it reads "a
    // credit card with a limit of JMD 290,000.00."; without one, "a credit card.".
    default:
      return [
        'You have been approved for a credit card',
        ...amountAfter(' with a limit of ', offer),
        '. ',
        ...invitation,
      ];
  }
}

/** An amount that the bank left out isn't spoken of: it is not "JMD 0.00". */
const amountAfter = (words: string, { terms }: FormattedOffer): TextRun[] =>
  terms?.amount ? [words, { bold: `JMD ${formatMoney(terms.amount)}` }] : [];

/**
 * Turns 2027-03-05 into "Mar 5, 2027". If formatDay gives nothing back, the date is shown as the
 * bank wrote it, so the sentence doesn't lose its deadline.
 */
const lastDay = ({ expiryDate }: FormattedOffer): TextRun => ({
  bold: formatDay(expiryDate, dateTimeFormats.date.medium) ?? expiryDate,
});
