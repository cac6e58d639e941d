import { render, screen } from '@testing-library/react-native';

import type { FeedEntry } from '../types';
import { feedComponentsFactory, type FeedSectionProps } from './feedComponentsFactory';

jest.mock('#/features/shopping/ads/components/AdEventContainer', () => ({
  AdEventContainer: 'Banner',
}));
jest.mock('#/features/shopping/ads/components/AdUnit', () => ({ AdUnit: 'Unit' }));
jest.mock('#/features/shopping/stores/carousels/CategoryStoresCarousel', () => ({
  CategoryStoresCarousel: 'Row',
}));
jest.mock('#/features/shopping/stores/carousels/DoubleStackStoresCarousel', () => ({
  DoubleStackStoresCarousel: 'Stacked',
}));
jest.mock('#/features/shopping/stores/carousels/WhatIsLumora', () => ({
  WhatIsLumora: 'Education',
}));
jest.mock('./CategoryChipsMenu', () => ({
  CategoryChipsMenu: () => {
    throw new Error('A section that fails');
  },
}));

const row = (slug: string) => ({
  component: 'CategoryStoresCarousel',
  data: { category: { slug } },
});
const unit = { component: 'AdUnit', data: { divName: 'shop_ad_slot1' } };
const guest = { feedType: 'GUEST_FEED' } as const;
const stacking = { isGhostCardCarouselRedesignEnabled: true };
const units = { isShopFeedAdUnitEnabled: true };

test.each<[object | null, Partial<FeedSectionProps>, string | undefined]>([
  [row('app-only'), stacking, 'Stacked'],
  [row('app-only'), {}, 'Row'],
  [row('women'), stacking, 'Row'],
  [row('app-only'), { ...stacking, ...guest }, 'Row'],
  [unit, units, 'Unit'],
  [unit, {}, undefined],
  [unit, { ...units, ...guest }, undefined],
  [{ component: 'AdBanner' }, {}, 'Banner'],
  [{ component: 'AdBanner' }, units, undefined],
  [{ component: 'WhatIsLumora' }, guest, 'Education'],
  [{ component: 'WhatIsLumora' }, {}, undefined],
  [{ component: 'CategoryChipsMenu' }, {}, undefined],
  [{ component: 'Unknown' }, {}, undefined],
  [null, {}, undefined],
])('%j with %j draws %s', (feedItem, props, drawn) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    feedComponentsFactory({
      feedItem: feedItem as FeedEntry,
      index: 0,
      analytics: { context: 'homepage-tile' },
      feedType: 'AUTH_FEED',
      isGhostCardCarouselRedesignEnabled: false,
      isShopFeedAdUnitEnabled: false,
      isShopFeedAPIProductCollectionEnabled: false,
      ...props,
    }),
  );
  const wrapper = screen.toJSON() as { children: { type: string }[] | null };
  expect(wrapper.children?.[0].type).toBe(drawn);
});
