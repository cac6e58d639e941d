/*
 * Fills the search screen's suggestions in the asker's language: trending words in both sets, and
 * deals in the older alone.
 */
import { offerOf } from '../shop/offers';
import { stores } from '../shop/stores';
import { inLanguage, type Wording } from '../shop/wording';
import type { FeatureSets } from './types';

/**
 * Each row is one word in English, French, Italian and Spanish, and this order has to be kept.
 */
const TRENDING: Wording[] = [
  ['dress', 'robe', 'abito', 'vestido'],
  ['shoes', 'chaussures', 'scarpe', 'zapatos'],
  ['headphones', 'casque', 'cuffie', 'auriculares'],
  ['candle', 'bougie', 'candela', 'vela'],
];

/**
 * Takes the first four stores that have an offer, in the order of the stores list; fewer offers
 * give a shorter list.
 */
const dealsIn = (locale: string) =>
  stores
    .filter(({ offer }) => offer)
    .slice(0, 4)
    .map(store => ({
      id: String(store.id),
      name: `${store.name}, ${offerOf(store, locale)?.teaser}`,
    }));

export const search: FeatureSets = ({ locale }) => ({
  both: {
    'shop-trending-searches': {
      trendingSearches: TRENDING.map(wording => inLanguage(wording, locale)),
      searchHistoryDisplayLimit: 4,
    },
  },
  older: { 'shop-trending-deals': { trendingDeals: dealsIn(locale) } },
});
