import { TouchableOpacity } from 'react-native';

import { getShopTrendingSearches } from '#/core/featureFlags/fieldSelectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { clearRecentSearchTerms } from '../actions';
import { getRecentSearches } from '../selectors';
import { QuerySuggestion } from '../suggestions/QuerySuggestion';
import type { SearchPlace } from '../types';
import { SearchSection } from './SearchSection';

const getDisplayLimit = (state: RootState) => {
  const { enabled, searchHistoryDisplayLimit: limit } = getShopTrendingSearches(state) ?? {};
  return enabled && typeof limit === 'number' ? limit : undefined;
};

export const SearchHistory = ({ context }: { context: SearchPlace }) => {
  const dispatch = useAppDispatch();
  const limit = useAppSelector(getDisplayLimit);
  const searches = useAppSelector(getRecentSearches).slice(0, limit);

  if (searches.length === 0) {
    return (
      <SearchSection titleId="search.history">
        <LMText italic I18nId="search.noRecent" style={[s.f5, s.gray40, s.mv2]} />
      </SearchSection>
    );
  }
  const clearButton = (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={5}
      onPress={() => dispatch(clearRecentSearchTerms())}
      style={{ marginLeft: 'auto' }}
      testID="clearSearchHistory"
    >
      <LMText I18nId="search.clearRecent" style={[s.f6, s.b, s.underline]} />
    </TouchableOpacity>
  );
  return (
    <SearchSection titleId="search.history" accessory={clearButton}>
      {searches.map(text => (
        <QuerySuggestion key={text} suggestion={text} type="Search History" context={context} />
      ))}
    </SearchSection>
  );
};
