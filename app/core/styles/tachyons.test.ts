import { palette } from './palette';
import { getLineHeightForFont, s, sizes } from './tachyons';

test.each([
  ['f6', { fontSize: 14 }],
  ['lh_f6', { lineHeight: 22 }],
  ['pa3', { padding: 16 }],
  ['br3', { borderRadius: 8 }],
  ['w_91', { width: '91%' }],
  // The app's own class, not a radius of 0.
  ['br0', { borderRightWidth: 0 }],
  ['bg_black_50', { backgroundColor: `${palette.black}80` }],
  ['b__gray80', { borderColor: palette.gray80 }],
] as const)('%s', (name, style) => {
  expect(s[name]).toEqual(style);
  expect(s[name]).toBe(s[name]);
});

it('gives the numbers behind the classes', () => {
  expect([sizes.f5, sizes.h3, getLineHeightForFont('f6')]).toEqual([16, 64, 22]);
});

const luminance = (hex: string) =>
  [1, 3, 5]
    .map(start => parseInt(hex.slice(start, start + 2), 16) / 255)
    .map(part => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
    .reduce((sum, part, index) => sum + part * [0.2126, 0.7152, 0.0722][index], 0);

const contrast = (one: string, other: string) => {
  const ratio = (luminance(one) + 0.05) / (luminance(other) + 0.05);
  return Math.max(ratio, 1 / ratio);
};

test.each([
  ['secondary', 'white'],
  ['accessory5', 'white'],
  ['accessory6', 'white'],
  ['accessoryFire', 'white'],
  ['mossGem', 'white'],
  ['gray60', 'white'],
  ['midGray', 'white'],
  ['white', 'supportPress'],
  ['black', 'primary'],
  ['black', 'deprecated_secondary'],
  ['black', 'accessory3'],
] as const)('%s can be read on %s', (text, ground) => {
  expect(contrast(palette[text], palette[ground])).toBeGreaterThan(4.5);
});
