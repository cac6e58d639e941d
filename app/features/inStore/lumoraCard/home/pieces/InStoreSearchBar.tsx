import { memo } from 'react';
import { View } from 'react-native';

import { getIsInStoreSearchResultsShowProductsEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { clearSearchResults } from '#/features/shopping/search/actions';
import { CategoriesSearchBar } from '#/features/shopping/search/CategoriesSearchBar';

const box = { height: sizes.h1 + sizes.h2, borderRadius: 12 };

export const InStoreSearchBar = memo(function InStoreSearchBar() {
  const dispatch = useAppDispatch();
  const showsProducts = useAppSelector(getIsInStoreSearchResultsShowProductsEnabled);
  const openSearch = () => {
    // The search for a place leaves its words here.
    dispatch(clearSearchResults('in-store'));
    if (showsProducts)
      NavigationService.navigate('lumoraCardSearchStack', { screen: 'inStoreSearchContainer' });
    else NavigationService.navigate('lumoraCardSearchModal');
  };

  return (
    <View
      style={[s.ba, s.b__gray80, s.of_hidden, s.jcc, s.mh3, s.mb2, box]}
      testID="inStoreSearchBar"
    >
      <CategoriesSearchBar
        onPress={openSearch}
        searchQuery=""
        textStyle={[s.gray30, s.ff_regular, s.normal]}
      />
    </View>
  );
});
