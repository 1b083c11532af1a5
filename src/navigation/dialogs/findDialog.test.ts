import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findDialog, modalCatalogue } from './findDialog';

const source = join(__dirname, '..', '..');

const asks = /(?:toggleActiveModal|PopupModal\.show|\bask)\(\s*'(\w+)'/g;

/** The dialogs that code opens by a name written there. */
const askedFor = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
  .flatMap(file => [...readFileSync(join(source, file), 'utf8').matchAll(asks)])
  .map(([, name = '']) => name);

test('every dialog that code asks for by its name exists, once', () => {
  expect(askedFor).toContain('Logout');
  expect(askedFor.filter(name => !findDialog(name))).toEqual([]);

  const names = modalCatalogue.map(({ name }) => name);
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
});
