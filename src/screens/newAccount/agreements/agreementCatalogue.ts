/*
 * Lists the agreements a customer can be shown, with their titles and analytics names, and joins
 * each to its text. `entry` looks the text up by code while the module loads, so a code without a
 * text stops the app at import rather than when a card is pressed. `agreementsOf` then picks the
 * ones that go with a product, and the wording for the consent boxes is kept beside them.
 */
import { type AgreementDocument, agreementTexts } from './agreementTexts';

/**
 * `code` has two uses for a product's agreement: it finds the text and it is compared with the
 * product's code, so all three must be spelled alike.
 */
export type AgreementEntry = {
  readonly code: string;
  readonly title: string;
  /** What analytics calls it. */
  readonly suffix: string;
  readonly body: AgreementDocument;
};

function entry(code: string, title: string, suffix: string): AgreementEntry {
  // The first match wins, so a code used twice in the texts would hide the later document. The
  // order of the texts doesn't matter otherwise.
  const body = agreementTexts.find(document => document.code === code);
  if (!body) throw new Error(`The agreement "${code}" has no text.`);
  return { code, title, suffix, body };
}

/**
 * `as const` keeps the lists as tuples of known length. The order of the general agreements is
 * that of the cards, and a test picks the first and the third by position to compare their titles
 * with the consent text, so moving one means changing that test.
 */
export const agreementCatalogue = {
  checkBoxText: {
    efinancialAndFatcaText:
      'That I have read, understood, accept and agree to Terms of the ZAV e-Financial Services Agreement and FATCA Agreement.',
    informationSharingConsentText:
      'That I hereby consent to the sharing of my information within the ZAV Financial Group among Zavora Bank Jamaica Limited and  its affiliates.',
    electronicSignatureText:
      'The details including my name, Taxpayer Registration Number and IP Address appearing below represent my electronic signature for the purposes of confirming my agreement and consent as set out above.',
    creditBureauText: 'I have carefully read and agreed to the credit bureau consent.',
  },
  generalAgreements: [
    entry('efinancialServicesAgreement', 'ZAV E-Financial Services Agreement', 'EFinService'),
    entry('creditBureauConsentAgreement', 'Credit Bureau Consent Form', 'CreditBureau'),
    entry('fatcaAgreement', 'FATCA Agreement', 'Fatca'),
  ],
  /** By the code of their product. */
  productSpecificAgreements: [
    entry('meadow-plan', 'Meadow Plan Agreement', 'MeadowPlan'),
    entry('summit-plan', 'Summit Plan Agreement', 'SummitPlan'),
    entry('pacer-standard', 'Pacer - Standard Agreement', 'PacerStd'),
  ],
} as const;

/**
 * For "meadow-plan" this gives the three general agreements and then the Meadow Plan one, four in
 * all. An undefined or unlisted code matches no product entry and gives the three general ones.
 */
export const agreementsOf = (productCode: string | undefined): readonly AgreementEntry[] => [
  ...agreementCatalogue.generalAgreements,
  ...agreementCatalogue.productSpecificAgreements.filter(({ code }) => code === productCode),
];
