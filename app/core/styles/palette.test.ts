import { palette, type PaletteColour } from './palette';

/** How bright the eye takes a colour to be, from 0 to 1. */
const getLuminance = (name: PaletteColour) => {
  const [red, green, blue] = [1, 3, 5].map(start => {
    const channel = parseInt(palette[name].slice(start, start + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const getContrast = (one: PaletteColour, other: PaletteColour) => {
  const [light, dark] = [getLuminance(one), getLuminance(other)].toSorted((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
};

const TEXTS_BY_FILL: Partial<Record<PaletteColour, PaletteColour[]>> = {
  white: [
    'black',
    'offBlack',
    'secondary',
    'accessory5',
    'accessory6',
    'accessoryFire',
    'copyGray',
    'darkGray',
    'midGray',
    'gray30',
    'gray40',
    'gray60',
  ],
  gray96: ['black', 'secondary', 'gray40', 'darkGray'],
  primary: ['black'],
  deprecated_secondary: ['black'],
  accessory3: ['black'],
  gray80: ['gray40'],
  black: ['white'],
  secondary: ['white'],
  accessory5: ['white'],
  supportPress: ['white'],
};

test.each(Object.entries(TEXTS_BY_FILL))('texts on %s can be read', (fill, texts) => {
  const faint = texts.filter(text => getContrast(text, fill as PaletteColour) < 4.5);
  expect(faint).toEqual([]);
});
