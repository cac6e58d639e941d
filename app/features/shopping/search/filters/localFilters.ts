import type {
  ProductFilterOptions,
  ProductFilterRecord,
  ProductListFilter,
} from '#/features/shopping/products/types';
import { adjustHighPriceFilterDistance } from '../searchHelpers';
import { CHECKBOX_KEYS, SIZES_SECTION } from './sections';

export type PriceRange = [low: number, high: number];

export interface Choices {
  available: string[];
  /** In the order chosen. */
  active: string[];
}

/** What the consumer edits before applying it. Then the back-end narrows the results. */
export interface LocalFilters {
  lists: Record<ProductListFilter, Choices>;
  price?: PriceRange;
  onSale: boolean;
}

const NAMED_SIZES = ['XS', 'S', 'M', 'L', 'XL', 'XXL'];

const rankOf = (size: string) =>
  NAMED_SIZES.includes(size) ? NAMED_SIZES.indexOf(size) : NAMED_SIZES.length;

const byText = (one: string, other: string) => one.localeCompare(other);

/** Numbers, then the named sizes, then the rest. */
const bySize = (one: string, other: string) => {
  const numberOf = (size: string) => {
    const number = Number.parseInt(size, 10);
    return Number.isNaN(number) ? Number.MAX_SAFE_INTEGER : number;
  };
  return numberOf(one) - numberOf(other) || rankOf(one) - rankOf(other) || byText(one, other);
};

export const getPriceRange = ({ price }: ProductFilterOptions): PriceRange => [
  price?.[0] ?? 0,
  price?.[1] ?? 1000,
];

export const getSliderMaximum = (available: ProductFilterOptions) =>
  Math.ceil(adjustHighPriceFilterDistance(...getPriceRange(available)) / 10) * 10;

export const copyGlobalFilterStateToLocal = (
  available: ProductFilterOptions,
  active: ProductFilterRecord,
): LocalFilters => {
  const choicesOf = (key: ProductListFilter): Choices => {
    const offered = (available[key] ?? []).toSorted(key === SIZES_SECTION ? bySize : byText);
    const chosen = active[key] ?? [];
    return { available: offered.length < chosen.length ? chosen : offered, active: chosen };
  };
  const [low, high] = getPriceRange(available);
  return {
    lists: Object.fromEntries(
      CHECKBOX_KEYS.map(key => [key, choicesOf(key)]),
    ) as LocalFilters['lists'],
    price: active.price && [active.price[0] ?? low, active.price[1] ?? high],
    onSale: Boolean(active.on_sale),
  };
};

export const withToggled = (filters: LocalFilters, key: ProductListFilter, value: string) => {
  const { available, active } = filters.lists[key];
  const at = active.indexOf(value);
  const chosen = at < 0 ? [...active, value] : active.filter((_, index) => index !== at);
  const choices = {
    available: available.length < chosen.length ? chosen : available,
    active: chosen,
  };
  return { ...filters, lists: { ...filters.lists, [key]: choices } };
};

/** Every key, in the record's order; one that narrows nothing has no value. */
const entriesOf = ({ lists, price, onSale }: LocalFilters) => {
  const [brands, ...others] = CHECKBOX_KEYS.map(
    key => [key, lists[key].active.length > 0 ? lists[key].active : undefined] as const,
  );
  return [brands, ['price', price], ['on_sale', onSale || undefined], ...others] as const;
};

export const toFilterRecord = (filters: LocalFilters): ProductFilterRecord =>
  Object.fromEntries(entriesOf(filters).filter(([, value]) => value));

/** As analytics take them. */
export const describeFilters = (filters: LocalFilters) =>
  Object.fromEntries(
    entriesOf(filters).map(([key, value = false]) => {
      const name = `selectedFilters.${key}`;
      if (typeof value === 'boolean') return [name, value];
      return key === 'price'
        ? [name, JSON.stringify({ minPrice: value[0], maxPrice: value[1] })]
        : [name, `[${value.join(', ')}]`];
    }),
  );
