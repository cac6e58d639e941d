import { findCategory, productsOf } from './categories';
import type { Kind } from './goods';
import { products, type Product } from './products';
import type { Setting } from './settings';
import { storefrontCollections } from './storefronts';
import type { Wording } from './wording';

export interface Collection {
  id: number;
  slug: string;
  wording: Wording;
  setting: Setting;
  /** What its picture shows. */
  goods: Kind[];
  source: 'curated' | 'personalized' | 'sponsored';
  products: Product[];
  children: Collection[];
}

const MOST_PRODUCTS = 36;
const FIRST_ID = 5001;

type Seed = [slug: string, setting: Setting, goods: Kind[], ...wording: Wording];

const SEEDS: Seed[] = [
  [
    'summer-edit',
    'sea',
    ['sunDress', 'tote', 'sunglasses', 'swimsuit', 'hat'],
    'The summer edit',
    'La sélection d’été',
    'La selezione estiva',
    'La selección de verano',
  ],
  [
    'cosy-home',
    'clay',
    ['armchair', 'tableLamp', 'candle', 'cushion', 'vase', 'bedding'],
    'A warm home',
    'Un intérieur douillet',
    'Una casa accogliente',
    'Un hogar acogedor',
  ],
  [
    'fresh-kicks',
    'cobalt',
    ['highTops', 'runners', 'boots'],
    'Fresh on your feet',
    'Bien dans ses baskets',
    'Un passo avanti',
    'Pisa fuerte',
  ],
  [
    'self-care',
    'rose',
    ['serum', 'cream', 'perfume', 'lipstick', 'shampoo'],
    'Time for yourself',
    'Du temps pour soi',
    'Tempo per te',
    'Tiempo para ti',
  ],
  [
    'sound-and-vision',
    'violet',
    ['headphones', 'speaker', 'camera', 'controller', 'laptop'],
    'Sound and vision',
    'Son et image',
    'Suoni e immagini',
    'Imagen y sonido',
  ],
  [
    'weekend-away',
    'meadow',
    ['tent', 'backpack', 'bottle', 'suitcase', 'bike', 'jacket'],
    'A weekend away',
    'Un week-end au vert',
    'Un weekend fuori porta',
    'Una escapada',
  ],
  [
    'night-out',
    'midnight',
    ['slipDress', 'heels', 'handbag', 'earrings', 'ring'],
    'A night out',
    'Tenue de soirée',
    'Per la sera',
    'Noche de fiesta',
  ],
  [
    'little-ones',
    'sun',
    ['rabbit', 'train', 'stacker', 'books'],
    'For little ones',
    'Pour les petits',
    'Per i più piccoli',
    'Para los peques',
  ],
  [
    'green-corner',
    'sand',
    ['plant', 'cactus', 'wateringCan', 'vase'],
    'A green corner',
    'Un coin de verdure',
    'Un angolo verde',
    'Un rincón verde',
  ],
  [
    'warm-layers',
    'forest',
    ['coat', 'boots', 'hat', 'jumper', 'jacket'],
    'Warm layers',
    'Bien au chaud',
    'Strati caldi',
    'Capas de abrigo',
  ],
];

/** One of each kind in turn, and no two alike. */
const pick = (goods: Kind[]) => {
  const shelves = goods.map(wanted =>
    products
      .filter(({ kind }) => kind === wanted)
      .filter(
        ({ colour }, index, all) => all.findIndex(other => other.colour === colour) === index,
      ),
  );
  return Array.from(
    { length: MOST_PRODUCTS },
    (_, index) => shelves[index % goods.length][Math.floor(index / goods.length)],
  ).filter(Boolean);
};

/** Also the themes of banners and campaigns. */
export const collections = SEEDS.map(([slug, setting, goods, ...wording], index): Collection => ({
  id: FIRST_ID + index,
  slug,
  wording,
  setting,
  goods,
  source: index === 2 ? 'sponsored' : 'curated',
  products: pick(goods),
  children: [],
}));

const group = (
  id: number,
  slug: string,
  children: Collection[],
  ...wording: Wording
): Collection => ({
  ...children[0],
  id,
  slug,
  wording,
  source: 'personalized',
  products: children.flatMap(child => child.products.slice(0, 6)),
  children,
});

/** Collections of collections. */
export const recommendedCollections = [
  group(
    4001,
    'picked-for-you',
    collections.slice(0, 6),
    'Picked for you',
    'Choisi pour vous',
    'Scelti per te',
    'Elegido para ti',
  ),
  group(
    4002,
    'more-to-love',
    collections.slice(6),
    'More to love',
    'D’autres coups de cœur',
    'Altro da amare',
    'Más que te encantará',
  ),
];

/** A category's slug names the best of its products. */
export const findCollection = (slug: string): Collection | undefined => {
  const category = findCategory(slug);
  if (!category)
    return [...collections, ...recommendedCollections, ...storefrontCollections].find(
      held => held.slug === slug,
    );
  return {
    ...category,
    source: 'curated',
    products: productsOf(category).slice(0, MOST_PRODUCTS),
    children: [],
  };
};
