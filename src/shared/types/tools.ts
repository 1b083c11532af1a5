/** A machine or branch as the bank lists it. */
export type AtmRecord = {
  readonly branchName: string;
  readonly branchStreetName: string;
  /** Its kinds, joined by "|". */
  readonly branchType: string;
  readonly latitude: string | number;
  readonly longitude: string | number;
};

/** A machine or branch as the map shows it. */
export type AtmLocation = Omit<AtmRecord, 'latitude' | 'longitude'> & {
  readonly types: readonly string[];
  readonly coords: { readonly latitude: number; readonly longitude: number };
};

export type FxRate = {
  readonly baseCurrency: string;
  readonly counterCurrency: string;
  /** yyyy-MM-dd */
  readonly date: string;
  /** Units of the counter currency for one of the base currency. */
  readonly units: number;
  /** "CNS" sells, "CAB" buys cash, "CNB" buys cheques. */
  readonly rateCode: string;
};

export type FaqCategory = {
  readonly categoryTitle: string;
  readonly faqs: readonly { readonly question: string; readonly answer: readonly string[] }[];
};

export type SurveyStatus = { readonly surveyCompleted: boolean };

export type SurveyAnswers = { readonly score: number; readonly reason?: string };
