import { COLOUR_KEYS, COLOURS, type Colour } from './colours';
import { GOODS, type Kind } from './goods';
import { stores, type Store } from './stores';
import { inLanguage } from './wording';

export interface Product {
  id: string;
  /** In English; `productNameOf` speaks the others. */
  name: string;
  /** The name that its maker gave it. */
  model: string;
  kind: Kind;
  store: Store;
  /** Cents, the same figure in every currency. */
  price: number;
  /** Before a sale. */
  originalPrice: number | null;
  colour: Colour;
  sizes: string[];
}

const PRODUCTS_OF_A_STORE = 14;

const MODELS = (
  'Alba Juno Marlo Isla Remy Nova Otto Luna Cleo Arlo Vera Milo Sienna Elio Wren Faro Noa Ida ' +
  'Hugo Lumi Capri Oslo Tove Enzo Mira Sol Bruna Nilo Edie Rio Alma Kit Lido Zola Teo Aria Bo'
).split(' ');

export const productNameOf = (
  { kind, model, colour }: Pick<Product, 'kind' | 'model' | 'colour'>,
  locale: string,
) => {
  const { name, isPackaged } = GOODS[kind];
  const noun = inLanguage(name, locale);
  const title = locale.startsWith('en')
    ? `${model} ${noun[0].toLowerCase()}${noun.slice(1)}`
    : `${noun} ${model}`;
  return isPackaged ? title : `${title}, ${inLanguage(COLOURS[colour].name, locale).toLowerCase()}`;
};

/** Ends in .95, or for dear things in a 9. */
const toShelfPrice = (units: number) =>
  units < 100 ? Math.round(units) * 100 - 5 : Math.round(units / 10) * 1000 - 100;

const productOf = (store: Store, index: number): Product => {
  const kind = store.goods[index % store.goods.length];
  const { price: usual, colours = COLOUR_KEYS, sizes = [] } = GOODS[kind];
  const round = Math.floor(index / store.goods.length);
  const shelf = index % store.goods.length;
  const colour = colours[(store.id * 5 + shelf * 4 + round * 3) % colours.length];
  const model = MODELS[(store.id * 11 + index * 5) % MODELS.length];
  const units = usual * (0.75 + ((store.id * 7 + index * 5) % 13) * 0.05);
  const isReduced = (store.id + index) % (store.offer ? 3 : 7) === 0;
  return {
    id: `product-${store.id}-${index + 1}`,
    name: productNameOf({ kind, model, colour }, 'en'),
    model,
    kind,
    store,
    price: toShelfPrice(isReduced ? units * 0.75 : units),
    originalPrice: isReduced ? toShelfPrice(units) : null,
    colour,
    sizes: sizes.filter((_size, place) => (store.id + index + place) % 4 > 0),
  };
};

const onlineStores = stores.filter(({ inStoreOnly }) => !inStoreOnly);

/** One of each store in turn, so that any stretch of the list is a mixed shelf. */
export const products = Array.from({ length: PRODUCTS_OF_A_STORE }, (_, index) =>
  onlineStores.map(store => productOf(store, index)),
).flat();

const byId = new Map(products.map(product => [product.id, product]));

export const findProduct = (id: string) => byId.get(id);

export const productsOfStore = (store: Store) =>
  products.filter(product => product.store === store);
