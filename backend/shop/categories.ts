import type { Kind } from './goods';
import { products } from './products';
import type { Setting } from './settings';
import { storefronts } from './storefronts';
import { stores, type Store } from './stores';
import { inLanguage, type Wording } from './wording';

export interface Category {
  id: number;
  /** In English; `categoryNameOf` speaks the others. */
  name: string;
  wording: Wording;
  slug: string;
  parentId: number | null;
  setting: Setting;
  /** What its picture shows. A child lists these kinds of products only. */
  goods: Kind[];
  isHighlighted?: boolean;
}

/** The shops that only the app can pay, with a single-use card. */
export const APP_ONLY_CATEGORY_ID = 1465;

const GIFT_STORES = 45;

const under =
  (parentId: number | null) =>
  (id: number, slug: string, setting: Setting, goods: Kind[], ...wording: Wording): Category => ({
    id,
    name: wording[0],
    wording,
    slug,
    parentId,
    setting,
    goods,
  });

const top = under(null);
const [women, home, beauty, tech, sport, kids, jewellery] = [7, 9, 10, 11, 12, 13, 16].map(under);

export const categories: Category[] = [
  {
    ...top(
      APP_ONLY_CATEGORY_ID,
      'app-only',
      'violet',
      ['gift', 'highTops', 'headphones'],
      'Only in the app',
      'Exclusif à l’appli',
      'Solo nell’app',
      'Solo en la app',
    ),
    isHighlighted: true,
  },
  top(7, 'women', 'rose', ['midiDress', 'handbag', 'heels'], 'Women', 'Femme', 'Donna', 'Mujer'),
  women(
    301,
    'dresses',
    'sun',
    ['sunDress', 'midiDress', 'slipDress'],
    'Dresses',
    'Robes',
    'Abiti',
    'Vestidos',
  ),
  women(
    302,
    'shoes',
    'coral',
    ['highTops', 'heels', 'boots', 'runners'],
    'Shoes',
    'Chaussures',
    'Scarpe',
    'Zapatos',
  ),
  women(303, 'bags', 'sand', ['handbag', 'tote', 'backpack'], 'Bags', 'Sacs', 'Borse', 'Bolsos'),
  top(8, 'men', 'slate', ['jacket', 'boots', 'watch'], 'Men', 'Homme', 'Uomo', 'Hombre'),
  top(9, 'home', 'sand', ['armchair', 'floorLamp', 'plant'], 'Home', 'Maison', 'Casa', 'Hogar'),
  home(
    306,
    'furniture',
    'forest',
    ['sofa', 'armchair', 'sideboard'],
    'Furniture',
    'Meubles',
    'Mobili',
    'Muebles',
  ),
  home(
    307,
    'lighting',
    'plum',
    ['tableLamp', 'floorLamp', 'candle'],
    'Lighting',
    'Luminaires',
    'Illuminazione',
    'Iluminación',
  ),
  home(
    304,
    'bedding',
    'sage',
    ['bedding', 'cushion'],
    'Bedding',
    'Linge de lit',
    'Biancheria da letto',
    'Ropa de cama',
  ),
  home(
    305,
    'kitchen',
    'apricot',
    ['casserole', 'kettle', 'mug'],
    'Kitchen',
    'Cuisine',
    'Cucina',
    'Cocina',
  ),
  top(
    10,
    'beauty',
    'lavender',
    ['perfume', 'lipstick', 'serum'],
    'Beauty',
    'Beauté',
    'Bellezza',
    'Belleza',
  ),
  beauty(
    308,
    'skincare',
    'sage',
    ['serum', 'cream', 'shampoo'],
    'Skin and hair',
    'Soins',
    'Pelle e capelli',
    'Piel y cabello',
  ),
  beauty(
    309,
    'make-up',
    'rose',
    ['lipstick', 'polish'],
    'Make-up',
    'Maquillage',
    'Trucco',
    'Maquillaje',
  ),
  beauty(
    310,
    'fragrance',
    'midnight',
    ['perfume', 'candle'],
    'Fragrance',
    'Parfums',
    'Profumi',
    'Perfumes',
  ),
  top(
    11,
    'tech',
    'cobalt',
    ['headphones', 'camera', 'controller'],
    'Tech',
    'High-tech',
    'Tecnologia',
    'Tecnología',
  ),
  tech(311, 'audio', 'coral', ['headphones', 'speaker'], 'Audio', 'Audio', 'Audio', 'Sonido'),
  tech(
    312,
    'computers',
    'teal',
    ['laptop', 'controller'],
    'Computers and games',
    'Informatique et jeux',
    'Computer e giochi',
    'Informática y juegos',
  ),
  top(
    12,
    'sport',
    'teal',
    ['runners', 'kettlebell', 'bottle'],
    'Sport',
    'Sport',
    'Sport',
    'Deporte',
  ),
  sport(
    313,
    'outdoors',
    'meadow',
    ['tent', 'backpack', 'bottle', 'jacket', 'boots'],
    'Outdoors',
    'Plein air',
    'Aria aperta',
    'Aire libre',
  ),
  sport(
    314,
    'cycling',
    'sea',
    ['bike', 'helmet', 'bottle'],
    'Cycling',
    'Vélo',
    'Ciclismo',
    'Ciclismo',
  ),
  top(13, 'kids', 'apricot', ['train', 'rabbit', 'stacker'], 'Kids', 'Enfants', 'Bambini', 'Niños'),
  kids(
    315,
    'toys',
    'cobalt',
    ['stacker', 'train', 'rabbit'],
    'Toys',
    'Jouets',
    'Giocattoli',
    'Juguetes',
  ),
  top(
    20,
    'gifts',
    'forest',
    ['gift', 'perfume', 'candle'],
    'Gifts',
    'Cadeaux',
    'Regali',
    'Regalos',
  ),
  top(
    16,
    'jewellery',
    'midnight',
    ['ring', 'watch', 'earrings'],
    'Jewellery',
    'Bijoux',
    'Gioielli',
    'Joyería',
  ),
  jewellery(316, 'watches', 'clay', ['watch'], 'Watches', 'Montres', 'Orologi', 'Relojes'),
  top(17, 'travel', 'sea', ['suitcase', 'hat', 'camera'], 'Travel', 'Voyage', 'Viaggi', 'Viajes'),
  top(
    18,
    'garden',
    'clay',
    ['plant', 'cactus', 'wateringCan'],
    'Plants and garden',
    'Plantes et jardin',
    'Piante e giardino',
    'Plantas y jardín',
  ),
  top(19, 'pets', 'sage', ['petBed', 'petBowl', 'plant'], 'Pets', 'Animaux', 'Animali', 'Mascotas'),
  top(
    14,
    'food',
    'sun',
    ['fruit', 'coffee', 'oil'],
    'Food and groceries',
    'Alimentation',
    'Alimentari',
    'Alimentación',
  ),
  top(
    15,
    'hair-and-beauty-services',
    'plum',
    ['shampoo', 'polish', 'cream'],
    'Hair and beauty services',
    'Coiffure et instituts',
    'Parrucchieri ed estetica',
    'Peluquería y estética',
  ),
  top(
    21,
    'last-chance',
    'coral',
    ['tote', 'gift', 'runners'],
    'Last chance',
    'Dernière chance',
    'Ultima occasione',
    'Última oportunidad',
  ),
];

/** No menu lists it: the storefronts' entry asks for it by its slug. */
const EXCLUSIVE_SHOPS = top(
  1466,
  'exclusive-shops',
  'plum',
  ['handbag', 'perfume', 'watch'],
  'Exclusive shops',
  'Magasins exclusifs',
  'Negozi esclusivi',
  'Tiendas exclusivas',
);

/** Nor these: the card tab's carousels ask for them. */
const IN_STORE_LISTS = [
  top(31, 'all-stores', 'sun', ['tote'], 'All stores', 'Magasins', 'Negozi', 'Tiendas'),
  top(32, 'new', 'coral', ['gift'], 'New', 'Nouveautés', 'Novità', 'Novedades'),
  ...['most-popular', 'most-popular-retailers'].map((slug, index) =>
    top(33 + index, slug, 'rose', ['handbag'], 'Popular', 'Populaires', 'Popolari', 'Populares'),
  ),
];

const STORES_OF_A_SHORT_LIST = 12;

const withShops = stores.filter(({ hasLocations }) => hasLocations);

/** Links of the French-Canadian site name it so. */
const FRENCH_SLUGS: Partial<Record<string, string>> = { men: 'hommes' };

export const findCategory = (slugOrId: string | number) =>
  [...categories, EXCLUSIVE_SHOPS, ...IN_STORE_LISTS].find(({ id, slug }) =>
    [String(id), slug, FRENCH_SLUGS[slug]].includes(String(slugOrId)),
  );

export const categoryNameOf = ({ wording }: Category, locale: string) =>
  inLanguage(wording, locale);

export const childrenOf = ({ id }: Category) =>
  categories.filter(({ parentId }) => parentId === id);

export const storesOf = ({ slug }: Pick<Category, 'slug'>): Store[] => {
  switch (slug) {
    case 'exclusive-shops':
      return storefronts.map(({ store }) => store);
    case 'all-stores':
      return withShops;
    case 'new':
      return withShops.slice(-STORES_OF_A_SHORT_LIST);
    case 'most-popular':
    case 'most-popular-retailers':
      return withShops
        .toSorted((one, other) => other.popularity - one.popularity)
        .slice(0, STORES_OF_A_SHORT_LIST);
    case 'app-only':
      return stores.filter(({ isSingleUse }) => isSingleUse);
    case 'hair-and-beauty-services':
      return stores.filter(store => store.categories.includes('services'));
    case 'gifts':
      return stores.filter(store => !store.inStoreOnly && !store.isSingleUse).slice(-GIFT_STORES);
    case 'last-chance':
      return stores.filter(({ offer }) => offer);
    default:
      return stores.filter(store => store.categories.includes(slug));
  }
};

export const productsOf = (category: Category) => {
  const sellers = new Set(storesOf(category));
  return products
    .filter(({ store }) => sellers.has(store))
    .filter(({ kind }) => !category.parentId || category.goods.includes(kind))
    .filter(({ originalPrice }) => category.slug !== 'last-chance' || originalPrice);
};
