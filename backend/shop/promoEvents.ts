import { coloursOf } from '../ads/colours';
import { picture, sheet, words } from '../ads/drawCreative';
import { english } from '../webSites/sections';
import { findCategory } from './categories';
import { drawScene } from './pictures/scene';
import { inLanguage, type Wording } from './wording';

export interface PromoEvent {
  id: number;
  title: Wording;
  /** Of the category that it belongs to, shows, and stands in. */
  slug: string;
  isOnHome?: boolean;
  /** Where it leads in place of its category: a path of the web site. */
  path?: string;
}

export const PROMO_EVENTS: PromoEvent[] = [
  {
    // Also the id of its category: ids are unique among one kind alone.
    id: 9,
    title: [
      'A fresh start\nat home',
      'Du neuf\nà la maison',
      'Aria nuova\nin casa',
      'Renueva\ntu casa',
    ],
    slug: 'home',
    isOnHome: true,
  },
  {
    id: 902,
    title: [
      'Shop together,\nsave together',
      'À deux,\nc’est mieux',
      'In due\nsi risparmia',
      'Juntos\nse ahorra más',
    ],
    slug: 'women',
    isOnHome: true,
    path: 'refer',
  },
  {
    id: 903,
    title: ['Run further', 'Courez\nplus loin', 'Corri\npiù lontano', 'Corre\nmás lejos'],
    slug: 'sport',
    isOnHome: true,
  },
  {
    id: 904,
    title: ['New in beauty', 'Nouveautés\nbeauté', 'Novità\ndi bellezza', 'Novedades\nde belleza'],
    slug: 'beauty',
  },
  {
    id: 905,
    title: [
      'Five-minute\nmornings',
      'Prête en\n5\u00a0minutes',
      'Pronta in\n5\u00a0minuti',
      'Lista en\n5\u00a0minutos',
    ],
    slug: 'beauty',
    path: 'collections/summer-edit',
  },
];

/** Drawn alone: a flag holds the rest of the loyalty program's banner. */
const LOYALTY = { id: 'loyalty', title: english('Nuvra\nRewards'), slug: 'gifts' };

const WIDTH = 716;
const HEIGHT = 262;

export const drawPromoEvent = (id: string, locale: string) => {
  const event = [...PROMO_EVENTS, LOYALTY].find(each => String(each.id) === id);
  const category = event && findCategory(event.slug);
  if (!category) return undefined;
  const lines = inLanguage(event.title, locale).split('\n');
  const firstLine = HEIGHT / 2 + 16 - (lines.length - 1) * 25;
  return sheet(WIDTH, HEIGHT, coloursOf(category).ink, [
    picture(
      drawScene(category, 'banner', category.id),
      (HEIGHT - WIDTH / 2) * 0.68,
      WIDTH,
      WIDTH / 2,
    ),
    ...lines.map((line, index) => words(line, 36, firstLine + index * 50, 44)),
  ]);
};
