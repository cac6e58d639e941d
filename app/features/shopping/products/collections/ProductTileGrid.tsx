import { ScrollView, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import type { EventProperties } from '#/core/analytics/facade';
import { getShopRecentlyViewedItemsEnabled } from '#/core/featureFlags/selectors';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { useWebViewAffiliateCookie } from '#/features/shopping/inAppBrowser/useWebViewAffiliateCookie';
import { getHttpCorrelationId } from '#/features/shopping/search/selectors';
import { getStoreUrl } from '#/features/shopping/stores/getStoreUrl';
import { getStoreByStoreId } from '#/features/shopping/stores/selectors';
import { trackAndOpenURL } from '../cards/trackAndOpenURL';
import type { CardProduct } from '../cards/types';
import { placementOf } from './collectionEvents';
import { IMAGE_RADIUS, PAGE_WIDTH, TILE_HEIGHT, TILE_IMAGE_SIZE } from './collectionLayout';
import { CollectionTile } from './CollectionTile';
import type { Collection, CollectionAnalytics } from './types';

export interface GridLook {
  style?: StyleProp<ViewStyle>;
  showHeader?: boolean;
  freezeCategoryHeaderTextSize?: boolean;
  fontSize?: number;
}

interface Props extends GridLook {
  collection: Pick<Collection, 'id' | 'name' | 'source' | 'position'>;
  products: CardProduct[];
  analytics?: CollectionAnalytics;
  /** The header or "See All" was pressed; `click` describes that for the event. */
  onOpen: (click: EventProperties) => void;
}

const INSET = (TILE_HEIGHT - TILE_IMAGE_SIZE) / 2;

/** Fills what the products leave of the last column. */
const SeeAllTile = ({ tiles, onPress }: { tiles: number; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    onPress={onPress}
    style={{ width: PAGE_WIDTH, height: tiles * TILE_HEIGHT, paddingVertical: INSET }}
    testID="seeAllTile"
  >
    <View style={[s.flx_i, s.aic, s.jcc, s.bg_gray96, { borderRadius: IMAGE_RADIUS }]}>
      <LMText I18nId="productCollection.seeAll" style={s.b} />
    </View>
  </TouchableOpacity>
);

/** The products in columns of two, paged sideways. It brings its side margins. */
export const ProductTileGrid = ({
  collection,
  products,
  analytics,
  onOpen,
  style,
  showHeader = false,
  freezeCategoryHeaderTextSize = false,
  fontSize,
}: Props) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { manageAffiliateCookie } = useWebViewAffiliateCookie();
  if (products.length === 0) return null;

  const open = (clickObject: string) => {
    const shop = getStoreByStoreId(products[0].storeId ?? '')(store.getState());
    const { flightId: _flightId, ...placement } = placementOf(analytics);
    onOpen({
      ...placement,
      clickObject,
      merchantId: analytics?.merchantId,
      merchantName: analytics?.merchantName,
      shopUrl: shop && getStoreUrl(shop),
      storeId: shop?.id,
    });
  };

  const openProduct = (product: CardProduct) => {
    const state = store.getState();
    trackAndOpenURL({
      ...placementOf(analytics),
      product,
      categoryName: collection.name,
      collectionName: collection.name,
      categoryId: collection.id,
      collectionId: collection.id,
      collectionSource: collection.source,
      position: collection.position,
      countryCode: getCountryCode(state),
      httpCorrelationId: getHttpCorrelationId(state),
      shopRecentlyViewedItemsEnabled: getShopRecentlyViewedItemsEnabled(state),
      dispatch,
      manageAffiliateCookie,
    });
  };

  const columns = Array.from({ length: Math.floor(products.length / 2) + 1 }, (_, index) =>
    products.slice(2 * index, 2 * index + 2),
  );
  return (
    <View style={style}>
      {showHeader ? (
        <CategoryHeader
          categoryName={collection.name}
          fontSize={fontSize}
          freezeCategoryHeaderTextSize={freezeCategoryHeaderTextSize}
          onPress={() => open('Header Button')}
          style={[s.mh3, { minHeight: 55 }]}
        />
      ) : null}
      <ScrollView
        horizontal
        contentContainerStyle={s.ph3}
        decelerationRate="fast"
        scrollEventThrottle={200}
        showsHorizontalScrollIndicator={false}
        snapToInterval={PAGE_WIDTH}
      >
        {columns.map(column => (
          <View key={column[0]?.id ?? 'See All'}>
            {column.map(product => (
              <CollectionTile
                key={product.id}
                product={product}
                onPress={() => openProduct(product)}
              />
            ))}
            {column.length < 2 ? (
              <SeeAllTile tiles={2 - column.length} onPress={() => open('See All')} />
            ) : null}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};
