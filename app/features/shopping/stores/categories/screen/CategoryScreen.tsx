import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { withProfiler } from '#/core/analytics/withProfiler';
import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import {
  isProductsOnBrowseEnabled,
  isProductsOnBrowseFiltersEnabled,
  isProductsUseProductSearchEnabled,
} from '#/core/featureFlags/productFeatureGates';
import { getIsProductsDynamicRenderEnabled } from '#/core/featureFlags/selectors';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { TAB_BAR_HEIGHT } from '#/core/navigation/tabBarHeight';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  checkShowProductsEducationModal,
  clearCategoryFilters,
  listCategoryProducts,
} from '#/features/shopping/products/actions';
import { ProductsEducationModal } from '#/features/shopping/products/catalog/ProductsEducationModal';
import {
  getCategoryProductList,
  getIsFetchingInitialProducts,
  getShowProductsEducationModal,
} from '#/features/shopping/products/selectors';
import { useSearchPlace } from '#/features/shopping/search/useSearchPlace';
import { CatalogBackButton } from '../../catalog/CatalogBackButton';
import { CatalogLoader } from '../../catalog/CatalogLoader';
import { FittedTitle } from '../../catalog/FittedTitle';
import { ShopItemTabs } from '../../catalog/ShopItemTabs';
import type { Category, CategoryScreenTab } from '../types';
import { CategoryCatalogContainer } from './CategoryCatalogContainer';
import { CategoryHeaderButtons, getProductFilterCount } from './CategoryHeaderButtons';
import { useCategoryListing } from './useCategoryListing';
import { useCategoryTab } from './useCategoryTab';
import { useChosenCategory } from './useChosenCategory';

interface Props {
  selectedCategory?: Category;
  categorySlug?: string;
  tab?: CategoryScreenTab;
  /** Where it was opened from. */
  context?: string;
  displayOfferFilter?: boolean;
  backTitle?: string;
  pageTitle?: string;
}

/** With no more products than these, a category shows its stores alone. */
const FEW_PRODUCTS = 6;

const CategoryPage = ({
  selectedCategory,
  categorySlug,
  tab: askedTab,
  context,
  displayOfferFilter = true,
  backTitle,
  pageTitle,
}: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { bottom } = useSafeAreaInsets();
  const { category, slug, isListLoading, hasFailed, retry } = useChosenCategory(
    selectedCategory,
    categorySlug,
  );
  const isDynamic = useAppSelector(getIsProductsDynamicRenderEnabled);
  const isFetchingFirstProducts = useAppSelector(getIsFetchingInitialProducts);
  const isEducationDue = useAppSelector(getShowProductsEducationModal);
  const hasProductFilters = useAppSelector(getProductFilterCount) > 0;
  const hasListedProducts = useAppSelector(state =>
    Boolean(getCategoryProductList(state, category?.id)),
  );
  const hasManyProducts = useAppSelector(
    ({ products }) => (products.fetchedIds[category?.id ?? '']?.length ?? 0) > FEW_PRODUCTS,
  );

  const browsesProducts = isProductsOnBrowseEnabled(slug) && context !== 'in-store';
  const listsProducts = browsesProducts && slug !== STOREFRONT_ENTRYPOINT_CATEGORY_SLUG;
  const listing = useCategoryListing(category, listsProducts);

  // Clearing the filters lists anew, and the tabs must not go meanwhile.
  const isRelisting = hasListedProducts && listing.shouldFetchProducts;
  const hasProducts =
    browsesProducts &&
    (!isDynamic || (listsProducts && (hasManyProducts || hasProductFilters || isRelisting)));
  const [tab, setTab] = useCategoryTab({ asked: askedTab, hasProducts, slug, context });

  useEffect(() => {
    dispatch(checkShowProductsEducationModal());
  }, [dispatch]);

  const backText = backTitle ?? t('tabBar.shop');
  const awaitsProducts =
    isDynamic &&
    context === 'category-preview' &&
    listing.shouldFetchProducts &&
    !hasListedProducts &&
    (isFetchingFirstProducts || !listing.hasAsked);
  if (!category || isListLoading || awaitsProducts) {
    return (
      <>
        <CatalogBackButton text={backText} onPress={goBack} />
        {hasFailed ? <LMLoadFailure onRetry={retry} /> : <CatalogLoader />}
      </>
    );
  }

  const hasOwnHeader = isDynamic || browsesProducts;
  const liesAboveTabBar = isIOS && hasProducts && context !== 'category-deeplink';
  const renderCatalog = (itemType: CategoryScreenTab) => (
    <CategoryCatalogContainer
      {...listing}
      {...{ itemType, context, pageTitle, backTitle, displayOfferFilter }}
      selectedCategory={category}
      categorySlug={slug}
      productsOnBrowseEnabled={hasOwnHeader}
      mapModalProps={{ categorySlug: category.slug }}
      footerStyle={liesAboveTabBar && { paddingBottom: 1.29 * (TAB_BAR_HEIGHT + bottom) }}
    />
  );
  if (!hasOwnHeader) return renderCatalog('stores');

  const leave = () => {
    if (isDynamic && hasProducts && hasProductFilters && isProductsOnBrowseFiltersEnabled()) {
      dispatch(clearCategoryFilters());
      dispatch(listCategoryProducts(category));
    }
    goBack();
  };
  return (
    <>
      <View style={[s.flx_row, s.aic, s.jcsb]}>
        <CatalogBackButton text={backText} onPress={leave} />
        <CategoryHeaderButtons
          {...{ category, slug, tab, context, displayOfferFilter, isDynamic }}
        />
      </View>
      <FittedTitle text={category.name} style={s.mh3} />
      <ShopItemTabs
        tab={tab}
        onTabChange={setTab}
        renderTab={renderCatalog}
        hasProducts={hasProducts}
      />
      {hasProducts && isEducationDue && isProductsUseProductSearchEnabled() ? (
        <ProductsEducationModal />
      ) : null}
    </>
  );
};

export const CategoryScreen = withProfiler(function CategoryScreen(props: Props) {
  const { top } = useSafeAreaInsets();
  useSearchPlace(props.context === 'in-store' ? 'in-store' : 'shop');
  return (
    <View style={[s.flx_i, s.bg_white, { paddingTop: top }]} testID="categoryScreen">
      {/* A link may put another category or tab in the place of the open one. */}
      <CategoryPage
        key={`${props.selectedCategory?.id} ${props.categorySlug} ${props.tab}`}
        {...props}
      />
    </View>
  );
}, 'CategoryScreen');
