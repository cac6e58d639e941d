/*
 * Turns the shop's storefronts into flag values, with pictures addressed at this back-end.
 * Consumers get them in both sets, guests in the trials alone.
 */
import { logoOf, tileOf } from '../links';
import { storefronts as held, type Storefront } from '../shop/storefronts';
import type { FeatureSets } from './types';

/** Every other entry lists its collections; the rest name their parent. */
const entryOf = ({ store, parent }: Storefront, index: number, host: string) => {
  // The sequence of the children is also the order of the collections.
  const slugs = parent.children.map(({ slug }) => slug);
  return {
    storeId: String(store.id),
    bannerImage: tileOf(store, host),
    logo: logoOf(store, host),
    collections: index % 2 ? { slugList: slugs } : { slugName: parent.slug, order: slugs },
  };
};

export const storefronts: FeatureSets = ({ anonymous, host }) => {
  // Built for each question, because the picture addresses depend on the asker's host.
  const entries = {
    'storefronts-enabled': {
      enableStoreTile: true,
      variation: 'on',
      storefronts: held.map((storefront, index) => entryOf(storefront, index, host)),
    },
    'shop-dedicated-storefront-category': true,
  } as const;
  if (anonymous) return { trials: entries };
  // The newest record for "storefronts-enabled" is merged with the shared one, so it adds a value
  // and the list of storefronts stays.
  return {
    both: entries,
    newest: {
      'storefronts-enabled': { fetchDataFromStorefrontManager: true },
      'shop-storefront-personalized-product': true,
    },
  };
};
