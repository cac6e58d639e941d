import { STORE_SEEDS, type StoreSeed } from './storeSeeds';

export interface Store extends StoreSeed {
  id: number;
  merchantId: number;
  slug: string;
  /** Purchases of the last week. */
  popularity: number;
}

const toSlug = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');

export const stores: Store[] = STORE_SEEDS.map((seed, index) => ({
  ...seed,
  id: 20_001 + index,
  merchantId: seed.merchantId ?? 100_001 + index,
  slug: toSlug(seed.name),
  popularity: 100 + ((index * 389 + 611) % 997),
}));

/** Those that were there when the seeded consumers made their purchases. */
export const longStandingStores = stores.slice(0, 24);

export const findStore = (id: string | number) =>
  stores.find(store => String(store.id) === String(id));

export const findStoreByMerchant = (merchantId: string | number) =>
  stores.find(store => String(store.merchantId) === String(merchantId));
