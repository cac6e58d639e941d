/** Names a store of the directory. Flags list what is trending. */
export interface TrendingLink {
  id: string;
  name: string;
}

export type TrendingKind = 'deals' | 'searches';

const isValidTrendingQuerySuggestionLink = (value: unknown): value is TrendingLink => {
  const { id, name } = Object(value) as Partial<Record<keyof TrendingLink, unknown>>;
  return typeof name === 'string' && typeof id === 'string';
};

export const isValidTrendingQuerySuggestionLinkArray = (value: unknown): value is TrendingLink[] =>
  Array.isArray(value) && value.every(isValidTrendingQuerySuggestionLink);
