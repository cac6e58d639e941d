import { memo, useDeferredValue } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getShopProductSearchEnabled } from '#/core/featureFlags/fieldSelectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { setProductSearchPrecursor } from '#/features/shopping/products/actions';
import { getCurrentSearch, getQuerySuggestions } from '../selectors';
import { getSuggestionFromSponsored } from '../sponsored/storeSelectors';
import type { SponsoredQuerySuggestion as SponsoredEntry } from '../sponsored/types';
import type { SearchPlace } from '../types';
import { QuerySuggestion } from './QuerySuggestion';
import { SponsoredQuerySuggestion } from './SponsoredQuerySuggestion';
import { SuggestionRowLoading } from './SuggestionRow';
import type { SectionProps } from './types';

const QuerySuggestionsLoading = () => (
  <View style={s.mh3}>
    <SuggestionRowLoading />
    <SuggestionRowLoading />
    <SuggestionRowLoading />
  </View>
);

interface ListProps {
  context: SearchPlace;
  sponsored: SponsoredEntry | null;
}

const QuerySuggestionList = memo(function QuerySuggestionList({ context, sponsored }: ListProps) {
  const dispatch = useAppDispatch();
  const organic = useAppSelector(getQuerySuggestions);
  const firstOrganic = sponsored ? 1 : 0;
  const numResults = firstOrganic + organic.length;

  const openResults = (position: number) => (suggestion: string, before: RootState) => {
    dispatch(setProductSearchPrecursor('query-suggestion-click'));
    amplitudeClient.logEventWithProps('ShopDirectory - Search - Query Suggestion Click', {
      isGuest: getIsGuest(before),
      ...getCurrentSearch(before),
      query_suggestion: suggestion,
      numResults,
      position,
    });
    const hasProducts = getShopProductSearchEnabled(before);
    NavigationService.navigate(hasProducts ? 'productSearchResults' : 'storeSearchResults', {
      context,
    });
  };

  return (
    <View style={s.mh3}>
      {sponsored ? <SponsoredQuerySuggestion entry={sponsored} totalResults={numResults} /> : null}
      {organic.map(({ id, querySuggestion }, index) => (
        <QuerySuggestion
          key={id}
          suggestion={querySuggestion}
          type="Query Suggestion"
          context={context}
          logEvent={false}
          onPress={openResults(firstOrganic + index)}
        />
      ))}
    </View>
  );
});

export const QuerySuggestions = memo(function QuerySuggestions({ loading, context }: SectionProps) {
  const sponsored = useDeferredValue(useAppSelector(getSuggestionFromSponsored));
  if (loading) return <QuerySuggestionsLoading />;
  return <QuerySuggestionList context={context} sponsored={sponsored} />;
});
