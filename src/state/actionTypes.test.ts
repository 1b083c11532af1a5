import { actionTypes } from './actionTypes';

type Table = { readonly [key: string]: string | Table };

function textsOf(table: Table): string[] {
  return Object.values(table).flatMap(entry =>
    typeof entry === 'string' ? entry : textsOf(entry),
  );
}

test('no two actions share a text', () => {
  const texts = textsOf(actionTypes);
  expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
});
