import { memo, useDeferredValue } from 'react';
import { FlatList, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getStoreSearchError } from '#/features/shopping/stores/selectors';
import { saveRecentSearch } from '../actions';
import { openInStoreResults } from '../inStore/openInStoreResults';
import { SearchFailure } from '../SearchFailure';
import { getCurrentSearch } from '../selectors';
import { ViewedEvent } from '../ViewedEvent';
import { getSuggestedStores } from './selectors';
import { StoreSuggestionTile, TILE_SIZE } from './StoreSuggestionTile';
import { SuggestionsHeader } from './SuggestionsHeader';
import type { SectionProps, StoreEntry } from './types';
import { storesViewed } from './viewedEvents';

const StoreSuggestionLoading = memo(function StoreSuggestionLoading() {
  return (
    <View style={[s.flx_row, s.pl3, s.of_hidden]} testID="store-suggestions-loading">
      {[1, 2, 3, 4, 5, 6].map(key => (
        <View key={key} style={[s.bg_gray96, s.br3, s.mr2, s.of_hidden]}>
          <LMHorizontalLoader width={TILE_SIZE} height={TILE_SIZE} />
        </View>
      ))}
    </View>
  );
});

const StoreSection = memo(function StoreSection({
  loading,
  context,
  stores,
}: SectionProps & { stores: StoreEntry[] }) {
  const store = useAppStore();
  const { dispatch } = store;
  const hasFailed = useAppSelector(getStoreSearchError) && !loading;

  const openResults = () => {
    const search = getCurrentSearch(store.getState());
    dispatch(saveRecentSearch());
    if (context === 'in-store') openInStoreResults(dispatch, store.getState(), search.query);
    else NavigationService.navigate('storeSearchResults');
    amplitudeClient.logEventWithProps('ShopDirectory - Search - Store Tab Click', search);
  };

  const renderBody = () => {
    if (loading) return <StoreSuggestionLoading />;
    if (hasFailed) return <SearchFailure />;
    if (stores.length === 0) return <LMText I18nId="stores.grid.noResults" style={[s.f5, s.mh3]} />;
    return (
      <FlatList
        horizontal
        data={stores}
        keyExtractor={({ key, id }) => key ?? id}
        renderItem={({ item, index }) => (
          <StoreSuggestionTile store={item} index={index} context={context} />
        )}
        initialNumToRender={5}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[s.pl3, s.pr2]}
        testID="store-suggestions-results"
      />
    );
  };

  return (
    <>
      <ViewedEvent {...storesViewed(context)} />
      <SuggestionsHeader
        kind="stores"
        count={stores.length}
        loading={loading}
        hasFailed={hasFailed}
        onPress={openResults}
      />
      {renderBody()}
    </>
  );
});

export const StoreSuggestions = (props: SectionProps) => {
  // The ads go with the next letter, which must not wait for the row.
  const stores = useDeferredValue(useAppSelector(getSuggestedStores));
  return <StoreSection {...props} stores={stores} />;
};
