/*
 * Draws a product set with the shared tile grid and handles its opening. A press makes the grid
 * call back with its click details; the full set is then opened in the collection modal and the
 * click is logged. The category serves as the title in the grid, the modal and the event alike.
 */
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { sizes } from '#/core/styles/tachyons';
import { COLLECTION_CLICK } from '#/features/shopping/products/collections/collectionEvents';
import { ProductTileGrid } from '#/features/shopping/products/collections/ProductTileGrid';
import type { GridProduct, StorefrontAnalytics } from '../types';

interface Props {
  category: string;
  products: GridProduct[];
  analytics: StorefrontAnalytics;
}

/** A set has no id or slug: its page is given the products themselves. */
const navigateToProductCollection = ({ category, products, analytics }: Props) =>
  NavigationService.navigate('productCollectionModal', {
    id: '',
    slug: '',
    name: category,
    products,
    productIds: [],
    source: analytics.collectionSource,
    analytics,
  });

export const StorefrontAdsProductGrid = (props: Props) => {
  const { category, products, analytics } = props;
  const source = analytics.collectionSource;

  // The grid's own click details are spread first, so the fields below win over them. The ids are
  // empty because a set has none, and the position goes out as the text "0".
  const navigateToProducts = (click: EventProperties) => {
    navigateToProductCollection(props);
    amplitudeClient.logEventWithProps(COLLECTION_CLICK, {
      ...click,
      collectionName: category,
      categoryName: category,
      collectionId: '',
      categoryId: '',
      collectionSource: source,
      position: '0',
    });
  };
  // The grid expects a collection, so one is made up here from the title and source, with an empty
  // id and position 0.
  return (
    <ProductTileGrid
      collection={{ id: '', name: category, source, position: 0 }}
      products={products}
      analytics={analytics}
      showHeader
      fontSize={sizes.f4}
      onOpen={navigateToProducts}
    />
  );
};
