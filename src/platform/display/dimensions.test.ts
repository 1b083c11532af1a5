import { sizeIn } from './dimensions.web';

test.each([
  ['a phone', [390, 844], [390, 844]],
  ['a small phone', [360, 640], [360, 640]],
  ['a desktop window', [1280, 900], [390, 844]],
  ['a low desktop window', [1280, 600], [390, 600]],
] as const)('%s', (_, [width, height], [appWidth, appHeight]) => {
  expect(sizeIn({ width, height })).toEqual({ width: appWidth, height: appHeight });
});
