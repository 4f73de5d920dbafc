import { scalingFor } from './scaling';

const on = (width: number, height = 680, pixelRatio = 1, isIos = false) =>
  scalingFor({ width, height, pixelRatio }, isIos);

test.each([
  ['the design width changes nothing', on(350).moderateScale(14), 14],
  ['an exact half goes up', on(350).moderateScale(1.5), 2],
  ['an offset to the left', on(320).moderateScale(-15), -14],
  ['a factor holds growth back', on(800).moderateScale(40, 0.2), 50],
  ['heights follow the window height', on(350, 800).verticalScale(100), 118],
  ['text on Android', on(360, 680, 3).normalize(14), 14],
  ['text on an iPhone', on(360, 680, 3, true).normalize(14), 16],
])('%s', (_, scaled, expected) => {
  expect(scaled).toBe(expected);
});
