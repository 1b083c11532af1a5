import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ImageComponent } from './ImageComponent';
import { images } from './images';

type Group = { readonly [name: string]: ImageComponent | Group | undefined };

function allOf(group: Group, path = ''): [string, ImageComponent][] {
  return Object.entries(group).flatMap(([name, entry]) => {
    if (!entry) return [];
    return typeof entry === 'function'
      ? [[path + name, entry] satisfies [string, ImageComponent]]
      : allOf(entry, `${path}${name}.`);
  });
}

const drawn = () => JSON.stringify(screen.toJSON());

test.each(allOf(images))('%s draws something', (_, Image) => {
  render(<Image />);
  expect(drawn()).toMatch(/RNSVG(Path|Rect|Circle)/);
});

test.each([
  [images.addBlue, images.circlePlusBlue],
  [images.maximizeLight, images.plusIconAndroidWhite],
  [images.billPayment, images.billPaymentDark, images.menuIcons.billPaymentDark],
  [images.mobileTopUpDark, images.mobileTopUpDarkLarge, images.menuIcons.mobileTopUpDark],
  [
    images.openNewBankAccountIconDark,
    images.menuIcons.openNewAccount,
    images.signUp.newBankAccountLightBlue,
  ],
  [images.defaultEmptyStateIcon, images.notificationsError],
  [images.noticeIcon, images.warning],
  [images.downArrowDark, images.dropdownArrowDark],
  [images.rightArrowAndroidBlack, images.rightArrowBlueAndroid],
  [images.checked, images.tickLight],
  [images.settings, images.menuIcons.settingsDark],
  [images.calendarIcon, images.menuIcons.calendarDark],
  [images.autoLoanIcon, images.menuIcons.carLoanCalculatorDark],
  [images.mortgageIcon, images.menuIcons.mortgageCalculatorDark],
  [images.feedback, images.menuIcons.otherChannelFeeback],
  [images.tavix, images.menuIcons.tavix],
  [images.transferDark, images.menuIcons.transferDark],
])('names of one picture stay together (%#)', (...names) => {
  expect(new Set(names).size).toBe(1);
});

test.each([
  ['its own size', {}, { width: 85, height: 40 }],
  ['the given box', { width: 50, height: 30 }, { width: 50, height: 30 }],
  ['a height that follows the width', { width: 170 }, { width: 170, height: 80 }],
  ['a width that follows the height', { style: { height: 20 } }, { width: 42.5, height: 20 }],
])('a picture takes %s', (_, props, size) => {
  render(<images.zavLogo {...props} accessibilityLabel="ZAV" />);
  expect(StyleSheet.flatten(screen.getByLabelText('ZAV').props.style)).toMatchObject(size);
});

test('only a picture with a label is there for a screen reader', () => {
  render(
    <>
      <images.zavLogo accessibilityLabel="ZAV" />
      <images.zavLogo />
    </>,
  );
  expect(screen.getAllByRole('img')).toHaveLength(1);
});

test('two drawings of one picture share no gradient, which a browser would mix up', () => {
  render(
    <>
      <images.visaDebitCard accessibilityLabel="one" />
      <images.visaDebitCard accessibilityLabel="two" />
    </>,
  );
  const names = drawn().match(/"name":"[^"]+"/g) ?? [];
  expect(names.length).toBeGreaterThan(1);
  expect(new Set(names).size).toBe(names.length);
});
