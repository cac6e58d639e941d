import { stores, type Store } from './stores';

export interface Product {
  id: string;
  name: string;
  store: Store;
  /** Cents. */
  price: number;
  /** Before a sale. */
  originalPrice: number | null;
  colour: string;
}

const KINDS: Record<string, string[]> = {
  women: ['Wrap skirt', 'Wool coat', 'Silk scarf', 'Ribbed top'],
  dresses: ['Midi dress', 'Slip dress', 'Shirt dress', 'Party dress'],
  shoes: ['Running shoes', 'Leather boots', 'Canvas trainers', 'Sandals'],
  men: ['Oxford shirt', 'Chinos', 'Quilted jacket', 'Merino jumper'],
  home: ['Floor lamp', 'Wool throw', 'Oak side table', 'Vase'],
  beauty: ['Face serum', 'Lip balm set', 'Hair mask', 'Hand cream'],
  tech: ['Headphones', 'Desk speaker', 'Phone stand', 'Smart lamp'],
  sport: ['Yoga mat', 'Day pack', 'Rain jacket', 'Water bottle'],
  kids: ['Wooden train', 'Picture book', 'Rain boots', 'Soft rabbit'],
};
const COLOURS = ['Black', 'Green', 'Sand', 'Blue'];

const productsOfStore = (store: Store): Product[] =>
  (KINDS[store.categories[0]] ?? []).map((name, index) => {
    const price = 1995 + ((store.id * 7 + index * 13) % 12) * 1000;
    return {
      id: `${store.id}-${index + 1}`,
      name,
      store,
      price,
      originalPrice: index % 3 === 0 ? Math.round(price * 1.25) : null,
      colour: COLOURS[index],
    };
  });

export const products = stores.flatMap(productsOfStore);

export const findProduct = (id: string) => products.find(product => product.id === id);
