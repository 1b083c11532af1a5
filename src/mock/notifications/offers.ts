import type { Offer, OfferListing, OfferTerms } from '@/shared/types/offers';
import { bankDay } from '../bankClock';
import { accountNumbers, customer } from '../customer';

const terms = (amount: number, given: Partial<OfferTerms> = {}): OfferTerms => ({
  amount,
  feeAmount: 18000,
  insurancePremium: 0,
  insuranceRequired: false,
  interestRate: 0.15,
  minLoanAmount: 200000,
  repaymentAmount: 3707.88,
  repaymentPeriod: 60,
  repaymentStartDate: bankDay({ months: 1 }),
  ...given,
});

type Given = Pick<Offer, 'id' | 'type' | 'token' | 'terms'> &
  Partial<Pick<Offer, 'productName' | 'card'>>;

const offer = (daysAgo: number, given: Given): Offer => ({
  accepted: 'N',
  age: 38,
  createDate: bankDay({ days: -daysAgo }),
  customerId: ` 00${customer.crmId.slice(-6)}`,
  disbursementTranId: 'ZL40218',
  email: 'lending@zavorabank.example',
  expiryDate: bankDay({ days: 30 }),
  firstName: customer.firstName,
  lastName: customer.lastName,
  operativeAccount: accountNumbers.chequing,
  repaymentDayOfMonth: 25,
  schemeCode: 'LNCSA',
  trn: customer.trn,
  ...given,
});

const loanCode = '418KD7';
const cardCode = '902MX3';

export const offers = (): OfferListing => ({
  loans: [
    // Without a product name, an offer is called by its type.
    offer(10, {
      id: 80,
      type: 'INSTALOAN',
      token: '275RB1',
      terms: terms(150000, {
        feeAmount: 12000,
        interestRate: 0.07,
        minLoanAmount: 100000,
        repaymentAmount: 3207.79,
      }),
    }),
    offer(7, {
      id: 81,
      type: 'INSTALOAN',
      productName: 'Unsecured Loan',
      token: loanCode,
      terms: terms(290000),
    }),
    offer(7, {
      id: 85,
      type: 'FASTCASH',
      productName: 'Fast Cash Loan',
      token: loanCode,
      terms: terms(290000),
    }),
    offer(7, {
      id: 86,
      type: 'PAYADVANCE',
      productName: 'Pay Advance Loan',
      token: loanCode,
      terms: terms(290000),
    }),
  ],
  creditCards: [
    offer(5, {
      id: 82,
      type: 'CCPREQUALIFIED',
      productName: 'Prequalified Credit Card',
      token: cardCode,
      terms: terms(290000),
    }),
    offer(3, {
      id: 83,
      type: 'CCPREAPPROVED',
      productName: 'Pre Approved Credit Card',
      token: cardCode,
      terms: terms(490000),
    }),
    offer(1, {
      id: 84,
      type: 'CCUPGRADE',
      productName: 'Credit Card Upgrade',
      card: 'Visa Signature',
      token: '637TQ9',
      terms: terms(490000),
    }),
  ],
});
