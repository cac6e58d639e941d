import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { getLoyaltyStatus } from '../actions';
import { LoyaltyInStoreOffersSection } from './LoyaltyInStoreOffersSection';

const ANY_SHOP = '10% off your next purchase, in any shop';
const FERN = '10% off your next order at Fern & Thread';
const FERN_MERCHANT = 100_001;

const open = async (name: string, merchantId?: number) => {
  const app = await startApp(name);
  await app.send(getLoyaltyStatus());
  const screenContext = merchantId === undefined ? 'in-store' : 'in-store-merchant';
  await app.show(
    <LoyaltyInStoreOffersSection screenContext={screenContext} merchantId={merchantId} />,
  );
  return app;
};

test.each([
  ['the tab', 'jordan', undefined, [ANY_SHOP, FERN]],
  ["the merchant's page", 'jordan', FERN_MERCHANT, [ANY_SHOP, FERN]],
  ["another merchant's page", 'jordan', 7, [ANY_SHOP]],
  ['the tab of who is no member', 'rewards', undefined, []],
])('%s has the offers that hold there', async (_where, name, merchantId, offers) => {
  await open(name, merchantId);
  expect([ANY_SHOP, FERN].filter(text => screen.queryByText(text))).toEqual(offers);
});

test('a claimed offer leads to the till, and its card to its sheet', async () => {
  const app = await open('jordan', FERN_MERCHANT);
  fireEvent.press(screen.getByText('Activated'));
  fireEvent.press(screen.getByText(FERN));
  expect(app.navigator.screens).toEqual(['lumoraCardInStoreCheckout', 'loyaltyOfferBottomSheet']);
  expect(app.navigator.params()).toMatchObject({ isAlreadyActive: true });
});
