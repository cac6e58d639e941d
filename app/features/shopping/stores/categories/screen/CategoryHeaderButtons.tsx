import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import { isProductsOnBrowseFiltersEnabled } from '#/core/featureFlags/productFeatureGates';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMCategoryFilterButton } from '#/core/sharedComponents/buttons/LMCategoryFilterButton';
import { LMCategoryMapButton } from '#/core/sharedComponents/buttons/LMCategoryMapButton';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { getActiveProductCategoryFilters } from '#/features/shopping/products/selectors';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';
import { getActiveStoreFilters } from '../../selectors';
import type { Category, CategoryScreenTab } from '../types';
import { isRecommended } from './categoryKinds';

interface Props {
  category: Category;
  slug?: string;
  tab: CategoryScreenTab;
  context?: string;
  displayOfferFilter: boolean;
  /** The older header has the stores' filter button alone. */
  isDynamic: boolean;
}

export const getProductFilterCount = (state: RootState) =>
  Object.values(getActiveProductCategoryFilters(state)).filter(Boolean).length;

export const CategoryHeaderButtons = ({
  category,
  slug,
  tab,
  context,
  displayOfferFilter,
  isDynamic,
}: Props) => {
  const storeFilterCount = useAppSelector(getActiveStoreFilters).length;
  const productFilterCount = useAppSelector(getProductFilterCount);
  const isOnlineOnly = useAppSelector(getIsGuest) || slug === GHOST_CARD_CATEGORY_SLUG;
  const isStores = tab === 'stores';
  const count = isStores ? storeFilterCount : productFilterCount;

  const canFilter = isStores
    ? !isRecommended(category) && slug !== STOREFRONT_ENTRYPOINT_CATEGORY_SLUG
    : isDynamic && isProductsOnBrowseFiltersEnabled();
  if (!canFilter) return null;

  const log = (event: string) => amplitudeClient.logEventWithProps(event, { context, slug, tab });
  const openFilters = () => {
    log('ShopDirectory - Category Store Filter - Click');
    const params = {
      context,
      displayOfferFilter,
      hideInStoreFilter: isOnlineOnly,
      category,
      isCategoryScreen: true,
    };
    if (isStores) NavigationService.navigate('categoryScreenFiltersModal', params);
    else NavigationService.navigate('productSearchFiltersModal', params);
  };
  const openMap = () => {
    log('ShopDirectory - Category In-Store Map Filter - Click');
    NavigationService.navigate('storeLocationsModal', { categorySlug: category.slug });
  };
  return (
    <View style={[s.flx_row, s.aic, s.mr3]}>
      {isDynamic && isStores && !isOnlineOnly ? (
        <LMCategoryMapButton onPress={openMap} style={s.mr3} />
      ) : null}
      <LMCategoryFilterButton
        onPress={openFilters}
        areFiltersSelected={count > 0}
        numActiveFilters={count}
        isInStore={isStores && context === 'in-store'}
      />
    </View>
  );
};
