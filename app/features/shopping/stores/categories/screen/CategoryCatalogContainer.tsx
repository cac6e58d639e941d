import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { STOREFRONT_ENTRYPOINT_CATEGORY_SLUG } from '#/core/config/shopDirectory';
import { getMerchantsAffiliateDisclaimerEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { PromoEventsContainer } from '#/features/rewards/promoEvents/components/PromoEventsContainer';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import { listCategoryProducts } from '#/features/shopping/products/actions';
import { ProductCatalog } from '#/features/shopping/products/catalog/ProductCatalog';
import { getProductsForCategory, getProductsState } from '#/features/shopping/products/selectors';
import { listCategoryStores } from '../../actions';
import type { OfferPress } from '../../cards/types';
import { CatalogBackButton } from '../../catalog/CatalogBackButton';
import { StoreCatalog } from '../../catalog/StoreCatalog';
import { getActiveStoreFilters, getErrorMessage } from '../../selectors';
import type { Category, CategoryScreenTab } from '../types';
import { getCatalogStores } from './catalogStores';
import { isRecommended } from './categoryKinds';
import { type CategoryListing, getAreStoresDue } from './useCategoryListing';

interface Props extends CategoryListing {
  selectedCategory: Category;
  categorySlug?: string;
  context?: string;
  pageTitle?: string;
  backTitle?: string;
  /** The screen draws the header and the controls. */
  productsOnBrowseEnabled: boolean;
  displayOfferFilter?: boolean;
  footerStyle?: StyleProp<ViewStyle>;
  mapModalProps?: Record<string, unknown>;
}

const Footer = ({ html, style }: { html?: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[s.mh3, s.mb3, style]}>
    {html ? <LMHtmlText html={html} fontSize={sizes.f7} color={palette.gray60} /> : null}
  </View>
);

const PROMO_MARGIN = 1.2 * sizes.mh3;

const sharedProps = (props: Props) => ({
  titleText: props.selectedCategory.name,
  categoryName: props.selectedCategory.name,
  backTitle: props.backTitle ?? t('categories.shop'),
  context: props.context,
  pageTitle: props.pageTitle,
  productsOnBrowseEnabled: props.productsOnBrowseEnabled,
  listHeader: (
    <PromoEventsContainer
      categoryId={props.selectedCategory.id}
      marginHorizontal={PROMO_MARGIN}
      style={s.mb3}
    />
  ),
});

const StoresCatalog = (props: Props) => {
  const { selectedCategory: category, categorySlug, shouldFetchStores } = props;
  const { id, name, pageDescription } = category;
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const filters = useAppSelector(getActiveStoreFilters);
  const stores = useAppSelector(
    useMemo(
      () => getCatalogStores(category, filters, categorySlug),
      [category, filters, categorySlug],
    ),
  );
  const featured = useAppSelector(
    state => state.store.featuredCategoryStores[Number.parseInt(id, 10)],
  );
  const hasNextPage = useAppSelector(state => Boolean(state.store.links[id]?.next));
  const isFetching = useAppSelector(state => state.store.isFetching);
  const errorMessage = useAppSelector(getErrorMessage);
  const showsDescription = useAppSelector(getMerchantsAffiliateDisclaimerEnabled) && !hasNextPage;
  const onOfferPress = useMemo<OfferPress>(
    () => (offering, context, inAppBrowser) =>
      handleOfferPress(offering, context, inAppBrowser, name),
    [name],
  );

  // Stores that have arrived stay in sight, whatever else has failed.
  if (errorMessage && shouldFetchStores && props.hasAsked && !isFetching) {
    return (
      <>
        {props.productsOnBrowseEnabled ? null : (
          <CatalogBackButton text={sharedProps(props).backTitle} onPress={goBack} />
        )}
        <LMLoadFailure message={errorMessage} onRetry={props.loadStoresAndProducts} />
      </>
    );
  }

  // A change that makes the stores due is listed by the screen.
  const listAgain = () => {
    if (!isRecommended(category) && !getAreStoresDue(store.getState(), category))
      dispatch(listCategoryStores(category));
  };
  const fetchNextPage = () => {
    if (hasNextPage && !store.getState().store.isFetching)
      dispatch(listCategoryStores(category, true));
  };
  return (
    <StoreCatalog
      {...sharedProps(props)}
      stores={stores}
      featuredStores={featured && Object.values(featured)}
      type={props.context === 'in-store' ? 'in-store' : 'default'}
      categorySlug={categorySlug}
      hideControls={props.productsOnBrowseEnabled}
      displayStoreListControls={
        !isRecommended(category) && categorySlug !== STOREFRONT_ENTRYPOINT_CATEGORY_SLUG
      }
      displayOfferFilter={props.displayOfferFilter}
      mapModalProps={props.mapModalProps}
      isFetchingInitially={shouldFetchStores}
      fetchNextPage={fetchNextPage}
      onFilterChange={listAgain}
      onOfferPress={onOfferPress}
      listFooter={
        <Footer html={showsDescription ? pageDescription : undefined} style={props.footerStyle} />
      }
    />
  );
};

const ProductsCatalog = (props: Props) => {
  const { selectedCategory: category, shouldFetchProducts } = props;
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const products = useAppSelector(useMemo(() => getProductsForCategory(category), [category]));
  const { isFetching, errorMessage, links } = useAppSelector(getProductsState);
  const hasNextPage = Boolean(links[category.id]?.next);

  if (errorMessage && shouldFetchProducts && props.hasAsked && !isFetching) {
    const retry = () => dispatch(listCategoryProducts(category));
    return <LMLoadFailure message={errorMessage} onRetry={retry} />;
  }

  const fetchNextPage = () => {
    const current = getProductsState(store.getState());
    if (hasNextPage && !current.isFetching && !current.isFetchingPagination)
      dispatch(listCategoryProducts(category, true, false));
  };
  return (
    <ProductCatalog
      {...sharedProps(props)}
      products={products}
      category={category}
      categoryId={category.id}
      isFetchingInitially={shouldFetchProducts}
      fetchNextPage={fetchNextPage}
      listFooter={
        <Footer
          html={hasNextPage ? undefined : category.pageDescription}
          style={props.footerStyle}
        />
      }
    />
  );
};

export const CategoryCatalogContainer = ({
  itemType,
  ...props
}: Props & { itemType: CategoryScreenTab }) => (
  <LMErrorBoundary>
    {itemType === 'stores' ? <StoresCatalog {...props} /> : <ProductsCatalog {...props} />}
  </LMErrorBoundary>
);
