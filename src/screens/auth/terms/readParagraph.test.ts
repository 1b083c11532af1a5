import { readParagraph } from './readParagraph';

const plain = { level: 0, isItalic: false };

test.each([
  ['plain text', 'You agree.', { ...plain, text: 'You agree.' }],
  ['one caret', '^keep them secret', { ...plain, level: 1, text: 'keep them secret' }],
  ['three carets and nothing else', '^^^', { ...plain, level: 3, text: '' }],
  ['more carets than there are levels', '^^^^deep', { ...plain, text: 'deep' }],
  ['a confirmation', 'So I confirm that I agree', { ...plain, isItalic: true }],
  [
    'a link with text around it',
    '@Read ~our site~`https://zav.example/?a=~b`, please.',
    {
      ...plain,
      text: 'Read ',
      link: { text: 'our site', address: 'https://zav.example/?a=~b', textAfter: ', please.' },
    },
  ],
  ['a link without its address', '@Read ~our site~ now', { ...plain, text: 'Read our site now' }],
])('%s', (_, line, paragraph) => expect(readParagraph(line)).toMatchObject(paragraph));
