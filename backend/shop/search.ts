import { categories, categoryNameOf, productsOf, storesOf } from './categories';
import { GOODS } from './goods';
import { productNameOf, products, type Product } from './products';
import { stores, type Store } from './stores';
import { inLanguage } from './wording';

const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? [];

/** Every word typed begins some word of the text, give or take a plural's ending. */
export const matcher = (query: string) => {
  const wanted = wordsOf(query);
  return (text: string) => {
    const words: string[] = wordsOf(text);
    return (
      wanted.length > 0 &&
      wanted.every(typed =>
        words.some(word => word.startsWith(typed) || typed === `${word}s` || typed === `${word}es`),
      )
    );
  };
};

const categoriesMatching = (query: string, locale: string) =>
  categories.filter(category =>
    [category.name, categoryNameOf(category, locale)].some(matcher(query)),
  );

/** Best first: by name, by category, by what they sell. */
export const findStores = (query: string, locale: string): Store[] => {
  const matches = matcher(query);
  return [
    ...new Set([
      ...stores.filter(({ name }) => matches(name)),
      ...categoriesMatching(query, locale).flatMap(storesOf),
      ...stores.filter(
        ({ goods, inStoreOnly }) =>
          !inStoreOnly &&
          goods.some(kind =>
            matches(`${GOODS[kind].name[0]} ${inLanguage(GOODS[kind].name, locale)}`),
          ),
      ),
    ]),
  ];
};

/** Best first: by name, with the store's name, by category. */
export const findProducts = (query: string, locale: string): Product[] => {
  const matches = matcher(query);
  const namesOf = (product: Product) => `${product.name} ${productNameOf(product, locale)}`;
  return [
    ...new Set([
      ...products.filter(product => matches(namesOf(product))),
      ...products.filter(product => matches(`${namesOf(product)} ${product.store.name}`)),
      ...categoriesMatching(query, locale).flatMap(productsOf),
    ]),
  ];
};

export const suggest = (query: string, locale: string) => {
  const terms = [
    ...categories.map(category => categoryNameOf(category, locale)),
    ...Object.values(GOODS).map(({ name }) => inLanguage(name, locale)),
  ].map(term => term.toLowerCase());
  return [...new Set(terms)].filter(matcher(query));
};

/** The name in pieces, each with whether it is what was typed. Null where it was found otherwise. */
export const highlight = (name: string, query: string) => {
  const typed = query.trim().toLowerCase();
  const start = name.toLowerCase().indexOf(typed);
  if (start < 0) return null;
  const end = start + typed.length;
  return [
    [name.slice(0, start), false],
    [name.slice(start, end), true],
    [name.slice(end), false],
  ].filter(([text]) => text);
};
