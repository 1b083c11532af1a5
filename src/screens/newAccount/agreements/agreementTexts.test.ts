/*
 * Guards the hand-written agreement texts against marks that the line reader would misread, and
 * keeps the consent wording in step with the titles on the cards. Each paragraph is a test of its
 * own, named by its document's code and its text.
 */
import { agreementCatalogue } from './agreementCatalogue';
import { agreementTexts } from './agreementTexts';

const paragraphs = agreementTexts.flatMap(({ code, sections }) =>
  sections.flatMap(({ content }) => content.map(text => [code, text] as const)),
);

test.each(paragraphs)('%s: %s', (_, text) => {
  // Whatever touches a placeholder goes with it.
  for (const word of text.split(' ').filter(it => it.includes('<<'))) {
    // The reader replaces the whole word, so "<<lastName>>," would lose its comma. The four names
    // are the details that a text may ask for.
    expect(word).toMatch(/^<<(firstName|lastName|address|trn)>>$/);
  }
  // A link line needs one tilde, a label, a space and a pair of backticks, which may enclose
  // nothing. Any other line may have one or two carets at its start and no marks further on, as
  // the reader would drop them.
  if (text.startsWith('@')) expect(text).toMatch(/^@[^~`]+~[^~`]+ `[^~`]*`[^~`]*$/);
  else expect(text).toMatch(/^\^{0,2}[^^~`@]+$/);
});

test('the consent names the agreements that the page shows', () => {
  const { checkBoxText, generalAgreements } = agreementCatalogue;
  // Taken by position: the first and the third. The credit bureau consent is passed over, as it
  // has a sentence of its own.
  const [financialServices, , fatca] = generalAgreements;
  for (const { title } of [financialServices, fatca]) {
    expect(checkBoxText.efinancialAndFatcaText.toLowerCase()).toContain(title.toLowerCase());
  }
});
