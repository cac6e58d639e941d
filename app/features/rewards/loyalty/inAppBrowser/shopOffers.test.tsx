import { act, fireEvent, screen } from '@testing-library/react-native';

import { StoreBottomBar } from '#/features/shopping/inAppBrowser/bottomBar/StoreBottomBar';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { activateOffers, getLoyaltyStatus, getNuvraAffiliateOffers, getOffers } from '../actions';
import { getActivatedOffers, getOffersAvailable } from '../offers/selectors';
import { getAffiliateOffersEnabled } from '../selectors';
import type { GuestSheetHandle } from './GuestInAppBrowserBottomSheetV2';
import { LoyaltyInAppBrowserOfferBottomSheetV2 } from './LoyaltyInAppBrowserOfferBottomSheetV2';
import { StoreLoyaltySheet } from './StoreLoyaltySheet';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const FERN = 20001;
const KETTLE = 20004;
const NO_OFFERS = 20030;
const ACTIVATE = 'POST offers/activate';
const JOIN = 'PUT change-enrollment';
const DISCOUNTS = 'loyalty-affiliate-offers';
const FREE = 'loyalty-claimable-offers';

const start = async (...consumer: Parameters<typeof startApp>) => {
  const app = await startApp(...consumer);
  const hasDiscounts = getAffiliateOffersEnabled(app.getState());
  await app.send(getLoyaltyStatus(), getOffers(true), getNuvraAffiliateOffers(hasDiscounts));
  return app;
};

const showShop = async (app: Awaited<ReturnType<typeof startApp>>, shopId: number) => {
  const sheet: { current: GuestSheetHandle | null } = { current: null };
  await app.show(
    <>
      <StoreBottomBar storeId={shopId} onLoyaltyPress={() => sheet.current?.expand()} />
      <StoreLoyaltySheet ref={sheet} shopId={shopId} />
    </>,
  );
  fireEvent.press(screen.getByTestId('loyaltyBrowserButton'));
  await app.settle();
};

const openSheet = async (shopId: number, ...consumer: Parameters<typeof startApp>) => {
  const app = await start(...consumer);
  await showShop(app, shopId);
  return app;
};

const button = (name: string) => screen.getByRole('button', { name, hidden: true });

test.each([
  ['several offers', FERN, 'jordan', {}, ['2 offers', 'Discount code: FERN20', 'Claimed']],
  ['a claimed offer', FERN, 'jordan', { [DISCOUNTS]: false }, ['Nuvra offer', 'Applied']],
  ['the welcome offer', KETTLE, 'jordan', {}, ['Nuvra welcome offer', 'Claim offer']],
  ['an offer that costs points', KETTLE, 'jordan', { [FREE]: false }, ['Nuvra offer', '20% off']],
  ['an offer to join for', KETTLE, 'rewards', {}, ['Join Nuvra rewards & claim offer']],
  [
    'an offer out of reach',
    KETTLE,
    'rewards',
    { [FREE]: false },
    ['Earn 100 more points to unlock.', 'Join & start earning points'],
  ],
])('the sheet has %s', async (_what, shopId, name, flags, texts) => {
  await openSheet(shopId, name, { flags });
  for (const text of texts) expect(screen.getAllByText(text, { exact: false })).not.toHaveLength(0);
});

test.each([
  ['jordan', FERN, { [DISCOUNTS]: false }, '+40 pts', 'check', 'Earn Points'],
  ['jordan', KETTLE, {}, '+40 pts', '1', 'Earn Points'],
  ['rewards', NO_OFFERS, { [FREE]: false }, 'Join ', undefined, 'Join Nuvra'],
])(
  'the button of %s at %p with %p says "%s" and "%s"',
  async (name, shopId, flags, text, mark, event) => {
    await openSheet(shopId, name, { flags });
    screen.getAllByText(text, { exact: false });
    // The open sheet lies over it.
    const covered = { includeHiddenElements: true };
    expect(!!screen.queryByTestId('checkIcon', covered)).toBe(mark === 'check');
    if (mark === '1') screen.getByText('1', covered);
    expect(eventsNamed(`Loyalty in-app browser V2 - ${event} - Click`)).toHaveLength(1);
  },
);

test('who is held out of the program gets no button for it', async () => {
  const app = await start('rewards-none');
  await app.show(<StoreBottomBar storeId={FERN} onLoyaltyPress={() => {}} />);
  expect(screen.queryByTestId('loyaltyBrowserButton')).toBeNull();
});

test('a claim is made once, and a failed one leaves the offer with the reason', async () => {
  const app = await openSheet(KETTLE, 'jordan');
  const claim = async () => {
    act(() => {
      fireEvent.press(button('Claim offer'));
      fireEvent.press(button('Claim offer'));
    });
    await app.settle();
  };
  app.backEnd.fail(ACTIVATE, '500');
  await claim();
  screen.getByText('Sorry, we encountered a problem');
  app.backEnd.mend();
  app.backEnd.calls.length = 0;
  await claim();
  expect(app.backEnd.callsOf(ACTIVATE)).toHaveLength(1);
  expect(getActivatedOffers(app.getState())[0].offerId).toBe(9001);
  expect(screen.queryByText('Nuvra welcome offer')).toBeNull();
});

test('what failed in another shop hides no offer', async () => {
  const app = await start('jordan');
  app.backEnd.fail(ACTIVATE, '500');
  await app.send(activateOffers([9001]));
  await showShop(app, KETTLE);
  button('Claim offer');
  expect(screen.queryByText('Sorry, we encountered a problem')).toBeNull();
});

test('discount codes that failed to load before the shop was opened are there', async () => {
  const app = await start('jordan');
  app.backEnd.fail('GET v1/offers', '500');
  await app.send(getNuvraAffiliateOffers(true));
  app.backEnd.mend();
  await showShop(app, FERN);
  expect(screen.getByText(/FERN20/)).toBeOnTheScreen();
});

test('who is no member joins and claims with one press, however often it comes', async () => {
  const app = await openSheet(KETTLE, 'rewards');
  const join = button('Join Nuvra rewards & claim offer');
  act(() => {
    fireEvent.press(join);
    fireEvent.press(join);
  });
  await app.settle();
  expect([JOIN, ACTIVATE].map(call => app.backEnd.callsOf(call).length)).toEqual([1, 1]);
  expect(getActivatedOffers(app.getState())).toHaveLength(1);
});

test('an offer of the list is claimed on its own, and the sheet leaves', async () => {
  const app = await start('jordan');
  const offer = getOffersAvailable(app.getState()).find(({ offerId }) => offerId === 9003)!;
  await app.show(<LoyaltyInAppBrowserOfferBottomSheetV2 offer={offer} />);
  fireEvent.press(button('Claim offer'));
  await app.settle();
  expect(app.navigator.screens).toEqual(['back']);

  // What was handed over still says that it can be claimed.
  await app.show(<LoyaltyInAppBrowserOfferBottomSheetV2 offer={offer} />);
  screen.getByText('Applied');

  const code = { ...offer, isAffiliateOffer: true, couponCode: 'SAME-ID' };
  await app.show(<LoyaltyInAppBrowserOfferBottomSheetV2 offer={code} />);
  screen.getByText('SAME-ID', { exact: false });
});

test('the older browser shows an offer only to who can use it', async () => {
  const older = { flagSet: 'older' } as const;
  const app = await start('jordan', older);
  await app.show(<StoreBottomBar storeId={FERN} onLoyaltyPress={() => {}} />);
  button('Nuvra offer');
  expect(screen.getByTestId('checkIcon')).toBeOnTheScreen();
  const other = await start('rewards', older);
  await other.show(<StoreBottomBar storeId={KETTLE} onLoyaltyPress={() => {}} />);
  expect(screen.queryByRole('button', { name: 'Nuvra offer' })).toBeNull();
});
