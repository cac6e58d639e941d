import type { ReactNode } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';

import { isProductsOnBrowseFiltersEnabled } from '#/core/featureFlags/productFeatureGates';
import { isShortPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PAGING_THRESHOLD, TWO_COLUMNS } from '#/features/shopping/stores/catalog/gridLayout';
import { PagingFooter } from '#/features/shopping/stores/catalog/PagingFooter';
import { ProductCard } from '../cards/ProductCard';
import type { ProductRecord } from '../types';
import { NoMatchesFound } from './NoMatchesFound';

export interface ProductListProps {
  products?: ProductRecord[];
  fetchNextPage?: () => void;
  context?: string;
  pageTitle?: string;
  categoryName?: string;
  categoryId?: string;
  listHeader?: ReactNode;
  listFooter?: ReactNode;
}

interface Props extends ProductListProps {
  onFilterReset?: () => void;
  /** A further page is loading. */
  isFetching?: boolean;
  scrollContentStyle?: StyleProp<ViewStyle>;
}

const PICTURE_SIZE = isShortPhone ? 48 : 120;

const NoProducts = ({ onFilterReset }: Pick<Props, 'onFilterReset'>) =>
  isProductsOnBrowseFiltersEnabled() ? (
    <View style={s.mh3}>
      <NoMatchesFound
        i18nId="products.grid.noMatchesExpandInstructions"
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
      />
      <LMButton type="primary-dark" semiRounded onPress={onFilterReset}>
        {t('categories.filters.clearFilters')}
      </LMButton>
    </View>
  ) : (
    <LMText I18nId="products.grid.noResults" style={[s.b, s.f3, s.lh_f3, s.mh3, s.mt4]} />
  );

export const ProductGrid = ({
  products = [],
  onFilterReset,
  fetchNextPage,
  isFetching,
  scrollContentStyle,
  listHeader,
  listFooter,
  categoryName = '',
  ...placement
}: Props) => (
  <FlatList
    {...TWO_COLUMNS}
    data={products}
    renderItem={({ item, index }) => (
      <ProductCard
        {...placement}
        product={item}
        position={index}
        categoryName={categoryName}
        isDesignV2
      />
    )}
    ListHeaderComponent={<View style={s.pt2}>{listHeader}</View>}
    ListEmptyComponent={<NoProducts onFilterReset={onFilterReset} />}
    ListFooterComponent={<PagingFooter isFetching={isFetching}>{listFooter}</PagingFooter>}
    contentContainerStyle={scrollContentStyle}
    onEndReached={() => fetchNextPage?.()}
    onEndReachedThreshold={PAGING_THRESHOLD}
    // On a short phone the button that clears the filters may lie below the edge.
    scrollEnabled={products.length > 0 || isShortPhone}
    testID="productGrid"
  />
);
