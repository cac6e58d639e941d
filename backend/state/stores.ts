interface StoreSeed {
  name: string;
  /** Slugs of the categories that list it; its products belong to the first. */
  categories: string[];
  hasLocations?: boolean;
  inStoreOnly?: boolean;
  /** Paid with a single-use card. */
  isSingleUse?: boolean;
  /** Percentage off; 0 for none. */
  offer?: number;
}

export interface Store extends StoreSeed {
  id: number;
  merchantId: number;
  slug: string;
}

const SEEDS: StoreSeed[] = [
  { name: 'Fern & Thread', categories: ['women', 'dresses'], hasLocations: true, offer: 20 },
  { name: 'Sunday Linen', categories: ['home', 'bedding'], offer: 15 },
  { name: 'Stride Yard', categories: ['shoes', 'sport'], hasLocations: true },
  { name: 'Copper Kettle Co', categories: ['home', 'kitchen'] },
  { name: 'Little Acorns', categories: ['kids'], hasLocations: true, offer: 10 },
  { name: 'Pixel Pantry', categories: ['tech'], hasLocations: true },
  { name: 'Glow Counter', categories: ['beauty'], offer: 25 },
  { name: 'Harbour Tailors', categories: ['men'], hasLocations: true },
  { name: 'Trail & Tarn', categories: ['sport'], offer: 30 },
  { name: 'Velvet Row', categories: ['women', 'bags'] },
  { name: 'The Paper Boat', categories: ['kids', 'home'] },
  { name: 'Volt Corner', categories: ['tech'], isSingleUse: true },
  { name: 'Marlow Sofas', categories: ['home'], isSingleUse: true },
  { name: 'Bright & Bare', categories: ['beauty'], isSingleUse: true, offer: 10 },
  { name: 'Oak Street Barbers', categories: ['services'], hasLocations: true, inStoreOnly: true },
  { name: 'Petal Nail Studio', categories: ['services'], hasLocations: true, inStoreOnly: true },
  { name: 'Northside Grocer', categories: ['food'], hasLocations: true, inStoreOnly: true },
  { name: 'Blue Door Books', categories: ['kids', 'home'], hasLocations: true, offer: 5 },
  { name: 'Loop Cycles', categories: ['sport'], hasLocations: true },
  { name: 'Saffron Table', categories: ['food'], hasLocations: true, inStoreOnly: true },
  { name: 'Ivory Lane', categories: ['dresses', 'women'], isSingleUse: true },
  { name: 'Hollow Pine', categories: ['men', 'shoes'] },
  { name: 'Quiet Room Audio', categories: ['tech'], offer: 12 },
  { name: 'Tidewater Swim', categories: ['women', 'sport'], offer: 40 },
];

const toSlug = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');

export const stores: Store[] = SEEDS.map((seed, index) => ({
  ...seed,
  id: 20_001 + index,
  merchantId: 100_001 + index,
  slug: toSlug(seed.name),
}));

export const findStore = (id: string | number) =>
  stores.find(store => String(store.id) === String(id));

export const findStoreByMerchant = (merchantId: string | number) =>
  stores.find(store => String(store.merchantId) === String(merchantId));
