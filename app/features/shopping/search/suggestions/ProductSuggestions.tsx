import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { ShopItemGrid } from '#/features/shopping/products/catalog/ShopItemGrid';
import { getProductSearchError } from '#/features/shopping/products/selectors';
import { saveRecentSearch } from '../actions';
import { SearchFailure } from '../SearchFailure';
import { getCurrentSearch } from '../selectors';
import { getProductCount, getProductCountWithSponsored } from '../sponsored/productSelectors';
import { ViewedEvent } from '../ViewedEvent';
import { getAreProductsOutdated, getSuggestedProducts, SUGGESTED_PRODUCTS } from './selectors';
import { SuggestionsHeader } from './SuggestionsHeader';
import type { SectionProps } from './types';
import { productsViewed, sponsoredSuggestionsViewed } from './viewedEvents';

const SponsoredViewed = () =>
  useIsFocused() ? <ViewedEvent {...sponsoredSuggestionsViewed} /> : null;

export const ProductSuggestions = memo(function ProductSuggestions(props: SectionProps) {
  const { loading, context } = props;
  const store = useAppStore();
  const products = useAppSelector(getSuggestedProducts);
  const count = useAppSelector(getProductCount);
  const resultCount = useAppSelector(getProductCountWithSponsored);
  const hasFailed = useAppSelector(getProductSearchError) && !loading;
  const areOutdated = useAppSelector(getAreProductsOutdated);

  const openResults = () => {
    store.dispatch(saveRecentSearch());
    NavigationService.navigate('productSearchResults', { context });
    amplitudeClient.logEventWithProps('ShopDirectory - Search - Product Tab Click', {
      ...getCurrentSearch(store.getState()),
      context,
    });
  };

  const seeAll = (
    <LMButton
      type="primary-dark"
      semiRounded
      I18nId="search.seeAllProducts"
      interpolationValues={{ resultCount }}
      onPress={openResults}
      style={[s.mh3, s.mv2]}
      testID="seeAllProducts"
    />
  );
  return (
    <>
      <ViewedEvent {...productsViewed(context)} />
      <SponsoredViewed />
      <SuggestionsHeader
        kind="products"
        count={count}
        loading={loading}
        hasFailed={hasFailed}
        onPress={openResults}
      />
      {hasFailed && areOutdated ? (
        <SearchFailure />
      ) : (
        <ShopItemGrid
          shopItems={products}
          categoryName="product-suggestions"
          context={context === 'in-store' ? 'in-store-search-preview' : 'search-preview'}
          loading={loading}
          keyboardShouldPersistTaps="handled"
          ListFooterComponent={!hasFailed && count > SUGGESTED_PRODUCTS ? seeAll : null}
          ListEmptyComponent={<LMText I18nId="products.grid.noResults" style={[s.f5, s.mh3]} />}
        />
      )}
    </>
  );
});
