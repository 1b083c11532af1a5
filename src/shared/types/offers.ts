export type OfferType = 'loans' | 'creditCards';

/** A kind without offers may be missing. */
export type OfferListing = Readonly<Partial<Record<OfferType, readonly Offer[]>>>;

export type Offer = {
  readonly id: number;
  readonly type: string;
  readonly productName?: string;
  /** The card that an upgrade leads to. */
  readonly card?: string;
  /** The code that the customer copies. */
  readonly token: string;
  /** yyyy-MM-dd, as is the expiry date. */
  readonly createDate: string;
  readonly expiryDate: string;
  readonly accepted: string;
  readonly age: number;
  readonly customerId: string;
  readonly disbursementTranId: string;
  readonly email: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly operativeAccount: string;
  readonly repaymentDayOfMonth: number;
  readonly schemeCode: string;
  readonly trn: string;
  readonly terms?: OfferTerms;
};

export type OfferTerms = {
  readonly amount: number;
  readonly feeAmount: number;
  readonly insurancePremium: number;
  readonly insuranceRequired: boolean;
  /** A fraction, as 0.07. */
  readonly interestRate: number;
  readonly minLoanAmount: number;
  readonly repaymentAmount: number;
  /** Months. */
  readonly repaymentPeriod: number;
  readonly repaymentStartDate: string;
};
