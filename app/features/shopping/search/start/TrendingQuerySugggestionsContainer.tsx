import type { SearchPlace } from '../types';
import { TrendingQuerySuggestions } from './TrendingQuerySuggestions';
import { TrendingSearches } from './TrendingSearches';
import { useTrendingQuerySuggestions } from './useTrendingQuerySuggestions';

export const TrendingQuerySugggestionsContainer = ({ context }: { context: SearchPlace }) => {
  const [kind, links] = useTrendingQuerySuggestions(context);
  return kind ? (
    <TrendingQuerySuggestions suggestionType={kind} querySuggestions={links} />
  ) : (
    <TrendingSearches context={context} />
  );
};
