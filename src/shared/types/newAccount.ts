/** The products that a customer may open, and the forms that each of them asks for. */
export type NewAccountFlowData = {
  readonly lists?: readonly FlowDataList[];
  readonly products: readonly NewAccountProduct[];
};

export type FlowDataList = {
  readonly key: string;
  readonly values: readonly { readonly code: string; readonly description: string }[];
};

export type NewAccountProduct = {
  readonly code: string;
  readonly name: string;
  readonly note?: string;
  /** "savings" or "transacting"; a product of any other category is not shown. */
  readonly category: string;
  readonly tooltip: string;
  readonly description?: string;
  /** In the account's own currency. */
  readonly minimumOpeningBalance: number;
  readonly maxDaysToFundAccount: number;
  readonly currency?: readonly string[];
  readonly benefits: readonly string[];
  /** The first feeds the account-details step, the second the more-about-you step. */
  readonly sections: readonly ProductFormSection[];
};

export type ProductFormSection = {
  readonly order: number;
  readonly label: string;
  readonly fields: readonly ProductFormField[];
};

export type ProductFormField = {
  readonly id: string;
  readonly key: string;
  /** The form key under which the entered value is kept. */
  readonly name: string;
  readonly heading: string | null;
  readonly label: string;
  readonly helperText: {
    readonly errorText: string;
    readonly helperTextDefault: string | null;
  };
  readonly required: boolean;
  /** "sol" marks the branch field. */
  readonly optionKey: string | null;
  readonly options: readonly FieldOption[];
  /** "custom-autocomplete" is a select list, "numberfield" an amount. */
  readonly inputType: string;
  readonly additionalInformation: string | null;
  readonly placeholder: string | null;
  readonly valueType: string;
  readonly isDisabled: boolean;
  readonly isVisible: boolean;
};

/** A choice of a select list; forms show, keep and send its description. */
export type FieldOption = {
  readonly code: string;
  readonly description: string;
  readonly type: string;
};
export type NewAccountApplication = {
  readonly accountType: string | null;
  readonly branch: string | null;
  readonly purposeOfAccount: string | null;
  readonly sourceOfFunds: string | null;
  readonly sourceOfIncome: string | null;
  readonly countryOfBirth: string | null;
  readonly estimatedMonthlyDeposit: number | null;
  readonly addAccountToDebitCard: boolean | null;
  readonly currency: string | null;
  readonly taxResidentOfJamaica: boolean | null;
  readonly taxResidentOfForeignCountry: boolean | null;
  readonly specifiedUSPerson: boolean | null;
  readonly agreedToTermsAndConditions: boolean | null;
  readonly acceptedCreditBureauConsent: boolean | null;
};

export type NewAccountSubmission = {
  readonly submitted: boolean;
  readonly complete: boolean;
  readonly requestID: string;
  readonly accountNumber: string;
  readonly cardNumber?: string;
  readonly message?: string;
};
