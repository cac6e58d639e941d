/*
 * Shows one set of a storefront's products as a grid and logs the view through ViewedSection. It
 * renders nothing until both the store and its products are there.
 */
import { supplyProductsList } from '../shapeStorefront';
import { logStorefrontAdsProductsViewedEvent } from '../storefrontAnalytics';
import type {
  StorefrontAnalytics,
  StorefrontCollection,
  StorefrontProduct,
  StorefrontStore,
} from '../types';
import { StorefrontAdsProductGrid } from './StorefrontAdsProductGrid';
import { ViewedSection } from './ViewedSection';

interface Props {
  /** The title. */
  category: string;
  store?: StorefrontStore;
  products: StorefrontProduct[] | null;
  collection?: StorefrontCollection;
  analytics: StorefrontAnalytics;
}

/**
 * The first product stands for the whole set when its store is checked. An empty set has no first
 * product, so it fails the same check and shows nothing.
 */
export const StorefrontAdsProductCollection = ({
  category,
  store,
  products,
  collection,
  analytics,
}: Props) => {
  // The slice may still hold the set of the store that was open before.
  if (!store || !products || products[0]?.storeId !== store.id) return null;

  // The event gets the ids of the set as received, before the store's details are added to the
  // products for the grid.
  const logView = () => {
    const ids = products.map(({ id }) => id);
    logStorefrontAdsProductsViewedEvent(store, ids, collection, analytics);
  };
  return (
    <ViewedSection subject={collection ?? products} onViewed={logView}>
      <StorefrontAdsProductGrid
        category={category}
        products={supplyProductsList(store, products)}
        analytics={analytics}
      />
    </ViewedSection>
  );
};
