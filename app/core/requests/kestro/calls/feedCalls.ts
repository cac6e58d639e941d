import { define, nullable, number, type } from 'superstruct';

import type { FeedEntry } from '#/features/shopping/feed/types';
import { createCall, createScenario } from '../call';
import { ServerErrorScenario, UnauthorizedErrorScenario } from './sharedScenarios';

/** New components reach the feed at any time, so its items aren't checked. */
const feedApiResponse = type({ feed: define<FeedEntry[]>('feed', () => true) });

const urlQuerySchema = type({ pageSize: nullable(number()), offset: nullable(number()) });

const exampleFeed: { feed: object[] } = {
  feed: [
    { component: 'WhatIsLumora' },
    {
      component: 'CategoryStoresCarousel',
      data: {
        category: {
          id: '1465',
          name: 'Featured',
          slug: 'featured',
          isHighlighted: true,
          resources: { storesUrl: 'https://stores.example.com/api/v1/categories/featured/stores' },
          stores: [
            {
              id: '20594',
              url: 'https://shop.example.com',
              name: 'Example Store',
              isSingleUseCardStore: false,
              resources: {
                logoUrl: 'https://images.example.com/logo.png',
                imageUrl: 'https://images.example.com/store.png',
              },
              merchant: { id: '1001' },
              inStore: { isInStoreOnly: false, isSelectLocationsOnly: false },
              offer: {
                text: '20% off',
                url: 'https://shop.example.com/offer',
                teaser: 'This week only',
                terms: 'While stocks last',
                ctaTitle: 'SHOP NOW',
                affiliateNetwork: null,
                isInStore: false,
                isOnline: true,
              },
            },
          ],
        },
      },
    },
  ],
};

const scenarios = [
  createScenario({
    name: 'Success Response',
    primary: true,
    schema: feedApiResponse,
    response: { body: exampleFeed },
  }),
  UnauthorizedErrorScenario,
  ServerErrorScenario,
];

export const getFeed = createCall({
  name: 'Get Feed',
  method: 'GET',
  url: 'v1/feed',
  urlQuerySchema,
  scenarios,
});

export const getPersonalizedFeed = createCall({
  name: 'Get Personalized Feed',
  method: 'GET',
  url: 'v1/feed/personalized',
  urlQuerySchema,
  scenarios,
});
