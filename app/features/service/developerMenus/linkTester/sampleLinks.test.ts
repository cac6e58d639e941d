import { AppState } from 'react-native';

import { openLinkingURL } from '#/features/service/links/openUrl';
import { startApp } from '#/test/startApp';
import { LINK_TYPES, SAMPLE_LINKS } from './sampleLinks';

const SCREENS = {
  'Shop Tab': 'shopDirectory',
  'Shop Tab - In-Store': 'shopDirectory',
  'Shop Stack': 'stores',
  Category: 'categoryScreenModal',
  'Category Hommes': 'categoryScreenModal',
  Payments: 'ordersManagement',
  Order: 'orderMain',
  'Edit Profile': 'updateProfile',
  'Lumora Card': 'walletTab',
  'Refunds Orphan': 'refundsOrphanRefund',
  Favorites: 'favorites',
  'Store Locations Modal': 'storeLocationsModal',
  'Purchase Agreement': 'purchaseAgreementMain',
  'In App Only (SUP)': 'categoryScreen',
  Profile: 'profile',
};

const cases = Object.entries(SCREENS).flatMap(([label, route]) => {
  const sample = SAMPLE_LINKS.find(entry => entry.label === label)!;
  return LINK_TYPES.map(({ value: type }) => ({ label, type, route, url: sample[type] })).filter(
    ({ url }) => url,
  );
});

// A dynamic link waits until the app is seen.
beforeAll(() => {
  AppState.currentState = 'active';
});

test.each(cases)('the $type link of $label opens $route', async ({ type, route, url }) => {
  const app = await startApp('sandbox');
  openLinkingURL({ url, forceExternalBrowser: type === 'external' });
  await app.settle();
  expect(app.navigator.current()).toBe(route);
});
