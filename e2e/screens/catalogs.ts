/*
 * Rows for category pages, collections and their filters. Some open with the older flags, and some
 * have a sheet above the catalogue, so they check the texts on top and those beneath it
 * separately.
 */
import type { Screen } from '../support/screenTable';

const jordan = { consumer: 'jordan' } as const;
/**
 * Takes jordan over and adds the older flags. The const assertion keeps 'older' a literal type,
 * which would otherwise widen to string.
 */
const older = { ...jordan, phone: { flagSet: 'older' } } as const;
const CATEGORY = 'tabRoot/stores/categoryScreen';

/**
 * A text beneath a sheet belongs in under, not in see: it is still drawn but hidden from screen
 * readers, and see skips what is hidden that way.
 */
export const screens: Screen[] = [
  {
    ...jordan,
    route: 'categoryScreenModal',
    params: { categorySlug: 'women', tab: 'products' },
    see: 'New products, everyday',
    under: /midi dress/,
  },
  {
    ...jordan,
    route: 'lumoraCardCategoryScreen',
    params: { categorySlug: 'women', context: 'in-store' },
    see: ['Women', 'Filters'],
  },
  {
    ...jordan,
    route: CATEGORY,
    params: { categorySlug: 'app-only' },
    see: 'New products, everyday',
    under: 'Marlow Sofas',
  },
  { ...older, route: CATEGORY, params: { categorySlug: 'gifts' }, see: 'Sort by: Relevance' },
  {
    ...jordan,
    route: 'categoryScreenFiltersModal',
    params: { type: 'stores' },
    see: 'Most Popular',
  },
  {
    ...jordan,
    route: 'categoriesMenu/categoriesMenuRoot',
    see: ['Browse Categories', 'Jewellery'],
  },
  {
    ...older,
    route: 'shopModalStack/storeDetailModal',
    params: { selectedStore: { id: '20001' } },
    see: ['1 Result', 'Fern & Thread'],
  },
  {
    ...jordan,
    route: 'tabRoot/stores/productCollectionModal',
    params: { slug: 'cosy-home' },
    see: ['A warm home', /^\d+ Products$/],
  },
  {
    ...jordan,
    route: 'tabRoot/stores/productCollectionListModal',
    params: { slug: 'picked-for-you' },
    see: ['6 Collections', 'Fresh on your feet'],
  },
];
