import { type StyleProp, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { s } from '#/core/styles/tachyons';
import { HEADER_STYLE } from '#/features/shopping/stores/carousels/FeedCategoryHeader';
import { COLLECTION_CLICK, GROUP_CLICK } from './collectionEvents';
import { navigateToProductCollection } from './openCollection';
import { ProductCollectionCarousel } from './ProductCollectionCarousel';
import { ProductCollectionGrid } from './ProductCollectionGrid';
import type { Collection, CollectionOrigin } from './types';

interface Props extends CollectionOrigin {
  item: Collection;
  headerStyle?: StyleProp<ViewStyle>;
}

const getCollectionHasProducts = (collection?: Collection | null) =>
  Boolean(collection?.products?.length);

/** A group of collections as a carousel, a single one as a grid. */
export const ProductCollectionBlockItem = ({ item, headerStyle, ...origin }: Props) => {
  const { analytics } = origin;
  const children = item.collections ?? [];
  const isGroup = children.length > 1;
  const single = children[0] ?? item;
  if (!isGroup && !getCollectionHasProducts(single)) return null;

  const open = () => {
    amplitudeClient.logEventWithProps(isGroup ? GROUP_CLICK : COLLECTION_CLICK, {
      collectionName: item.name,
      collectionId: item.id,
      clickObject: 'Header Button',
      position: item.position,
      context: analytics?.context,
      pageTitle: analytics?.pageTitle,
      pageSlug: analytics?.pageSlug,
    });
    if (!isGroup) {
      navigateToProductCollection(single);
      return;
    }
    NavigationService.navigate('productCollectionListModal', {
      productCollection: item,
      analytics,
    });
  };
  return (
    <View style={s.mb3}>
      <CategoryHeader categoryName={item.name} onPress={open} style={[HEADER_STYLE, headerStyle]} />
      {isGroup ? (
        <ProductCollectionCarousel {...origin} productCollections={children} />
      ) : (
        <ProductCollectionGrid {...origin} collection={single} />
      )}
    </View>
  );
};
