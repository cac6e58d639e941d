import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  CatalogHeader,
  type CatalogHeaderProps,
} from '#/features/shopping/stores/catalog/CatalogHeader';
import { CatalogLoader } from '#/features/shopping/stores/catalog/CatalogLoader';
import { clearCategoryFilters, listCategoryProducts } from '../actions';
import { getIsFetchingProducts } from '../selectors';
import { ProductGrid, type ProductListProps } from './ProductGrid';

interface Props extends ProductListProps, Omit<CatalogHeaderProps, 'hideBackButton'> {
  category?: { id: string; slug: string };
  containerStyle?: StyleProp<ViewStyle>;
  isFetchingInitially?: boolean;
  /** The screen around it draws the header. */
  productsOnBrowseEnabled?: boolean;
}

export const ProductCatalog = ({
  titleText,
  backTitle,
  backAction,
  category,
  containerStyle,
  isFetchingInitially,
  productsOnBrowseEnabled,
  ...list
}: Props) => {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(getIsFetchingProducts);
  const isPaging = useAppSelector(({ products }) => products.isFetchingPagination);

  const resetFilters = () => {
    dispatch(clearCategoryFilters());
    if (category) dispatch(listCategoryProducts(category, false, true, true));
  };
  return (
    <View style={[s.flx_i, s.bg_white, containerStyle]}>
      {productsOnBrowseEnabled ? null : <CatalogHeader {...{ titleText, backTitle, backAction }} />}
      {(isFetching || isFetchingInitially) && !isPaging ? (
        <CatalogLoader testID="product-catalog-loading-indicator" />
      ) : (
        <ProductGrid {...list} isFetching={isPaging} onFilterReset={resetFilters} />
      )}
    </View>
  );
};
