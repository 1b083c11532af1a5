import { createAppStore } from '@/state/store';
import { shownEntries } from './menus';
import { searchMenu, searchSubMenu } from './searchMenu';

test.each([
  ['fx', { 'Money Services': ['Currency Calculator'] }],
  ['TOPUP', { 'Top-Up': ['Send Top-Up', 'Add Recipient', 'Edit/Delete Recipients'] }],
  ['top-up', { 'Top-Up': ['Send Top-Up'] }],
  ['face id ', { Settings: [] }],
  ['payee', { 'Pay Bill': ['Add Payee', 'Edit/Delete'] }],
  ['tavix', {}],
  ['nothing like it', {}],
])('"%s" finds', (query, expected) => {
  const entries = shownEntries('Main', createAppStore().getState());
  const found = searchMenu(entries, query).map(({ text, subMenuItems = [] }) => [
    text,
    searchSubMenu(subMenuItems, query).map(item => item.text),
  ]);
  expect(Object.fromEntries(found)).toEqual(expected);
});
