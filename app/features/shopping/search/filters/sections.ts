import type { ProductListFilter } from '#/features/shopping/products/types';

export const PRICE_SECTION = 'price';
export const OFFERS_SECTION = 'offers';
const BRANDS_SECTION = 'brands';
const COLORS_SECTION = 'colors';
export const SIZES_SECTION = 'sizes';
const GENDERS_SECTION = 'genders';
const MATERIALS_SECTION = 'materials';
const STYLES_SECTION = 'styles';

export const checkboxFilterSections = {
  [BRANDS_SECTION]: { titleId: 'categories.filters.brandFilterTitle', twoColumns: false },
  [COLORS_SECTION]: { titleId: 'categories.filters.colorFilterTitle', twoColumns: true },
  [SIZES_SECTION]: { titleId: 'categories.filters.sizeFilterTitle', twoColumns: true },
  [GENDERS_SECTION]: { titleId: 'categories.filters.genderFilterTitle', twoColumns: true },
  [MATERIALS_SECTION]: { titleId: 'categories.filters.materialFilterTitle', twoColumns: true },
  [STYLES_SECTION]: { titleId: 'categories.filters.styleFilterTitle', twoColumns: true },
} satisfies Record<ProductListFilter, object>;

export const CHECKBOX_KEYS = Object.keys(checkboxFilterSections) as ProductListFilter[];

export type SectionKey = typeof PRICE_SECTION | typeof OFFERS_SECTION | ProductListFilter;

/** Each section is one item of the list. */
export const sections = ([PRICE_SECTION, OFFERS_SECTION, ...CHECKBOX_KEYS] as const).map(key => ({
  key,
  data: [key],
}));
