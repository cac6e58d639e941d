import { SETTINGS } from '../shop/settings';
import type { Store } from '../shop/stores';

const brightnessOf = (colour: string) => {
  const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue;
};

export const DARK = '#15181f';

/** The colours of a store's or a category's pictures, and the ink that can be read on their wall. */
export const coloursOf = (store: Pick<Store, 'setting'>) => {
  const { wall, glow } = SETTINGS[store.setting];
  return { wall, glow, ink: brightnessOf(wall) > 140 ? DARK : '#ffffff' };
};
