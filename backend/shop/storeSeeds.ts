import type { Kind } from './goods';
import type { Setting } from './settings';

export interface StoreSeed {
  name: string;
  /** Slugs of the categories that list it, its own trade first. */
  categories: string[];
  /** What it sells; the first stands in the middle of its window. */
  goods: Kind[];
  setting: Setting;
  hasLocations?: boolean;
  inStoreOnly?: boolean;
  /** Not all of its shops take the card. */
  selectLocationsOnly?: boolean;
  /** Paid with a single-use card. */
  isSingleUse?: boolean;
  /** Percentage off. */
  offer?: number;
  /** For a merchant that the app knows by its id. */
  merchantId?: number;
  /** By country, where it differs. */
  merchantIdsAbroad?: Partial<Record<string, number>>;
  /** The tier of the rewards program that the store is for. */
  tierLevel?: string;
}

const store = (
  name: string,
  categories: string,
  setting: Setting,
  goods: Kind[],
  traits: Partial<StoreSeed> = {},
): StoreSeed => ({ name, categories: categories.split(' '), setting, goods, ...traits });

const SHOPS = { hasLocations: true };
const SOME_SHOPS = { hasLocations: true, selectLocationsOnly: true };
const IN_STORE = { hasLocations: true, inStoreOnly: true };
const APP_ONLY = { isSingleUse: true };

/** A store's place in the list is its id: add new ones at the end. */
export const STORE_SEEDS: StoreSeed[] = [
  store(
    'Fern & Thread',
    'women dresses',
    'forest',
    ['midiDress', 'tote', 'hat', 'sunDress', 'slipDress'],
    { ...SHOPS, offer: 20 },
  ),
  store('Sunday Linen', 'home bedding', 'apricot', ['bedding', 'tableLamp', 'cushion', 'candle'], {
    offer: 15,
  }),
  store(
    'Stride Yard',
    'shoes sport',
    'cobalt',
    ['runners', 'highTops', 'bottle', 'backpack'],
    SHOPS,
  ),
  store('Copper Kettle Co', 'home kitchen', 'teal', ['kettle', 'casserole', 'mug', 'coffee']),
  store('Little Acorns', 'kids toys', 'sun', ['rabbit', 'train', 'stacker', 'books'], {
    ...SHOPS,
    offer: 10,
  }),
  store(
    'Pixel Pantry',
    'tech computers',
    'violet',
    ['laptop', 'controller', 'headphones', 'camera'],
    SOME_SHOPS,
  ),
  store(
    'Glow Counter',
    'beauty skincare make-up',
    'rose',
    ['serum', 'lipstick', 'cream', 'perfume'],
    { offer: 25 },
  ),
  store('Harbour Tailors', 'men', 'midnight', ['shirt', 'boots', 'watch', 'coat'], SHOPS),
  store('Trail & Tarn', 'sport outdoors', 'meadow', ['tent', 'backpack', 'bottle', 'jacket'], {
    offer: 30,
  }),
  store('Velvet Row', 'women bags', 'plum', ['handbag', 'heels', 'sunglasses', 'tote']),
  store('The Paper Boat', 'kids home toys', 'sea', ['train', 'books', 'rabbit', 'cushion']),
  store(
    'Volt Corner',
    'tech audio computers',
    'slate',
    ['controller', 'speaker', 'headphones', 'laptop'],
    APP_ONLY,
  ),
  store(
    'Marlow Sofas',
    'home furniture',
    'sage',
    ['sofa', 'floorLamp', 'plant', 'armchair'],
    APP_ONLY,
  ),
  store('Bright & Bare', 'beauty skincare', 'coral', ['cream', 'serum', 'shampoo', 'candle'], {
    ...APP_ONLY,
    offer: 10,
  }),
  store('Oak Street Barbers', 'services', 'slate', ['armchair', 'shampoo', 'cream'], IN_STORE),
  store('Petal Nail Studio', 'services', 'lavender', ['polish', 'vase', 'cream'], IN_STORE),
  store('Northside Grocer', 'food', 'meadow', ['fruit', 'oil', 'coffee'], IN_STORE),
  store('Blue Door Books', 'kids home', 'cobalt', ['books', 'tableLamp', 'mug', 'tote'], {
    ...SHOPS,
    offer: 5,
  }),
  store('Loop Cycles', 'sport cycling', 'coral', ['bike', 'helmet', 'bottle', 'backpack'], SHOPS),
  store('Saffron Table', 'food', 'sun', ['casserole', 'oil', 'fruit'], IN_STORE),
  store(
    'Ivory Lane',
    'dresses women',
    'sand',
    ['slipDress', 'heels', 'earrings', 'midiDress', 'sunDress'],
    APP_ONLY,
  ),
  store('Hollow Pine', 'men shoes', 'forest', ['boots', 'backpack', 'hat', 'jumper', 'jacket']),
  store('Quiet Room Audio', 'tech audio', 'midnight', ['headphones', 'speaker', 'tableLamp'], {
    offer: 12,
  }),
  store('Tidewater Swim', 'women sport', 'sea', ['swimsuit', 'tote', 'sunglasses', 'sunDress'], {
    offer: 40,
  }),
  store(
    'Maya Sol',
    'women dresses',
    'sun',
    ['sunDress', 'tote', 'sunglasses', 'midiDress', 'slipDress'],
    { ...SHOPS, offer: 15 },
  ),
  store(
    'Orla Wren',
    'women dresses',
    'rose',
    ['coat', 'handbag', 'boots', 'midiDress', 'slipDress'],
    SHOPS,
  ),
  store(
    'Nine Moons',
    'women dresses',
    'midnight',
    ['slipDress', 'handbag', 'heels', 'midiDress', 'sunDress'],
    { offer: 20 },
  ),
  store('Poppy Vale', 'women dresses', 'coral', [
    'sunDress',
    'hat',
    'handbag',
    'midiDress',
    'slipDress',
  ]),
  store(
    'Luma Rue',
    'women dresses',
    'lavender',
    ['skirt', 'heels', 'tote', 'sunDress', 'midiDress', 'slipDress'],
    { ...SHOPS, offer: 30 },
  ),
  store('Isla Fray', 'women dresses', 'teal', [
    'midiDress',
    'earrings',
    'heels',
    'slipDress',
    'sunDress',
  ]),
  store(
    'Cleo Marn',
    'women dresses',
    'clay',
    ['midiDress', 'handbag', 'boots', 'sunDress', 'slipDress'],
    { offer: 10 },
  ),
  store('Indigo Mile', 'women men', 'apricot', ['jeans', 'highTops', 'tote', 'tee', 'shirt'], {
    ...SHOPS,
    offer: 25,
  }),
  store('Wool & Wick', 'women men', 'sage', ['jumper', 'hat', 'candle', 'coat']),
  store('Kite Club', 'men women', 'violet', ['hoodie', 'highTops', 'backpack', 'tee'], {
    ...APP_ONLY,
    offer: 15,
  }),
  store('North Loom', 'men outdoors', 'clay', ['jacket', 'boots', 'backpack', 'jumper'], {
    ...SHOPS,
    offer: 20,
  }),
  store('Dock Nine', 'men', 'sea', ['tee', 'highTops', 'sunglasses', 'jeans', 'shirt']),
  store('Alder & Ash', 'men watches', 'sand', ['coat', 'watch', 'boots', 'shirt'], SHOPS),
  store('Tip Toe Row', 'shoes women', 'rose', ['heels', 'boots', 'handbag', 'highTops'], {
    ...SHOPS,
    offer: 15,
  }),
  store(
    'Hop Lab',
    'shoes men sport',
    'sun',
    ['highTops', 'runners', 'backpack', 'hoodie'],
    APP_ONLY,
  ),
  store('Saddle & Sage', 'bags women', 'sage', ['tote', 'handbag', 'boots', 'backpack'], {
    offer: 10,
  }),
  store('Far Afield Co', 'travel bags', 'sea', ['suitcase', 'backpack', 'hat', 'camera'], {
    ...SHOPS,
    offer: 20,
  }),
  store(
    'Roam Kit',
    'travel outdoors',
    'clay',
    ['backpack', 'suitcase', 'bottle', 'sunglasses'],
    APP_ONLY,
  ),
  store('Gate Ten', 'travel', 'cobalt', ['suitcase', 'headphones', 'sunglasses', 'tote'], {
    offer: 15,
  }),
  store('Opal Hour', 'jewellery watches', 'forest', ['watch', 'ring', 'earrings'], SHOPS),
  store('Gilt Finch', 'jewellery', 'plum', ['ring', 'earrings', 'gift', 'watch'], {
    offer: 15,
  }),
  store('Tock & Co', 'jewellery watches men', 'slate', ['watch', 'sunglasses', 'ring'], {
    ...APP_ONLY,
    offer: 10,
  }),
  store(
    'Nook & Noon',
    'home furniture',
    'clay',
    ['armchair', 'floorLamp', 'plant', 'sideboard', 'sofa'],
    { ...SHOPS, offer: 20 },
  ),
  store('Halo Haus', 'home lighting', 'midnight', ['tableLamp', 'floorLamp', 'candle', 'vase']),
  store('Kiln Days', 'home kitchen', 'sand', ['vase', 'mug', 'tableLamp', 'casserole'], {
    offer: 10,
  }),
  store(
    'Elm & Ember',
    'home furniture lighting',
    'teal',
    ['sideboard', 'tableLamp', 'vase', 'sofa', 'floorLamp'],
    SHOPS,
  ),
  store('Doze Well', 'home bedding', 'lavender', ['bedding', 'floorLamp', 'candle', 'cushion'], {
    ...APP_ONLY,
    offer: 25,
  }),
  store('Leaf Loft', 'garden home', 'lavender', ['plant', 'wateringCan', 'cactus', 'vase'], {
    ...SHOPS,
    offer: 15,
  }),
  store('Prickle & Pot', 'garden', 'rose', ['cactus', 'plant', 'wateringCan']),
  store('Wild Sill', 'garden', 'sun', ['wateringCan', 'plant', 'vase', 'cactus'], SHOPS),
  store('Musk & Myrtle', 'beauty fragrance', 'plum', ['perfume', 'candle', 'gift', 'cream'], SHOPS),
  store('Rouge Riot', 'beauty make-up', 'apricot', ['lipstick', 'polish', 'perfume', 'serum'], {
    ...SHOPS,
    offer: 20,
  }),
  store(
    'Dew Theory',
    'beauty skincare fragrance',
    'sage',
    ['shampoo', 'serum', 'cream', 'perfume'],
    { offer: 15 },
  ),
  store('Lens Lark', 'tech', 'coral', ['camera', 'backpack', 'speaker', 'laptop'], {
    ...SOME_SHOPS,
    offer: 10,
  }),
  store('Bass Camp Hifi', 'tech audio', 'sun', ['speaker', 'headphones', 'controller']),
  store('Rep & Rest', 'sport', 'violet', ['kettlebell', 'runners', 'bottle', 'hoodie'], {
    offer: 20,
  }),
  store('Velo Vita', 'sport cycling', 'meadow', ['bike', 'backpack', 'helmet', 'jacket']),
  store('Tiny Tumble', 'kids toys', 'teal', ['stacker', 'rabbit', 'train', 'gift'], { offer: 15 }),
  store('Moon Cub', 'kids', 'lavender', ['rabbit', 'books', 'tableLamp', 'backpack', 'tee'], SHOPS),
  store('Paws & Purr', 'pets', 'apricot', ['petBed', 'petBowl', 'cushion'], {
    ...SHOPS,
    offer: 10,
  }),
  store('Good Mutt', 'pets', 'meadow', ['petBowl', 'petBed', 'rabbit']),
  store('Early Crow', 'food kitchen', 'clay', ['coffee', 'kettle', 'mug', 'gift'], {
    ...SHOPS,
    offer: 10,
  }),
  store('Olive & Oat', 'food', 'sand', ['oil', 'fruit', 'coffee', 'gift']),
  store('Mane Room', 'services', 'teal', ['shampoo', 'plant', 'serum'], { ...IN_STORE, offer: 15 }),
  // The rewards program asks to be joined before this one opens.
  store('Gift Card Gallery', 'home', 'sun', ['gift', 'books', 'candle'], {
    merchantId: 100_114_786,
    merchantIdsAbroad: { AU: 86_841, NZ: 86_841, GB: 400_127_140 },
    tierLevel: 'Mint',
  }),
];
