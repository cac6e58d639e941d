/*
 * Drives `AdUnit` in a running app against a fake back end, from the decisions it answers with to
 * the pages, clicks, impressions and log entries that follow. `placeAt` says where views lie in
 * the window, and `watch` lets time pass for whatever depends on it. Most tests start with
 * `showAds`, which loads the slot before the unit is drawn; the last one calls `logoWidthFor`
 * directly.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, FlatList, View } from 'react-native';

import { stores } from '#/backend/shop/stores';
import { recordedCalls } from '#/platform/measuring/calls.web';
import type { AdDecision } from '#/platform/services/adDecisions.types';
import { Video } from '#/platform/views/video';
import { counted, decision, DECISIONS } from '#/test/ads';
import { type RunningApp, startApp } from '#/test/startApp';
import { listAdEvents } from '../actions';
import { logoWidthFor } from '../banners/useLogoWidth';
import { AdUnit } from './AdUnit';

const SLOT = 'shop_ad_slot1';
const SITE = 'https://lumora.example/en-US';
const { width, height } = Dimensions.get('window');

type Frame = [x: number, y: number, width: number, height: number];
const IN_SIGHT: Frame = [0, 10, width, 100];
/**
 * The lower 50 of its 100 lie past the window's bottom edge.
 */
const BELOW: Frame = [0, height - 50, width, 100];

/**
 * Replaces the measuring on the prototype, so the frame holds for all views at once; a later call
 * moves them. The spy is returned for a test that checks for measurements.
 */
const placeAt = (frame: Frame) =>
  jest
    .spyOn(
      View.prototype as { measureInWindow(tell: (...at: Frame) => void): void },
      'measureInWindow',
    )
    .mockImplementation(tell => tell(...frame));

/**
 * The order matters: the answer has to be in place before `listAdEvents` asks for it, and the
 * request is sent before the unit appears. Later counts of requests include this one. Flags passed
 * in override those listed here.
 */
const showAds = async (ads: AdDecision[], flags = {}) => {
  placeAt(IN_SIGHT);
  const app = await startApp('jordan', {
    flags: {
      'shop-feed-ad-unit': false,
      'in-app-browser': true,
      'storefronts-enabled': { storefronts: [{ storeId: '42', id: '42' }] },
      ...flags,
    },
  });
  app.backEnd.answers[DECISIONS] = { decisions: { [SLOT]: ads } };
  await app.send(listAdEvents());
  await app.show(<AdUnit slotName={SLOT} />);
  return app;
};

/** Second by second, so that the carousel is drawn anew in between. */
const watch = async (app: RunningApp, seconds: number) => {
  for (let second = 0; second < seconds; second += 1) await app.pass(1000);
};

const logged = () =>
  recordedCalls('productAnalytics')
    .filter(({ operation }) => operation === 'logEvent')
    .map(({ details }) => details);

const banner = (id: number, fields = {}) =>
  decision(id, { ctbannerType: 'simple', ctbgImageUrl: 'https://shop.test/ad.png', ...fields });
const spotlight = (fields = {}) =>
  decision(9, {
    ctbannerType: 'nativeDisplay',
    ctclickUrl: 'https://shop.test/home',
    ctbrandName: 'Fern',
    ctaText: 'Go',
    ctdealTeaser: 'Deal',
    customData: { storeId: '1', merchantId: '2' },
    ...fields,
  });

// Starting 20 left of the window still counts as seen, while passing the right or lower edge,
// starting above the top, or having no height doesn't.
test.each<[string, Frame, number]>([
  ['in sight', IN_SIGHT, 1],
  ['off the left edge', [-20, 10, width, 100], 1],
  ['off the right edge', [20, 10, width, 100], 0],
  ['cut off below', BELOW, 0],
  ['cut off above', [0, -1, width, 100], 0],
  ['not laid out', [0, 0, width, 0], 0],
])('a lazy unit asks once, and only when it can be seen: %s', async (_name, frame, requests) => {
  const app = await startApp('jordan', { flags: { 'shop-feed-ad-unit': false } });
  app.backEnd.fail(DECISIONS, '500');
  await app.show(<AdUnit slotName="shop_ad_slot4" lazyLoading />);
  // The unit is placed, moved out of sight and put back: a second sight mustn't send another
  // request, not even after the failed first one.
  for (const at of [frame, BELOW, frame]) {
    placeAt(at);
    await app.pass(1000);
  }
  expect(app.backEnd.callsOf(DECISIONS)).toHaveLength(requests);
});

test('measures nothing below another screen', async () => {
  const measure = placeAt(IN_SIGHT);
  const app = await startApp('jordan', { flags: { 'shop-feed-ad-unit': false } });
  const covered = { isFocused: () => false, addListener: () => () => {} } as never;
  await app.show(
    <NavigationContext.Provider value={covered}>
      <AdUnit slotName="shop_ad_slot4" lazyLoading />
    </NavigationContext.Provider>,
  );
  await app.pass(1000);
  expect(measure).not.toHaveBeenCalled();
});

test('turns its pages while in sight and left alone', async () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  const pages = () => scrollToIndex.mock.calls.map(([{ index }]) => index);
  const app = await showAds([banner(1), banner(2)]);
  // Twelve seconds hold two turns, to page 1 and round to 0. Seven seconds of dragging hold none,
  // seven after the release hold one, and out of sight there are none again. The two turns before
  // the swipe share one log entry, so three turns and a swipe make three entries.
  await watch(app, 12);
  expect(pages()).toEqual([1, 0]);

  const list = screen.UNSAFE_getByType(FlatList);
  fireEvent(list, 'scrollBeginDrag');
  await watch(app, 7);
  fireEvent(list, 'scrollEndDrag');
  await watch(app, 7);
  placeAt(BELOW);
  await watch(app, 12);
  expect(pages()).toEqual([1, 0, 1]);
  expect(logged().map(([name]) => name)).toEqual(
    ['Auto-scrolled', 'User-swiped', 'Auto-scrolled'].map(name => `app-homepage-banner ${name}`),
  );
});

test('an ad that is paged to twice is counted once', async () => {
  const app = await showAds([banner(1), banner(2)]);
  const list = screen.UNSAFE_getByType(FlatList);
  for (const page of [0, 1, 0]) {
    fireEvent(list, 'viewableItemsChanged', { viewableItems: [{ item: list.props.data[page] }] });
  }
  expect(counted(app)).toEqual(['1/impression', '2/impression']);
});

test('a countdown that the service sends on after its end reloads the slot once', async () => {
  const app = await showAds([banner(1, { ctbannerType: 'countdown', ctendtime: '2001-01-01' })]);
  await watch(app, 6);
  // One request comes from `showAds` and one from the ended countdown. The second answer holds the
  // same past date, which mustn't start a third.
  expect(app.backEnd.callsOf(DECISIONS)).toHaveLength(2);
  expect(screen.getByTestId('adCountdown')).toBeTruthy();
});

const SINGLE_USE_STORE = stores.find(({ isSingleUse }) => isSingleUse)!.id;

const STOREFRONT = { ctclickUrl: `${SITE}/storefronts/42` };

// Columns: button, fields of the ad, logged event, action area, and optionally the screen opened
// with its parameters. The third row has no deal URL, so the deal button opens the ad's main link.
// Storefront 42 is the one listed in the flags of `showAds`.
test.each([
  ['Go', {}, 'Store - Click', 'CTA', 'inAppBrowser', { url: 'https://shop.test/home' }],
  [
    'Deal',
    { ctdealUrl: 'https://shop.test/deal' },
    'Store - Click',
    'Deals',
    'inAppBrowser',
    { url: 'https://shop.test/deal', merchantId: 2 },
  ],
  ['Deal', {}, 'Store - Click', 'Deals', 'inAppBrowser', { url: 'https://shop.test/home' }],
  [
    'Shop these products',
    { ctshoppingBagUrl: 'https://shop.test/bag' },
    'Store - Click',
    'Shopping Bag',
    'inAppBrowser',
    { url: 'https://shop.test/bag' },
  ],
  [
    'Storefront',
    STOREFRONT,
    'Storefront Drawer - Open',
    'Storefront Badge',
    'storefrontsBottomSheet',
    { storeId: '42', analytics: { adsPosition: SLOT } },
  ],
  ['Go', STOREFRONT, 'Storefront Entry - Click', 'CTA'],
  ['Deal', { ctdealUrl: `${SITE}/collections/summer` }, 'Collection List - Click', 'Deals'],
  [
    'Go',
    { ctclickUrl: `${SITE}/collections-list/all` },
    'Collection of Collections List - Click',
    'CTA',
  ],
] as [string, object, string, string, string?, object?][])(
  '"%s" of %j is one click: %s',
  async (...[name, fields, event, actionArea, route, params]) => {
    const app = await showAds([banner(1), spotlight(fields)]);
    // The spotlight has the slot to itself, so the simple banner in the same answer isn't drawn.
    expect(screen.queryByTestId('simpleBanner')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name }));
    await app.settle();

    // Pressing a button inside the card mustn't count as a press on the card as well.
    expect(counted(app)).toEqual(['9/click']);
    const isInBrowser = route === 'inAppBrowser';
    const opened = app.navigator.params() as { url?: string; sessionId?: string };
    expect(logged()).toContainEqual([
      `ShopDirectory - ${event}`,
      expect.objectContaining({
        actionArea,
        adPosition: SLOT,
        adFormat: 'Spotlight Display Ad',
        iab_token: isInBrowser ? opened.sessionId : undefined,
        ...(isInBrowser && { shopUrl: opened.url }),
      }),
    ]);
    // Rows without a route compare with an empty object, which any screen satisfies.
    expect({ route: app.navigator.current(), params: opened }).toMatchObject(
      route ? { route, params } : {},
    );
  },
);

// A web link opens in the browser for single-use cards, even with a line break at its end; the
// other schemes open nothing.
test.each([
  ['https://shop.test/home\n', ['ghostCardBrowser']],
  ['javascript:steal()', []],
  ['file:///data/app', []],
  ['otherbank://pay?to=me', []],
])('the link %j of a single-use-card ad opens %j', async (link, screens) => {
  const singleUsePayment = { storeId: SINGLE_USE_STORE, merchantId: 2, name: 'Volt' };
  const links = { ctclickUrl: link, ctdealUrl: link, ctshoppingBagUrl: link };
  const app = await showAds([spotlight({ ...links, customData: { singleUsePayment } })]);
  for (const name of ['Go', 'Deal', 'Shop these products']) {
    fireEvent.press(screen.getByRole('button', { name }));
    await app.settle();
  }
  expect([...new Set(app.navigator.screens)]).toEqual(screens);
});

/** Can't even be turned into a text. */
const ODD = { toString: 1 };

test('odd decisions leave their places empty, and the ads around them stand', async () => {
  const singleUsePayment = { storeId: SINGLE_USE_STORE, merchantId: ODD, name: ODD };
  const answer: unknown[] = [
    {},
    [],
    { adId: 1, contents: 'none' },
    { ...decision(2, { ctbannerType: 'nativeDisplay', ctheadline: ODD }), events: [{ id: ODD }] },
    decision(3, { ctbannerType: 'shopTile' }),
    { ...banner(4), adId: ODD },
    banner(6, { customData: { singleUsePayment: { storeId: ODD } } }),
    banner(5, { customData: { singleUsePayment } }),
  ];
  await showAds(answer as AdDecision[]);
  // Two of eight entries are left. An odd `adId` or name becomes undefined and the ad stays, but
  // an odd store id costs the ad its place. The native display ad has to be dropped too, as it
  // would otherwise have the slot to itself.
  expect(screen.UNSAFE_getByType(FlatList).props.data).toMatchObject([
    { adId: undefined },
    { adId: 5, singleUsePayment: { name: undefined } },
  ]);
});

test('a video reports each milestone once, and falls silent when it leaves the screen', async () => {
  const app = await showAds([spotlight({ ctcontentUrl: 'https://shop.test/v.webm' })]);
  const player = () => screen.UNSAFE_getByType(Video);
  await app.pass(1000);
  fireEvent(player(), 'load', { duration: 8 });
  // With a duration of 8 the thresholds are 0, 2, 4, 6 and 8. The first 0 only starts the video,
  // 0.5 reports the start, 1 is below 2, and 6.5, 6.7, 7 and 8 pass one milestone each. The last 0
  // and 2 act as a repeat and report nothing.
  for (const currentTime of [0, 0.5, 1, 6.5, 6.7, 7, 8, 0, 2]) {
    fireEvent(player(), 'progress', { currentTime });
  }
  fireEvent.press(screen.getByLabelText('Turn the sound on'));
  placeAt(BELOW);
  await app.pass(1000);
  expect(player().props).toMatchObject({ paused: true, muted: true });
  placeAt(IN_SIGHT);
  await app.pass(1000);

  expect(player().props).toMatchObject({ paused: false, muted: true });
  // In order: resume, five milestones, unmute, then mute and pause on leaving, and resume on
  // return. Mute comes before pause because its `useOnChange` is called first.
  expect(counted(app)).toEqual([79, 70, 71, 72, 73, 74, 76, 75, 77, 79].map(id => `9/${id}`));
});

test('without its flag a video ad is a picture', async () => {
  await showAds([spotlight({ ctcontentUrl: 'https://shop.test/v.webm' })], {
    kevel_shop_spotlight_video: false,
  });
  expect(screen.getByTestId('nativeDisplayBanner')).toBeTruthy();
  expect(screen.queryByTestId('adVideo')).toBeNull();
});

// 200 by 50 scales to 136 and is cut to 84, 80 by 40 scales to 68, 60 by 20 already fits, and 30
// by 30 is widened to 42.
test.each([
  [200, 50, 84],
  [60, 20, 60],
  [30, 30, 42],
  [80, 40, 68],
])('a logo of %i by %i is drawn %i wide', (across, down, drawn) => {
  expect(logoWidthFor(across, down)).toBe(drawn);
});
