import { act, fireEvent, screen } from '@testing-library/react-native';

import { aLoyaltyOffer } from '#/test/loyaltyOffers';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { getOffers } from '../actions';
import { LoyaltyGiftCardScreen } from '../giftCards/LoyaltyGiftCardScreen';
import { LoyaltyOfferCardV2 } from '../offers/LoyaltyOfferCardV2';
import { LoyaltyActiveOffersScreen } from './LoyaltyActiveOffersScreen';
import { LoyaltyAvailableOffersScreen } from './LoyaltyAvailableOffersScreen';

const SUMMARY = 'GET promo/redemptions/summary';

const leave = async (app: Awaited<ReturnType<typeof startApp>>) => {
  act(() => fireEvent.press(screen.getByTestId('backBtn')));
  await app.settle();
};

test('who opens the offers first of all goes back to the rewards', async () => {
  const app = await startApp('jordan');
  await app.show(<LoyaltyAvailableOffersScreen />);
  expect(app.backEnd.callsOf('GET loyalty/v2/offers')).toHaveLength(1);
  expect(screen.getByText('Copper Kettle Co')).toBeTruthy();
  await leave(app);
  expect(eventsNamed('Loyalty - Available offers - Offer - Viewed')).toMatchObject([
    { hasScrolled: false, viewedOffersQuantity: expect.any(Number) },
  ]);
  expect(app.navigator.screens).toEqual(['loyalty']);

  app.navigator.screens.length = 0;
  await app.show(<LoyaltyActiveOffersScreen />);
  expect(app.backEnd.callsOf('GET loyalty/v2/offers')).toHaveLength(1);
  expect(screen.getAllByText('Discount').length).toBeGreaterThan(0);
  await leave(app);
  expect(app.navigator.screens).toEqual(['back']);
});

test.each([
  ['REDEEMED', 'Used Mar 05'],
  ['EXPIRED', 'Expired Mar 14'],
] as const)('a past offer that is %s reads "%s"', async (status, text) => {
  const dates = { redemptionDate: '2026-03-05T12:00', expirationDate: '2026-03-14T12:00' };
  const app = await startApp('jordan');
  await app.show(
    <LoyaltyOfferCardV2
      offer={aLoyaltyOffer({ status, ...dates })}
      isUnlocked
      tutorialMode={false}
    />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});

test.each([LoyaltyActiveOffersScreen, LoyaltyAvailableOffersScreen])(
  'offers that failed to load are not told to be none',
  async Screen => {
    const app = await startApp('jordan');
    app.backEnd.fail('GET loyalty/v2/offers', '500');
    await app.show(<Screen />);
    expect(screen.queryByText(/^You don't have any offers/)).toBeNull();
    app.backEnd.mend();
    fireEvent.press(screen.getByText('Try again'));
    await app.settle();
    expect(screen.getAllByTestId(/^loyaltyOfferCard/)).not.toHaveLength(0);
  },
);

test('offers on their way are not told to be none', async () => {
  const app = await startApp('jordan');
  const releases = ['loyalty/v2', 'directory/v1'].map(service =>
    app.backEnd.hold(`GET ${service}/offers`),
  );
  await app.show(<LoyaltyActiveOffersScreen />);
  expect(screen.getByText(/^You don't have any offers/)).not.toBeVisible();
  for (const release of releases) release();
  await app.settle();
  expect(screen.getByText(/^You have/)).toBeVisible();
});

test.each([
  [LoyaltyActiveOffersScreen, /^loyaltyOfferCard/],
  [LoyaltyAvailableOffersScreen, /^loyaltyOfferCard/],
  [LoyaltyGiftCardScreen, 'loyaltyGiftCard'],
])('on a new phone, a status that failed to load can be asked for again', async (Screen, card) => {
  const app = await startApp('jordan', { signedOut: true });
  app.backEnd.fail('GET loyalty-status-v2', '500');
  await app.logIn();
  await app.show(<Screen />);
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getAllByTestId(card)).not.toHaveLength(0);
});

test('without the program’s offers there is only a way back', async () => {
  const app = await startApp('jordan', { flags: { 'loyalty-v2-featured-offers': false } });
  await app.show(<LoyaltyActiveOffersScreen />);
  expect(screen.queryByText('Active offers')).toBeNull();
  expect(app.backEnd.calls).toEqual([]);
  await leave(app);
  expect(app.navigator.screens).toEqual(['back']);
});

const SAVED = "You've saved $45.50 with Nuvra Rewards";
const EMPTY = 'Earn points and unlock\nexclusive offers.';

test.each([
  ['jordan', '45.5', [SAVED]],
  ['jordan', '0', []],
  ['rewards', '45.5', [EMPTY]],
])('%s, who has saved %s, reads %j', async (name, amount, texts) => {
  const app = await startApp(name, { flagSet: 'older' });
  app.backEnd.answers[SUMMARY] = { totalDiscount: { amount } };
  await app.send(getOffers(true, 'shopTab'));
  await app.show(<LoyaltyActiveOffersScreen />);
  expect([SAVED, EMPTY].filter(text => screen.queryByText(text))).toEqual(texts);
});

test('savings that fail to load are asked for again', async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  await app.send(getOffers(true, 'shopTab'));
  app.backEnd.fail(SUMMARY, '500');
  await app.show(<LoyaltyActiveOffersScreen />);
  app.backEnd.mend();
  act(() => fireEvent.press(screen.getByText('Refresh')));
  await app.settle();
  expect(screen.getByText(/^You've saved/)).toBeTruthy();
});
