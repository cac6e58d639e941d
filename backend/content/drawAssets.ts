/*
 * Draws the banners with words and the small icons that stand for blocks. Both pass their parts to
 * sheet in painting order, so words come after the picture or rectangle beneath them. Banners are
 * looked up by the name that editorFor's lettered puts in an address, and an unknown name gives
 * undefined instead of a drawing.
 */
import { DARK } from '../ads/colours';
import { picture, sheet, words } from '../ads/drawCreative';
import { findCollection } from '../shop/collections';
import { drawScene } from '../shop/pictures/scene';
import { inLanguage, type Wording } from '../shop/wording';

interface Lettering {
  collection: string;
  height: number;
  ink: string;
  lines: Wording;
}

/**
 * The picture is half as high as it is wide, 358, which is more than the banners' 308 and 250. Its
 * offset is therefore negative: (308 - 358) * 0.68 = -34.
 */
const WIDTH = 716;

/**
 * The countdown block asks for 'offers' and 'over' by name, so renaming a key here breaks it. A
 * line break in the wording starts a new row, 48 lower: 92, then 140.
 */
const BANNERS = new Map<string, Lettering>([
  [
    'offers',
    {
      collection: 'summer-edit',
      height: 308,
      ink: DARK,
      lines: [
        'Summer offers\nend in',
        'Fin des offres\nd’été dans',
        'Le offerte estive\nfiniscono tra',
        'Las ofertas\nterminan en',
      ],
    },
  ],
  [
    'over',
    {
      collection: 'cosy-home',
      height: 308,
      ink: '#fff',
      lines: [
        'Next up:\nyour home',
        'À suivre\u00a0:\nla maison',
        'E adesso:\nla casa',
        'Y ahora:\ntu hogar',
      ],
    },
  ],
  [
    'home',
    {
      collection: 'cosy-home',
      height: 250,
      ink: '#fff',
      lines: [
        'Back from\nthe beach?',
        'De retour\nde la plage\u00a0?',
        'Di ritorno\ndal mare?',
        '¿De vuelta\nde la playa?',
      ],
    },
  ],
]);

/** Words on the free half of a collection's picture. */
export const drawLettered = (name: string, locale: string) => {
  const banner = BANNERS.get(name);
  if (!banner) return undefined;
  const { collection, height, ink, lines } = banner;
  const art = drawScene(findCollection(collection)!, 'banner');
  return sheet(WIDTH, height, ink, [
    picture(art, (height - WIDTH / 2) * 0.68, WIDTH, WIDTH / 2),
    ...inLanguage(lines, locale)
      .split('\n')
      .map((line, index) => words(line, 32, 92 + index * 48, 42)),
  ]);
};

/** A block's initials, for the editor's menu. */
export const drawBlockIcon = (name: string) =>
  sheet(48, 48, '#fff', [
    `<rect width="48" height="48" rx="10" fill="${DARK}"/>`,
    words(
      (name.match(/\b\w/g) ?? []).slice(0, 2).join('').toUpperCase(),
      24,
      31,
      20,
      'text-anchor="middle"',
    ),
  ]);
