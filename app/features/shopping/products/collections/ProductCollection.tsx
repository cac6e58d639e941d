import { useEffect, useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';

import { withProfiler } from '#/core/analytics/withProfiler';
import { t } from '#/core/i18n/I18n';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { TWO_COLUMNS } from '#/features/shopping/stores/catalog/gridLayout';
import { listCollectionProducts } from '../actions';
import { ProductCard } from '../cards/ProductCard';
import type { CardProduct } from '../cards/types';
import { getIsFetchingProducts, getProductItemsForCategory } from '../selectors';
import { placementOf } from './collectionEvents';
import { CollectionHeading } from './CollectionHeading';
import type { CollectionAnalytics } from './types';

interface Props {
  id?: string;
  name?: string | null;
  slug?: string;
  /** Shown in place of the listed ones. */
  products?: CardProduct[] | null;
  source?: string | null;
  analytics?: CollectionAnalytics;
  productIds?: string[];
}

const MAX_PRODUCTS = 100;
const DEFAULT_ANALYTICS = { context: "Collection's Product List Page" };

const useListing = (key: string, slug: string) => {
  const dispatch = useAppDispatch();
  const [askedKey, setAskedKey] = useState<string>();
  useEffect(() => {
    dispatch(listCollectionProducts(key, slug));
    // oxlint-disable-next-line react/set-state-in-effect -- until it has asked, the page is loading
    setAskedKey(key);
  }, [dispatch, key, slug]);
  return {
    isLoading: useAppSelector(getIsFetchingProducts) || askedKey !== key,
    listed: useAppSelector(useMemo(() => getProductItemsForCategory(key, MAX_PRODUCTS), [key])),
    listedName: useAppSelector(state => state.products.collectionName),
    hasFailed: useAppSelector(state => state.products.errorMessage !== null),
    listAgain: () => dispatch(listCollectionProducts(key, slug)),
  };
};

export const ProductCollection = withProfiler(function ProductCollection({
  id,
  name,
  slug = '',
  products,
  source = 'curated',
  analytics = DEFAULT_ANALYTICS,
}: Props) {
  const key = id || slug;
  const { isLoading, listed, listedName, hasFailed, listAgain } = useListing(key, slug);
  useBackButton(useGoBack());
  // A link may put a text here.
  const shown: CardProduct[] = Array.isArray(products) ? products : listed;
  const title = name ?? listedName;

  if (isLoading) return <LMActivityIndicator style={[s.asc, { marginTop: 64 }]} />;
  if (shown.length === 0) {
    return (
      <View style={[s.flx_i, s.jcc, s.pa4]}>
        <LMText I18nId="shop.productCollection.empty" style={s.tc} />
        {hasFailed ? (
          <LMBlueLink I18nId="sharedComponents.tryAgain" onPress={listAgain} style={[s.f5, s.tc]} />
        ) : null}
      </View>
    );
  }
  return (
    <FlatList
      {...TWO_COLUMNS}
      data={shown}
      ListHeaderComponent={
        <CollectionHeading
          title={title}
          count={t('productCollection.productCount', { count: shown.length })}
        />
      }
      renderItem={({ item, index }) => (
        <ProductCard
          {...placementOf(analytics)}
          product={item}
          position={index}
          categoryId={key}
          collectionId={key}
          categoryName={title ?? undefined}
          collectionName={title}
          collectionSource={source}
          isDesignV2
        />
      )}
      showsVerticalScrollIndicator={false}
      testID="collectionProducts"
    />
  );
}, 'ProductCollectionModal');
