import { act, fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { getLoyaltyStatus, getOffers } from '../actions';
import { LoyaltyOfferBottomSheet } from './LoyaltyOfferBottomSheet';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const WELCOME = 9001;
const KETTLE = 9003;
const FERN = 9007;
const FERN_DISCOUNT = 20001;
const ACTIVATE = 'POST offers/activate';

const APPLIED = 'Your offer will be automatically applied when you check out with Lumora.';

type App = Awaited<ReturnType<typeof startApp>>;

const open = async (
  [name, options]: Parameters<typeof startApp>,
  offerId: number,
  params: { isAlreadyActive?: boolean; screenContext?: string } = {},
) => {
  const app = await startApp(name, options);
  await app.send(getOffers(true, 'shopTab'));
  await app.show(<LoyaltyOfferBottomSheet screenContext="hub" {...params} offerId={offerId} />);
  return app;
};

const button = (name: string) => screen.getByRole('button', { name, hidden: true });
const buttons = () =>
  screen
    .getAllByRole('button', { hidden: true })
    .map(({ props }) => props.accessibilityLabel as string | undefined)
    .filter(name => name && !/^(Share|Close|bottomSheetClose)/.test(name));

const press = async (app: App, ...names: string[]) => {
  act(() => names.forEach(name => fireEvent.press(button(name))));
  await app.settle();
};

const snackBars = (app: App) =>
  app.actions
    .filter(({ type }) => type === 'snackBar/QUEUE_SNACK_BAR')
    .map(action => (action.snackBarConfig as { message: string }).message);

const older = { flagSet: 'older' } as const;
const withoutDiscounts = { flags: { 'loyalty-affiliate-offers': false } };

test.each([
  ['a double tap claims once, and goes on to the shop', ['jordan', older], 'hub', 'inAppBrowser'],
  ['so does the second design', ['jordan', withoutDiscounts], 'hub', 'inAppBrowser'],
  ['in a store the sheet only leaves', ['jordan', older], 'in-store', undefined],
] as const)('%s', async (_, who, screenContext, browser) => {
  const app = await open([...who], KETTLE, { screenContext });
  await press(app, 'Claim offer', 'Claim offer');
  expect(app.backEnd.callsOf(ACTIVATE)).toHaveLength(1);
  expect(app.navigator.screens).toEqual(browser ? ['back', browser] : ['back']);
  expect(snackBars(app)).toContain(
    browser ? APPLIED : 'Your offer has been successfully activated',
  );
});

const member = 'jordan';
const guest = 'rewards';
const claimed = { isAlreadyActive: true };
const JOIN = 'Join Nuvra Rewards for free';

test.each([
  [member, 'newest', KETTLE, {}, ['Claim offer', 'Continue to Copper Kettle Co']],
  // The link's word is about the friend who shared it.
  [member, 'newest', KETTLE, claimed, ['Claim offer', 'Continue to Copper Kettle Co']],
  [member, 'newest', FERN, claimed, ['Use Offer']],
  [member, 'newest', FERN_DISCOUNT, claimed, ['Use offer at Fern & Thread']],
  [guest, 'newest', KETTLE, {}, [JOIN, 'Continue to Copper Kettle Co']],
  [
    guest,
    'newest',
    FERN_DISCOUNT,
    claimed,
    ['Join Nuvra rewards for free', 'Use offer at Fern & Thread'],
  ],
  [member, 'older', KETTLE, {}, ['Claim offer', 'Continue to Copper Kettle Co']],
  [member, 'older', FERN, claimed, ['Use Offer']],
  [guest, 'older', KETTLE, {}, [JOIN, 'Continue to Copper Kettle Co']],
] as const)('%s, %s: offer %p opened with %j has %j', async (name, flagSet, id, params, names) => {
  await open([name, { flagSet }], id, params);
  expect(buttons()).toEqual([...names]);
});

test.each([
  ['500', 'Claim offer', true],
  ['no connection', 'Claim offer', true],
  ['lost after accepted', 'Use Offer', false],
] as const)('after "%s" the button says "%s"', async (fault, label, hasError) => {
  const app = await open([member], KETTLE);
  app.backEnd.fail(ACTIVATE, fault);
  await press(app, 'Claim offer');
  expect(app.backEnd.callsOf(ACTIVATE)).toHaveLength(1);
  expect(button(label)).toBeTruthy();
  expect(!!screen.queryByText('Sorry, we encountered a problem')).toBe(hasError);
  expect(app.navigator.screens).toEqual([]);
});

test('the event of a visit and its browser share an id, and the store opens once', async () => {
  const app = await open([member], FERN_DISCOUNT, claimed);
  await press(app, 'Use offer at Fern & Thread', 'Use offer at Fern & Thread');
  expect(app.navigator.screens).toEqual(['back', 'inAppBrowser']);
  const [visit] = eventsNamed('Loyalty - Affiliate offer - Continue to store button - Pressed');
  expect(app.navigator.params()).toMatchObject({
    url: expect.stringMatching(/[?&]storeName=Fern %26 Thread$/),
    sessionId: visit.iab_token,
  });
  expect(snackBars(app)).not.toContain(APPLIED);
});

test('a discount at a store for the single-use card opens that card', async () => {
  const app = await open([member], 20014, claimed);
  await press(app, 'Use offer at Bright & Bare');
  expect(app.navigator.screens).toEqual(['back', 'ghostCardBrowser']);
});

test('an offer that has not been loaded is asked for once; one that does not exist closes the sheet', async () => {
  const app = await startApp(member);
  await app.show(<LoyaltyOfferBottomSheet screenContext="hub" offerId={String(KETTLE)} />);
  expect(button('Claim offer')).toBeTruthy();
  expect(app.navigator.screens).toEqual([]);

  await app.show(<LoyaltyOfferBottomSheet screenContext="hub" offerId={1} />);
  expect(app.backEnd.callsOf('GET loyalty/v2/offers')).toHaveLength(2);
  expect(app.navigator.screens).toEqual(['back']);
});

test.each([
  ['newest', 'PUT change-enrollment'],
  ['older', 'PUT change-enrollment'],
  ['newest', 'GET loyalty/v2/offers'],
] as const)('%s: a join is told to have failed at %s', async (flagSet, call) => {
  const app = await open([guest, { flagSet }], KETTLE);
  app.backEnd.fail(call, '500');
  await press(app, JOIN);
  expect(screen.getByText('Sorry, we encountered a problem')).toBeOnTheScreen();
});

test('a status that failed to load is no fault of a claim', async () => {
  const app = await open([member], KETTLE);
  app.backEnd.fail('GET loyalty-status-v2', '500');
  await app.send(getLoyaltyStatus());
  expect(app.getState().loyalty.status.errorMessage).not.toBeNull();
  expect(screen.queryByText('Sorry, we encountered a problem')).toBeNull();
  await press(app, 'Claim offer');
  expect(button('Use Offer')).toBeTruthy();
  expect(screen.queryByText('Sorry, we encountered a problem')).toBeNull();
});

test('a claim that failed is told by its sheet alone', async () => {
  const app = await open([member], KETTLE);
  app.backEnd.fail(ACTIVATE, '500');
  await press(app, 'Claim offer');
  expect(screen.getByText('Sorry, we encountered a problem')).toBeOnTheScreen();
  screen.unmount();
  await app.settle();
  expect(app.getState().loyalty.offers.errorMessage).toBeNull();
});

test('the first design goes on to the shop, once an offer is claimed beside the discounts', async () => {
  const flags = { 'loyalty-offers-redesign': false, 'loyalty-affiliate-offers': true };
  const app = await open([member, { flags }], KETTLE);
  await press(app, 'Claim offer');
  expect(buttons()).toEqual(['Continue to Copper Kettle Co']);
  expect(screen.queryByText(/You can claim/)).toBeNull();
});

test('who joins stays on the sheet, and can claim what is free', async () => {
  const app = await open([guest], WELCOME);
  await press(app, JOIN, JOIN);
  expect(app.backEnd.callsOf('PUT change-enrollment')).toHaveLength(1);
  await press(app, 'Claim offer');
  expect(buttons()).toEqual(['Claimed', 'Use Offer']);
  expect(app.navigator.screens).toEqual([]);
});
