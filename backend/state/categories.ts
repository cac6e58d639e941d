import { stores, type Store } from './stores';

export interface Category {
  id: number;
  name: string;
  slug: string;
  parentId: number | null;
  isHighlighted?: boolean;
}

/** The shops that only the app can pay, with a single-use card. */
export const APP_ONLY_CATEGORY_ID = 1465;

const top = (id: number, name: string, slug: string, isHighlighted = false): Category => ({
  id,
  name,
  slug,
  parentId: null,
  isHighlighted,
});

const child = (id: number, parentId: number, name: string, slug: string): Category => ({
  id,
  name,
  slug,
  parentId,
});

export const categories: Category[] = [
  top(APP_ONLY_CATEGORY_ID, 'Only in the app', 'app-only', true),
  top(7, 'Women', 'women'),
  child(301, 7, 'Dresses', 'dresses'),
  child(302, 7, 'Shoes', 'shoes'),
  child(303, 7, 'Bags', 'bags'),
  top(8, 'Men', 'men'),
  top(9, 'Home', 'home'),
  child(304, 9, 'Bedding', 'bedding'),
  child(305, 9, 'Kitchen', 'kitchen'),
  top(10, 'Beauty', 'beauty'),
  top(11, 'Tech', 'tech'),
  top(12, 'Sport', 'sport'),
  top(13, 'Kids', 'kids'),
  top(14, 'Food and groceries', 'food'),
  top(15, 'Hair and beauty services', 'hair-and-beauty-services'),
];

export const findCategory = (slugOrId: string | number) =>
  categories.find(({ id, slug }) => [String(id), slug].includes(String(slugOrId)));

export const childrenOf = ({ id }: Category) =>
  categories.filter(({ parentId }) => parentId === id);

export const storesOf = ({ slug }: Pick<Category, 'slug'>): Store[] => {
  switch (slug) {
    case 'app-only':
    case 'exclusive-shops':
      return stores.filter(({ isSingleUse }) => isSingleUse);
    case 'hair-and-beauty-services':
      return stores.filter(store => store.categories.includes('services'));
    default:
      return stores.filter(store => store.categories.includes(slug));
  }
};
