import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { getIsProductCollectionUpdatedTagEnabled } from '#/core/featureFlags/selectors';
import { CardBadgeColour, LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { checkShowProductCollectionUpdatedTag } from '../actions';
import { getShowProductCollectionUpdatedTag } from '../selectors';
import { CollectionImage } from './CollectionImage';
import { IMAGE_RADIUS, PAGE_WIDTH } from './collectionLayout';
import { openCollection } from './openCollection';
import { getProductShape } from './shapeCollectionProduct';
import type { Collection, CollectionOrigin } from './types';

interface Props extends CollectionOrigin {
  collection: Collection;
  style?: StyleProp<ViewStyle>;
}

const MOSAIC_SIZE = 5;
const GAP = 6;
const LARGE = (PAGE_WIDTH - 3 * GAP) / 2;
const SMALL = (LARGE - GAP) / 2;

const useUpdatedTag = ({ id, products, lastUpdated = null }: Collection) => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getIsProductCollectionUpdatedTagEnabled);
  useEffect(() => {
    if (isEnabled && id && products && products.length > MOSAIC_SIZE)
      dispatch(checkShowProductCollectionUpdatedTag(id, lastUpdated));
  }, [dispatch, isEnabled, id, products, lastUpdated]);
  return useAppSelector(getShowProductCollectionUpdatedTag(id)) && isEnabled;
};

export const ProductCollectionCard = memo(function ProductCollectionCard({
  collection,
  style,
  ...origin
}: Props) {
  const isUpdated = useUpdatedTag(collection);
  const { name, priceRange, totalProductCount, products = [] } = collection;
  if (products.length < MOSAIC_SIZE) return null;

  const image = (index: number, size = SMALL) => (
    <CollectionImage uri={getProductShape(products[index]).mainImage} size={size} />
  );
  const open = () =>
    openCollection(collection, origin, { clickObject: 'Collection', ...origin.analytics });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={open}
      style={[styles.card, style]}
      testID="productCollectionCard"
    >
      <View style={[s.bg_gray96, styles.row, styles.mosaic]}>
        <View>
          {image(0, LARGE)}
          {isUpdated ? (
            <View pointerEvents="none" style={[s.absolute, s.bottom_1, s.left_2]}>
              <LMCardBadge
                color={CardBadgeColour.Primary}
                i18nId="productCollection.updatedBadge"
              />
            </View>
          ) : null}
        </View>
        <View style={s.jcsb}>
          <View style={styles.row}>
            {image(1)}
            {image(2)}
          </View>
          <View style={styles.row}>
            {image(3)}
            {products.length === MOSAIC_SIZE ? (
              image(4)
            ) : (
              <View style={[s.bg_white, s.aic, s.jcc, styles.more]}>
                <LMText style={[s.b, s.gray40]}>{`+${Number(totalProductCount) - 4}`}</LMText>
              </View>
            )}
          </View>
        </View>
      </View>
      <LMText numberOfLines={1} style={[s.b, s.mt2]}>
        {name}
      </LMText>
      <LMText numberOfLines={1} style={[s.f6, styles.priceRange]}>
        {priceRange}
      </LMText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { width: PAGE_WIDTH },
  mosaic: { padding: GAP, borderRadius: 16 },
  row: { flexDirection: 'row', gap: GAP },
  more: { width: SMALL, height: SMALL, borderRadius: IMAGE_RADIUS },
  priceRange: { opacity: 0.6 },
});
