import { agreementTexts } from './agreementTexts';

const paragraphs = agreementTexts.flatMap(({ code, sections }) =>
  sections.flatMap(({ content }) => content.map(text => [code, text] as const)),
);

test.each(paragraphs)('%s: %s', (_, text) => {
  // Whatever touches a placeholder goes with it.
  for (const word of text.split(' ').filter(it => it.includes('<<'))) {
    expect(word).toMatch(/^<<(firstName|lastName|address|trn)>>$/);
  }
  if (text.startsWith('@')) expect(text).toMatch(/^@[^~`]+~[^~`]+ `[^~`]*`[^~`]*$/);
  else expect(text).toMatch(/^\^{0,2}[^^~`@]+$/);
});
