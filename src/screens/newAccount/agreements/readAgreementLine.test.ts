/*
 * Checks how single lines are read: the filling of placeholders, the levels, the stray marks, the
 * links and the italics of a confirmation. `toMatchObject` compares just the fields that a row
 * names, so a row can leave out what it isn't about.
 */
import { readAgreementLine } from './readAgreementLine';

/**
 * Has no `age`, so the row that asks for it shows a blank between two spaces: "a  b".
 */
const customer = { firstName: 'Jane', address: '14 Hope Road' };
/**
 * Wraps the three parts as the reader returns them, so that a row can spread them beside `text`.
 */
const link = (text: string, address: string, textAfter: string) => ({
  link: { text, address, textAfter },
});

// biome-ignore format: a table
test.each([
  ['placeholders take what touches them', 'I, <<firstName>>, of <<address>>', { text: 'I, Jane of 14 Hope Road' }],
  ['an unknown placeholder', 'a <<age>> b', { text: 'a  b' }],
  ['two carets', '^^deep', { level: 2, text: 'deep' }],
  ['four carets', '^^^^deepest', { level: 3, text: 'deepest' }],
  ['marks within a line', 'a^b@c`d~e', { level: 0, text: 'abcde' }],
  ['a link without a scheme', '@See ~our site `zav.example`.', { text: 'See ', ...link('our site', 'https://zav.example', '.') }],
  ['a link with one', '@See ~it `https://zav.example`', link('it', 'https://zav.example', '')],
  ['a link that leads nowhere', '@See ~our site ``. Now.', link('our site', '', '. Now.')],
  ['a confirmation', 'So I confirm that it is', { isItalic: true }],
  ['a confirmation with a link', '@I confirm that ~it `x`', { isItalic: false }],
])('%s', (_, line, paragraph) => expect(readAgreementLine(line, customer)).toMatchObject(paragraph));
