/*
 * Lays out the part of a storefront page below its profile, from data held in the store. It asks
 * for personalized products when their feature is on, then draws an ad carousel, the suggested
 * products and the storefront's own collections. Those collections come by one of two ways: with
 * the manager flag on, each one in the storefront is drawn with the products it already holds;
 * otherwise a list component gets slugs from the flag's settings. The visit passed in feeds the
 * analytics of the product sections.
 */
import { memo, useEffect, useMemo } from 'react';

import { t } from '#/core/i18n/I18n';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { ADS_STOREFRONT_AD_SLOT1 } from '#/features/shopping/ads/constants';
import { fetchPersonalizedProductSets } from '../actions';
import {
  getPersonalizedProductSets,
  isFetchDataFromStorefrontManager,
  isPersonalizedSetsFeatureEnabled,
} from '../selectors';
import type { CombinedStorefront, StorefrontStore, StorefrontVisit } from '../types';
import { StorefrontAdsProductCollection } from './StorefrontAdsProductCollection';
import { StorefrontProductCollectionList } from './StorefrontProductCollectionList';
import { StorefrontsAdsContainer } from './StorefrontsAdsContainer';

interface Props {
  storeId: string;
  store?: StorefrontStore;
  storefront: CombinedStorefront | null;
  visit: StorefrontVisit;
}

/** All that lies under the profile. */
export const StorefrontSections = memo(function StorefrontSections({
  storeId,
  store,
  storefront,
  visit,
}: Props) {
  const dispatch = useAppDispatch();
  const isManaged = useAppSelector(isFetchDataFromStorefrontManager);
  const isPersonalized = useAppSelector(isPersonalizedSetsFeatureEnabled);
  const suggested = useAppSelector(getPersonalizedProductSets);
  useEffect(() => {
    // The flag is a dependency too, so suggestions are still requested if it turns on after the
    // first drawing. A new storeId requests them again.
    if (isPersonalized) dispatch(fetchPersonalizedProductSets(storeId));
  }, [dispatch, isPersonalized, storeId]);

  // The later keys win over the spread ones, so actionArea from the visit is replaced here. The
  // visit's categoryName is also kept as originalCategoryName, which leaves the name the consumer
  // came from at hand beside the collection's own. The object stays the same one for as long as
  // the visit does.
  const analytics = useMemo(
    () => ({
      ...visit.analytics,
      actionArea: 'Product Collection',
      campaignId: visit.adEvent?.campaignId,
      flightId: visit.adEvent?.flightId,
      originalCategoryName: visit.analytics.categoryName,
    }),
    [visit],
  );
  // Filled for a storefront built from the flag. Without a storefront it is undefined, and the
  // list below gets undefined for its order and slugs.
  const settings = storefront?.collections_shop;
  return (
    <>
      <LMErrorBoundary fallback={null}>
        <StorefrontsAdsContainer
          slotName={ADS_STOREFRONT_AD_SLOT1}
          storeId={storeId}
          store={store}
          visit={visit}
        />
      </LMErrorBoundary>
      <StorefrontAdsProductCollection
        category={t('storefronts.personalizedHeader')}
        store={store}
        products={suggested}
        analytics={{ ...analytics, collectionSource: 'personalized' }}
      />
      {isManaged ? (
        storefront?.collections?.map(collection => (
          <StorefrontAdsProductCollection
            key={collection.id}
            category={collection.name}
            store={store}
            products={collection.products}
            collection={collection}
            analytics={{ ...analytics, collectionSource: 'curated' }}
          />
        ))
      ) : (
        <StorefrontProductCollectionList
          collectionOrder={settings?.order}
          slug={settings?.slugName}
          slugList={settings?.slugList}
          store={store}
          analytics={analytics}
        />
      )}
    </>
  );
});
