import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props<Match> {
  searchAutocompleteResults: readonly Match[];
  highlightSearchResults: (match: Match) => ReactNode;
  /** Without it the rows are plain. */
  onResultPressed?: (match: Match, kind: 'store') => void;
  /** The field that tells the matches apart. */
  keyId?: keyof Match;
  storeSearchLinksNext?: string | null;
  isFetchingPagination?: boolean;
  searchStoresPaginate?: () => void;
}

const row = [s.jcc, { minHeight: 44 }];

/** A plain list of the stores or places that match. */
export const InStoreSearchSuggestionContainer = <Match extends object>({
  searchAutocompleteResults: matches,
  highlightSearchResults,
  onResultPressed,
  keyId = 'id' as keyof Match,
  storeSearchLinksNext,
  isFetchingPagination = false,
  searchStoresPaginate,
}: Props<Match>) => {
  if (matches.length === 0) return null;
  return (
    <View>
      {matches.map(match => {
        const key = `search:${String(match[keyId])}`;
        return onResultPressed ? (
          <TouchableOpacity
            key={key}
            accessibilityRole="button"
            onPress={() => onResultPressed(match, 'store')}
            style={row}
          >
            {highlightSearchResults(match)}
          </TouchableOpacity>
        ) : (
          <View key={key} style={row}>
            {highlightSearchResults(match)}
          </View>
        );
      })}
      {storeSearchLinksNext ? (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => searchStoresPaginate?.()}
          style={row}
        >
          <LMText
            italic
            I18nId={isFetchingPagination ? 'search.loading' : 'search.seeMoreResults'}
            style={[s.f5, s.gray40]}
          />
        </TouchableOpacity>
      ) : null}
    </View>
  );
};
