import { type StyleProp, View, type ViewStyle } from 'react-native';

import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import {
  getGhostCardStoreGridRedesignEnabled,
  getIsProductsDynamicRenderEnabled,
  getShopDirectoryInStoreEnabled,
} from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { GHOST_CARD_CATEGORY_SLUG } from '#/features/shopping/singleUseCard/constants';
import { getActiveStoreFilters, getIsFetchingPagination } from '../selectors';
import { CatalogHeader, type CatalogHeaderProps } from './CatalogHeader';
import { CatalogLoader } from './CatalogLoader';
import { SlidingFilterBar } from './SlidingFilterBar';
import { StoreCatalogControls } from './StoreCatalogControls';
import { StoreGrid, type StoreListProps } from './StoreGrid';

export interface StoreCatalogProps extends StoreListProps, CatalogHeaderProps {
  /** No header and no filter bar. */
  hideControls?: boolean;
  displayStoreListControls?: boolean;
  /** After every change of filter or sort, and after a reset. */
  onFilterChange?: () => void;
  isFetchingInitially?: boolean;
  hasLocations?: boolean;
  /** The params of the map. */
  mapModalProps?: Record<string, unknown>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The screen around it draws the header and the controls. */
  productsOnBrowseEnabled?: boolean;
}

const BAR_OFFSET = Math.round(1.5 * sizes.mt4);

/** Its screen keeps it clear of the status bar. */
export const StoreCatalog = ({
  titleText,
  backTitle,
  backAction,
  hideBackButton,
  hideControls,
  displayStoreListControls,
  onFilterChange,
  isFetchingInitially,
  hasLocations = true,
  mapModalProps,
  containerStyle,
  productsOnBrowseEnabled,
  featuredStores,
  type = 'default',
  ...list
}: StoreCatalogProps) => {
  const { stores = [], context, categorySlug } = list;
  const isFetching = useAppSelector(({ store }) => store.isFetching || store.isFetchingSearch);
  const isPaging = useAppSelector(getIsFetchingPagination);
  const isFiltered = useAppSelector(getActiveStoreFilters).length > 0;
  const isGuest = useAppSelector(getIsGuest);
  const hasInStore = useAppSelector(getShopDirectoryInStoreEnabled);
  const hasHeader = !useAppSelector(getIsProductsDynamicRenderEnabled) && !hideControls;
  const isGhostCardGrid =
    useAppSelector(getGhostCardStoreGridRedesignEnabled) &&
    categorySlug === GHOST_CARD_CATEGORY_SLUG;

  const isLoading = Boolean(isFetching || isFetchingInitially) && !isPaging;
  const hasBar = hasHeader && displayStoreListControls;
  const areAllSingleUse = stores.length > 0 && stores.every(store => store.isSingleUseCardStore);
  const mayBeVisited = hasInStore && !areAllSingleUse;
  const leavesMapToScreen =
    productsOnBrowseEnabled && context !== 'search' && context !== 'in-store';

  return (
    <View style={[s.flx_i, s.bg_white, isGhostCardGrid && s.mt2, containerStyle]}>
      {hasHeader ? (
        <CatalogHeader
          {...{ titleText, backTitle, backAction, hideBackButton }}
          style={categorySlug === STOREFRONT_ENTRYPOINT_CATEGORY_SLUG && { paddingBottom: 24 }}
        />
      ) : null}
      <View style={[s.flx_i, s.of_hidden]}>
        {isLoading ? (
          <CatalogLoader testID="store-catalog-loading-indicator" />
        ) : (
          <StoreGrid
            {...list}
            type={type}
            featuredStores={isFiltered ? undefined : featuredStores}
            isFetching={isPaging}
            storeGridOffset={hasBar ? BAR_OFFSET : 0}
            onFilterReset={onFilterChange}
            isGhostCardStoreGridRedesignEnabled={isGhostCardGrid}
          />
        )}
        {hasBar ? (
          <SlidingFilterBar isHidden={isLoading}>
            <StoreCatalogControls
              displayOfferFilter={list.displayOfferFilter}
              displayInStoreFilter={mayBeVisited && type !== 'in-store'}
              displayInStoreMapButton={
                mayBeVisited && !isGuest && hasLocations && !leavesMapToScreen
              }
              onPressInStore={() =>
                NavigationService.navigate('storeLocationsModal', mapModalProps)
              }
              onFilterChange={onFilterChange}
              categoryName={list.categoryName}
            />
          </SlidingFilterBar>
        ) : null}
      </View>
    </View>
  );
};
