/*
 * Filters products by the values shown to the consumer, and lists the values worth offering for a
 * set of products. Both directions read the same FACETS functions, so an offered value matches the
 * products it came from as long as the locale stays the same.
 */
import { COLOURS } from './colours';
import { GOODS, MATERIALS, SIZE_ORDER } from './goods';
import type { Product } from './products';
import { inLanguage, type Wording } from './wording';

const GENDERS: Record<string, Wording> = {
  women: ['Women', 'Femme', 'Donna', 'Mujer'],
  men: ['Men', 'Homme', 'Uomo', 'Hombre'],
  kids: ['Kids', 'Enfant', 'Bambini', 'Niños'],
};

const STYLES: Record<string, Wording> = {
  casual: ['Casual', 'Décontracté', 'Casual', 'Informal'],
  smart: ['Smart', 'Habillé', 'Elegante', 'Elegante'],
};
const SMART = new Set(['slipDress', 'midiDress', 'coat', 'shirt', 'heels']);

/** A product's values under each heading, as the consumer reads them. */
const FACETS = {
  brands: ({ store }) => [store.name],
  // Packaged goods report no colour, so choosing any colour leaves them out.
  colors: ({ kind, colour }, locale) =>
    GOODS[kind].isPackaged ? [] : [inLanguage(COLOURS[colour].name, locale)],
  sizes: ({ sizes }) => sizes,
  // Gender comes from the store's categories, not from the product, and counts just for goods that
  // have sizes.
  genders: ({ store, sizes }, locale) =>
    store.categories
      .filter(slug => sizes.length > 0 && slug in GENDERS)
      .map(slug => inLanguage(GENDERS[slug], locale)),
  materials: ({ kind }, locale) => {
    const { material } = GOODS[kind];
    return material ? [inLanguage(MATERIALS[material], locale)] : [];
  },
  // Goods without sizes have no style; a kind outside SMART counts as casual.
  styles: ({ kind, sizes }, locale) =>
    sizes.length > 0 ? [inLanguage(STYLES[SMART.has(kind) ? 'smart' : 'casual'], locale)] : [],
} satisfies Record<string, (product: Product, locale: string) => string[]>;

type Facet = keyof typeof FACETS;

const FACET_NAMES = Object.keys(FACETS) as Facet[];

export interface ProductFilters extends Partial<Record<Facet, string[]>> {
  price?: [lowest: number, highest: number];
  /**
   * False acts like a missing value: it does not ask for full-price goods.
   */
  on_sale?: boolean;
  in_store?: boolean;
}

export const filterProducts = (among: Product[], filters: ProductFilters, locale: string) => {
  // Filter prices are in whole units and product prices in hundredths, hence the factor 100 below.
  // A range of 10 to 25 keeps 1000 to 2500, both ends included.
  const [lowest, highest] = filters.price ?? [0, Infinity];
  return among.filter(
    product =>
      product.price >= lowest * 100 &&
      product.price <= highest * 100 &&
      (!filters.on_sale || product.originalPrice) &&
      (!filters.in_store || product.store.hasLocations) &&
      FACET_NAMES.every(facet => {
        // An empty list sets no limit. One matching value is enough within a heading, but the
        // headings combine: two sizes and a brand mean either size, from that brand.
        const chosen = filters[facet];
        return (
          !chosen?.length || FACETS[facet](product, locale).some(value => chosen.includes(value))
        );
      }),
  );
};

export const filtersOnOffer = (among: Product[], locale: string) => {
  const valuesOf = (facet: Facet) => {
    // The set removes repeats. Sizes then follow SIZE_ORDER, which also drops a size it does not
    // list; other values are sorted as text.
    const values = new Set(among.flatMap(product => FACETS[facet](product, locale)));
    return facet === 'sizes'
      ? SIZE_ORDER.filter(size => values.has(size))
      : [...values].toSorted((one, other) => one.localeCompare(other));
  };
  // Rounding outwards keeps the cheapest and dearest product inside the offered range: 12.50 and
  // 39.99 become 12 and 40.
  const prices = among.map(({ price }) => price / 100);
  return {
    ...Object.fromEntries(FACET_NAMES.map(facet => [facet, valuesOf(facet)])),
    price:
      among.length > 0 ? [Math.floor(Math.min(...prices)), Math.ceil(Math.max(...prices))] : [],
  };
};
