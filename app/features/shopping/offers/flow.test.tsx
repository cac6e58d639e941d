/*
 * Runs the offer flow through a started app with a fake back end: loading an offer, pressing it,
 * both designs of the sheet, copying the code and sharing. Tests dispatch an action or press a
 * button, let the app settle, then read the state, the navigator's screens and the logged events.
 * Spies stand in for the clipboard, the share sheet and the link service where a test needs a
 * certain outcome, and they are undone after each test.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { getToasts } from '#/core/sharedComponents/toast/selectors';
import { deepLinkLookup } from '#/features/service/links/readDeepLink';
import { attribution } from '#/platform/measuring/attribution';
import * as clipboard from '#/platform/system/clipboard.web';
import * as share from '#/platform/system/share.web';
import { startApp } from '#/test/startApp';
import {
  aFeedOffer,
  aFeedStore,
  aStore,
  eventsNamed,
  OFFER_URL,
  storeClicks,
} from '#/test/storeCards';
import { getStoreOffer } from './actions';
import { handleOfferPress as handleFeedOfferPress } from './handleFeedOfferPress';
import { handleOfferPress } from './handleOfferPress';
import { OfferBottomSheet } from './screens/OfferBottomSheet';
import { OfferBottomSheetV2 } from './screens/OfferBottomSheetV2';
import { getOfferById } from './selectors';
import { shareOffer } from './shareOffer';

// Jest lifts this call above the imports, so the factory fetches the library's own mock itself
// instead of using an imported name.
jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => {
  const { default: BottomSheet, BottomSheetView } = jest.requireActual('@gorhom/bottom-sheet/mock');
  return { useSheetPackage: () => ({ BottomSheet, BottomSheetView }) };
});
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

/**
 * Has a text, so a press leads to the sheet; tests that need the direct way blank the text.
 */
const store = aStore({ offerText: 'Half off', offerUrl: OFFER_URL, offerCouponCode: 'HALF' });
const start = (name = 'jordan') => startApp(name, { flags: { 'in-app-browser': true } });
/**
 * `hidden` also finds buttons that sit inside something hidden from accessibility.
 */
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, hidden: true }));

afterEach(() => jest.restoreAllMocks());

// Three answers for one id: a full one, one with only a text, and an error. The second brings no
// store, so the amount and the store name can only come from the first.
test('a loaded offer keeps what a later answer leaves out, and outlives a failure', async () => {
  const app = await start();
  await app.send(getStoreOffer('20001'));
  app.backEnd.answers['GET offers/*'] = { data: { id: '20001', attributes: { text: 'New' } } };
  await app.send(getStoreOffer('20001'));
  app.backEnd.fail('GET offers/*', '500');
  await app.send(getStoreOffer('20001'));

  expect(getOfferById(app.getState(), '20001')).toMatchObject({
    text: 'New',
    amount: 20,
    storeName: 'Fern & Thread',
  });
  // The failure sets a message but leaves the fetched id of the last success in place.
  expect(app.getState().offers).toMatchObject({
    isFetching: false,
    fetchedIds: ['20001'],
    errorMessage: "Sorry, we couldn't process your request",
  });
});

const paid = { affiliateNetwork: 'net' };

// Both offers name a network and lack a text. The directory keeps the network because it goes by
// the offer's link, while the feed goes by the text and reports `false`, which also makes the
// click unpaid.
test.each([
  ['directory', () => handleOfferPress({ ...store, ...paid, offerText: '' }), 'net'],
  [
    'feed',
    () => handleFeedOfferPress(aFeedStore({ offer: aFeedOffer({ ...paid, text: '' }) })),
    false,
  ],
])('an offer of the %s without a text opens at once', async (_, pressOffer, adNetwork) => {
  const app = await start();
  pressOffer();
  await app.settle();
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
  expect(app.navigator.params()).toMatchObject({ url: OFFER_URL });
  expect(storeClicks()).toMatchObject([
    { title: null, offerButton: true, adNetwork, paid: Boolean(adNetwork) },
  ]);
});

// The press comes first so that the navigator holds a sheet to replace. 'GET IT' is shown as 'Get
// it', yet the event still says 'Shop now'.
test("the first design's button puts the browser in the sheet's place", async () => {
  const app = await start();
  handleOfferPress(store, 'stores');
  await app.show(
    <OfferBottomSheet store={{ ...store, offerCtaTitle: 'GET IT' }} context="stores" />,
  );
  await press('Get it');
  await app.settle();
  expect(app.navigator.stack()).toEqual(['tabRoot', 'inAppBrowser']);
  expect(storeClicks()).toMatchObject([{ title: 'Shop now', context: 'stores' }]);
});

test.each([
  [true, 'SUCCESS'],
  [false, 'FAILURE'],
])('the second design says that the code is copied only if it is (%p)', async (works, type) => {
  // The rejected promise plays a refused clipboard, which must end in a failure toast and
  // `offerCodeCopied: false`.
  jest
    .spyOn(clipboard, 'copyText')
    .mockImplementation(() => (works ? Promise.resolve() : Promise.reject(new Error('Denied'))));
  const app = await start();
  handleOfferPress(store);
  await app.show(<OfferBottomSheetV2 store={store} />);
  await press('Copy');
  await app.settle();
  expect(JSON.stringify(app.getState().toast)).toContain(type);

  // Pressed twice on purpose: the second press must add neither a screen nor a click.
  await press('Shop now');
  await press('Shop now');
  await app.settle();
  expect(app.navigator.stack()).toEqual(['tabRoot', 'inAppBrowser']);
  expect(storeClicks()).toMatchObject([
    { offerCodeCopied: works, offerButton: true, actionArea: null },
  ]);
  expect(eventsNamed('ShopDirectory - Offer Half Sheet - Viewed')).toHaveLength(1);
});

// The notice has to appear inside the sheet, and the list of toasts has to stay empty.
test('a guest is told of the copy in the sheet, and no toast waits for their log-in', async () => {
  jest.spyOn(clipboard, 'copyText').mockResolvedValue();
  const app = await startApp('jordan', { signedOut: true, flags: { 'browse-for-guest': true } });
  await app.show(<OfferBottomSheetV2 store={store} />);
  await press('Copy');
  await app.settle();
  expect(screen.getByRole('alert', { hidden: true })).toHaveTextContent('Code copied!');
  expect(getToasts(app.getState())).toEqual([]);
});

// 'constructor' is a name plain objects inherit, so a lookup that accepted inherited keys would
// take it for a loaded store.
test('a shared store that fails to load is asked for once, and nothing can be opened', async () => {
  const app = await start();
  await app.show(<OfferBottomSheetV2 storeId="constructor" sharing="true" store={store} />);
  await press('Shop now');
  // Lets time pass, so that a repeated request would show up in the count.
  await app.pass(5000);
  expect(app.backEnd.callsOf('GET stores/constructor')).toHaveLength(1);
  expect(app.navigator.screens).toEqual([]);
});

test('without a short link the long one is shared, and the app knows it', async () => {
  await start('camille');
  jest.spyOn(attribution, 'createShortUrl').mockRejectedValue(new Error('Down'));
  const open = jest
    .spyOn(share, 'openShareSheet')
    .mockResolvedValue({ success: true, channel: 'mail' });
  await shareOffer({ storeId: '7', storeName: 'Fern' });

  const { url } = open.mock.calls[0][0];
  expect(url).toBe(
    'https://varnel.example/fr-FR/affiliate-offer-bottom-sheet?storeId=7&isSUP=false&sharing=true',
  );
  // The long link must also be readable by the app itself, or whoever opens it would not reach the
  // offer.
  expect(deepLinkLookup(url)).toMatchObject({
    name: 'offerBottomSheet',
    options: { storeId: '7' },
  });
  // Failing to shorten is logged on its own and does not keep the share from counting as a
  // success.
  expect(eventsNamed('CreateBranchLink failure')).toHaveLength(1);
  expect(eventsNamed('Loyalty - Offer share sheet - Successfully shared')).toEqual([
    { sharedChannel: 'mail', context: 'Individual offer' },
  ]);
});
