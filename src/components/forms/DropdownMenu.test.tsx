/*
 * Checks the option search and the list's placement as plain functions, then the whole menu by
 * pressing it inside an `OverlayHost`, which the open list is rendered into.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../overlays/OverlayHost';
import { DropdownMenu } from './DropdownMenu';
import { findOptions } from './dropdownSearch';
import { listTop } from './listPlace';

/**
 * One bank is disabled and one has no code, which the cases below rely on.
 */
const banks = [
  { name: 'First Island', code: '01' },
  { name: 'Harbour', code: '02', isDisabled: true },
  { name: 'Sunrise' },
];

test.each([
  ['a part of a name, in any case', ' ISLAND ', ['name'], ['First Island']],
  ['any of the members', '02', ['name', 'code'], ['Harbour']],
  ['a member that some lack', '0', ['code'], ['First Island', 'Harbour']],
  ['nothing fits', 'zzz', ['name'], []],
] as const)('a search finds %s', (_, text, members, names) =>
  expect(
    findOptions<{ name: string; code?: string }>(banks, text, members).map(bank => bank.name),
  ).toEqual(names),
);

// The numbers follow from a gap of 5. A field at 290 ends at 330, so the list starts at 335 and
// ends at 635, just within 640 less the gap. One point lower it no longer fits; ending with the
// field would put it at 31, so it is held at 47 + 5 = 52.
test.each([
  ['under its field', 100, 180, 145],
  ['under its field where it just fits', 290, 300, 335],
  ['ending with its field, near the end of the window', 400, 300, 140],
  ['below the status bar, which would cover its search field', 291, 300, 52],
  ['ending with the window, where a keyboard has come over its field', 620, 300, 335],
])('the list opens %s', (_, fieldTop, listHeight, top) => {
  const field = { left: 0, top: fieldTop, width: 300, height: 40 };
  expect(listTop(field, listHeight, { top: 47, bottom: 640 })).toBe(top);
});

test('an option is chosen by a press, a disabled one is not', () => {
  const onSelect = jest.fn();
  render(
    <OverlayHost>
      <DropdownMenu
        options={banks}
        handleRenderRowOptionText={({ name }) => name}
        onSelect={onSelect}
        mainAreaDisplayText="Select Bank"
      />
    </OverlayHost>,
  );
  fireEvent.press(screen.getByText('Select Bank'));
  fireEvent.press(screen.getByText('Harbour'));
  expect(onSelect).not.toHaveBeenCalled();

  // The refused press left the list open, so the next option can be pressed without opening it
  // again. The name is gone afterwards because the field shows `mainAreaDisplayText`, not the
  // choice.
  fireEvent.press(screen.getByText('Sunrise'));
  expect(onSelect).toHaveBeenCalledWith(banks[2]);
  expect(screen.queryByText('Sunrise')).toBeNull();
});

test('the owner can do something else than open the list', () => {
  const askForBank = jest.fn();
  render(
    <OverlayHost>
      <DropdownMenu
        options={['Half Way Tree']}
        handleRenderRowOptionText={branch => branch}
        onSelect={jest.fn()}
        mainAreaDisplayText="Select Branch"
        dropdownOverride={() => askForBank}
      />
    </OverlayHost>,
  );
  // The function that `dropdownOverride` returns is run by the press itself, and no option is
  // rendered.
  fireEvent.press(screen.getByText('Select Branch'));
  expect(askForBank).toHaveBeenCalled();
  expect(screen.queryByText('Half Way Tree')).toBeNull();
});
