import type { FastifyInstance, FastifyRequest } from 'fastify';

import { FEED_ADS } from '../../ads/feedUnits';
import { audienceOf } from '../../records/audience';
import type { Audience } from '../../records/directory';
import { collectionRow, storeRow } from '../../records/feedSections';
import { consumerOf } from '../../state/sessions';
import { searchProducts } from './directoryProducts';
import { searchStores } from './directoryStores';

/** Sections whose data the app has or loads itself. */
const named = (...components: string[]) => components.map(component => ({ component }));

const contentSection = (index: number) => ({ component: 'BuilderSection', data: { index } });

const guestFeed = (audience: Audience) => [
  ...named('WhatIsLumora'),
  ...['women', 'home', 'beauty', 'tech', 'sport', 'kids'].map(slug => storeRow(slug, audience)),
];

const consumerFeed = (audience: Audience) => {
  const stores = (slug: string) => storeRow(slug, audience);
  return [
    ...named('CategoryChipsMenu'),
    ...FEED_ADS.top,
    stores('women'),
    ...named('FirstSixtyDaysQuestCard', 'ProductCollectionBlock'),
    collectionRow('picked-for-you', audience),
    stores('app-only'),
    ...named('RecommendedStores', 'PromoEvents'),
    ...FEED_ADS.spotlight,
    stores('home'),
    contentSection(0),
    ...named('StorefrontEntry', 'LoyaltyOffersContainer', 'LoyaltyGPCContainer'),
    stores('beauty'),
    collectionRow('summer-edit', audience),
    ...FEED_ADS.network,
    stores('tech'),
    ...named('LoyaltyGiftCardShopSection'),
    contentSection(1),
    stores('sport'),
    ...FEED_ADS.lower,
    // What a newer service may send, and the app passes over.
    ...named('SeasonalStories'),
    null,
    stores('kids'),
    ...FEED_ADS.end,
  ];
};

interface ByLocale {
  Params: { locale: string };
}

/** The shop's home feed and its searches. Only a consumer's own feed needs a token. */
export const shopFeed = async (server: FastifyInstance) => {
  const audienceFor = (request: FastifyRequest<ByLocale>) =>
    audienceOf(request, request.params.locale);

  server.get<ByLocale>('/feed/:locale/v1/feed', async request => ({
    feed: guestFeed(audienceFor(request)),
  }));
  server.get<ByLocale>('/feed/:locale/v1/feed/personalized', async request => {
    consumerOf(request);
    return { feed: consumerFeed(audienceFor(request)) };
  });
  server.post<ByLocale>('/feed/:locale/v1/product/search', async request =>
    searchProducts(request, request.params.locale),
  );
  server.get<ByLocale>('/feed/:locale/stores/search', async request =>
    searchStores(request, request.params.locale),
  );
};
