import { memo, useDeferredValue, useEffect } from 'react';
import { SectionList, View } from 'react-native';

import {
  getShopProductSearchEnabled,
  getShopSearchStoreSuggestionsFirst,
} from '#/core/featureFlags/fieldSelectors';
import { dismissKeyboardOnDrag } from '#/core/sharedComponents/containers/dismissKeyboardOnDrag';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { setProductSearchPrecursor } from '#/features/shopping/products/actions';
import { searchContentOffset } from '../searchContentOffset';
import { SearchFailure } from '../SearchFailure';
import { getIsLoadingSuggestions } from '../selectors';
import type { SearchPlace } from '../types';
import { ViewedEvent } from '../ViewedEvent';
import { ProductSuggestions } from './ProductSuggestions';
import { QuerySuggestions } from './QuerySuggestions';
import { getHasEverySearchFailed } from './selectors';
import { StoreSuggestions } from './StoreSuggestions';
import { queriesViewed } from './viewedEvents';

const SECTIONS = {
  'query-suggestions': QuerySuggestions,
  'store-suggestions': StoreSuggestions,
  'product-suggestions': ProductSuggestions,
};

type SectionKey = keyof typeof SECTIONS;

const SuggestionList = memo(function SuggestionList(props: {
  loading: boolean;
  context: SearchPlace;
}) {
  const areStoresFirst = useAppSelector(getShopSearchStoreSuggestionsFirst);
  const hasProducts = useAppSelector(getShopProductSearchEnabled);
  const keys: SectionKey[] = areStoresFirst
    ? ['store-suggestions', 'query-suggestions']
    : ['query-suggestions', 'store-suggestions'];
  if (hasProducts) keys.push('product-suggestions');

  return (
    <SectionList
      sections={keys.map(key => ({ key, data: [key] }))}
      keyExtractor={(item, index) => `${item}${index}`}
      renderItem={({ item }) => {
        const Section = SECTIONS[item];
        return (
          <View style={item !== keys[0] && s.mt3}>
            <Section {...props} />
          </View>
        );
      }}
      scrollEnabled={!props.loading}
      keyboardShouldPersistTaps="handled"
      {...dismissKeyboardOnDrag()}
      contentContainerStyle={[s.pb3, { paddingTop: searchContentOffset() }]}
      testID="suggestion-container"
    />
  );
});

/** Nothing in here reads the query as it is drawn: typing leaves the placeholders alone. */
export const SearchSuggestionContainer = ({ context }: { context: SearchPlace }) => {
  const dispatch = useAppDispatch();
  const loading = useDeferredValue(useAppSelector(getIsLoadingSuggestions));
  const hasFailed = useDeferredValue(useAppSelector(getHasEverySearchFailed));
  useEffect(() => {
    dispatch(setProductSearchPrecursor(null));
  }, [dispatch]);

  return (
    <>
      <ViewedEvent {...queriesViewed(context)} />
      {hasFailed ? (
        <SearchFailure style={{ paddingTop: searchContentOffset() }} />
      ) : (
        <SuggestionList loading={loading} context={context} />
      )}
    </>
  );
};
