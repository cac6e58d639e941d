import { shallowEqual } from 'react-redux';

import { getShopTrendingSearches } from '#/core/featureFlags/fieldSelectors';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { QuerySuggestion } from '../suggestions/QuerySuggestion';
import type { SearchPlace } from '../types';
import { SearchSection } from './SearchSection';
import { getIsTrendingHidden } from './useTrendingQuerySuggestions';

const getTexts = (state: RootState, context: SearchPlace): string[] => {
  const { enabled, trendingSearches: texts } = getShopTrendingSearches(state) ?? {};
  if (!enabled || !Array.isArray(texts) || getIsTrendingHidden(state, context)) return [];
  return texts.filter(text => typeof text === 'string');
};

export const TrendingSearches = ({ context }: { context: SearchPlace }) => {
  const texts = useAppSelector(state => getTexts(state, context), shallowEqual);
  if (texts.length === 0) return null;
  return (
    <SearchSection titleId="search.trending">
      {texts.map(text => (
        <QuerySuggestion key={text} suggestion={text} type="Trending Search" context={context} />
      ))}
    </SearchSection>
  );
};
