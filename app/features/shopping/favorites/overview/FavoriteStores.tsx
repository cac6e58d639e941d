import { memo } from 'react';
import { FlatList } from 'react-native';

import { getInAppBrowserEnabled, getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { getScaledHeight } from '#/core/helpers/screen';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { HasFailed } from '#/core/state/loading/selectors';
import { s } from '#/core/styles/tachyons';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import { StoreCard } from '#/features/shopping/stores/cards/StoreCard';
import { CatalogLoader } from '#/features/shopping/stores/catalog/CatalogLoader';
import { FETCH_FAVORITES_REQUEST, fetchFavoritesRequest } from '../actions';
import { FAVORITES_CATEGORY_NAME } from '../constants';
import { getHasDoneFirstFetch } from '../selectors';
import { FavoritesEmpty } from './FavoritesEmpty';
import type { FavoriteStore } from './useFavoriteStores';

const CONTEXT = 'stores';
const redesignedSpacing = { marginBottom: getScaledHeight(10) };

const FavoriteStoreCard = memo(function FavoriteStoreCard({
  store,
  position,
}: {
  store: FavoriteStore;
  position: number;
}) {
  const isRedesigned = useAppSelector(getStoreCardRedesignV2);
  const inAppBrowser = useAppSelector(getInAppBrowserEnabled);
  return (
    <StoreCard
      item={store}
      position={position}
      context={CONTEXT}
      categoryName={FAVORITES_CATEGORY_NAME}
      offerPress={() =>
        handleOfferPress(store, CONTEXT, inAppBrowser, FAVORITES_CATEGORY_NAME, position)
      }
      style={isRedesigned ? redesignedSpacing : s.mv2}
    />
  );
});

export const FavoriteStores = ({ stores }: { stores: FavoriteStore[] }) => {
  const dispatch = useAppDispatch();
  const hasDoneFirstFetch = useAppSelector(getHasDoneFirstFetch);
  const hasFailed = useAppSelector(state => HasFailed(state, FETCH_FAVORITES_REQUEST));
  if (stores.length === 0) {
    if (hasDoneFirstFetch) return <FavoritesEmpty />;
    if (!hasFailed) return <CatalogLoader />;
    return <LMLoadFailure onRetry={() => dispatch(fetchFavoritesRequest())} />;
  }
  return (
    <FlatList
      data={stores}
      keyExtractor={({ id }) => id}
      numColumns={2}
      columnWrapperStyle={s.jcsb}
      contentContainerStyle={s.pa3}
      initialNumToRender={4}
      windowSize={5}
      renderItem={({ item, index }) => <FavoriteStoreCard store={item} position={index} />}
      testID="favoriteStores"
    />
  );
};
