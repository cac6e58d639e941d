import { getSizeClasses } from './sizeClasses';

const nameOf = (width: number, height: number, density: number, isIOS: boolean) =>
  Object.entries(getSizeClasses({ width, height, density, isIOS }))
    .filter(([, holds]) => holds)
    .map(([name]) => name.replace(/^is/, ''))
    .join(' ');

test.each([
  [375, 812, 'SlimPhone MediumLargePhone MediumLargeIphone'],
  [390, 844, 'SlimPhone LargePhone'],
  [414, 896, 'SlimPhone LargePhone'],
  [414, 736, 'MediumPhone MediumIphone'],
  [320, 568, 'SmallPhone SmallIphone'],
  [320, 480, 'VerySmallPhone VerySmallIphone'],
  [768, 1024, ''],
])('an iPhone of %i × %i', (width, height, classes) => {
  expect(nameOf(width, height, 3, true)).toBe(classes);
});

test.each([
  [360, 800, 3, 'SlimPhone LargePhone'],
  [360, 640, 2, 'MediumPhone'],
  [360, 800, 1.5, 'SlimPhone SmallPhone'],
  [360, 640, 1, 'VerySmallPhone'],
])('an Android phone of %i × %i at density %d', (width, height, density, classes) => {
  expect(nameOf(width, height, density, false)).toBe(classes);
});
