import { offerOf } from '../shop/offers';
import { stores } from '../shop/stores';
import { inLanguage, type Wording } from '../shop/wording';
import type { FeatureSets } from './types';

const TRENDING: Wording[] = [
  ['dress', 'robe', 'abito', 'vestido'],
  ['shoes', 'chaussures', 'scarpe', 'zapatos'],
  ['headphones', 'casque', 'cuffie', 'auriculares'],
  ['candle', 'bougie', 'candela', 'vela'],
];

const LANGUAGES: Partial<Record<string, string>> = { FR: 'fr', CA: 'fr', IT: 'it', ES: 'es' };

const dealsIn = (language: string) =>
  stores
    .filter(({ offer }) => offer)
    .slice(0, 4)
    .map(store => ({
      id: String(store.id),
      name: `${store.name}, ${offerOf(store, language)?.teaser}`,
    }));

export const search: FeatureSets = ({ country }) => {
  const language = LANGUAGES[country ?? ''] ?? 'en';
  // A flag doesn't know which of Canada's languages is spoken; names are found in both.
  const trendingSearches =
    country === 'CA'
      ? stores.slice(0, 4).map(({ name }) => name)
      : TRENDING.map(wording => inLanguage(wording, language));
  return {
    both: { 'shop-trending-searches': { trendingSearches, searchHistoryDisplayLimit: 4 } },
    older: { 'shop-trending-deals': { trendingDeals: dealsIn(language) } },
  };
};
