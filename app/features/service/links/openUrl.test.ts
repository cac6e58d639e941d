import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService, type TopLevelNavigator } from '#/core/navigation/NavigationService';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import * as linking from '#/platform/system/linking';
import { startSagas } from '#/test/sagaStore';
import { ITERABLE_DEEPLINK_OPEN } from './actions';
import { openLinkingURL, type OpenLinkOptions } from './openUrl';

const inAppBrowser = { 'in-app-browser': { enabled: true, merchantsDenyList: ['66'] } };

/** Where the address opened: on a screen, or outside the app. */
const open = async (options: OpenLinkOptions, flags = {}) => {
  startSagas().dispatch(setFlags(flags));
  forgetCalls();
  const dispatch = jest.fn();
  NavigationService.setTopLevelNavigator({
    dispatch,
    isReady: () => true,
    getRootState: () => undefined,
    getCurrentRoute: () => undefined,
  } as unknown as TopLevelNavigator);
  globalThis.open = jest.fn();
  const result = openLinkingURL(options);
  await new Promise(resolve => process.nextTick(resolve));
  const [outside] = recordedCalls('linking').map(({ details }) => details[0]);
  const screen = dispatch.mock.calls[0]?.[0];
  return {
    result,
    outside,
    screen: screen && `${screen.type} ${screen.payload.name}`,
    params: screen?.payload.params,
  };
};

const url = 'https://juniper.example/sale';

it.each<[string, Partial<OpenLinkOptions>, object, object]>([
  ['outside without the in-app browser', {}, {}, { outside: url }],
  ['in the in-app browser', {}, inAppBrowser, { screen: 'NAVIGATE inAppBrowser' }],
  [
    'in place of the screen on show',
    { shouldReplaceCurrentRoute: true },
    inAppBrowser,
    { screen: 'REPLACE inAppBrowser' },
  ],
  ['outside when forced', { forceExternalBrowser: true }, inAppBrowser, { outside: url }],
  ['outside for a denied merchant', { merchantId: 66 }, inAppBrowser, { outside: url }],
  [
    'on its own screen',
    { url: 'https://lumora.example/en-AU/order/1' },
    inAppBrowser,
    { screen: 'NAVIGATE orderMain' },
  ],
])('opens an address %s', async (_name, options, flags, expected) => {
  expect(await open({ url, ...options }, flags)).toMatchObject(expected);
});

it('opens a page of our own in the browser, which leaves it to nobody else', async () => {
  const inBrowser = jest.spyOn(linking, 'openInBrowser');
  await open({ url }, {});
  expect(inBrowser).not.toHaveBeenCalled();
  await open({ url: 'https://lumora.example/en-US/about/us' }, {});
  expect(inBrowser).toHaveBeenCalledTimes(1);
});

it('counts an address as failed that nothing outside opens', async () => {
  startSagas();
  forgetCalls();
  globalThis.open = () => {
    throw new Error('No browser');
  };
  openLinkingURL({ url, amplitudeEventTag: ITERABLE_DEEPLINK_OPEN });
  await new Promise(resolve => process.nextTick(resolve));
  const events = recordedCalls('productAnalytics').filter(call => call.operation === 'logEvent');
  expect(events.map(({ details }) => details)).toEqual([
    [ITERABLE_DEEPLINK_OPEN, expect.objectContaining({ success: false, canOpen: false })],
  ]);
});

it('cleans the address', async () => {
  const { params } = await open({ url: ' https://juniper.example/\nsale\t' }, inAppBrowser);
  expect(params).toMatchObject({ url });
});

it.each(['juniper.example/sale', 'javascript:alert(1)', 'tel:123', 'https://', undefined])(
  'refuses %s',
  async address => {
    expect(await open({ url: address as string }, inAppBrowser)).toEqual({ result: false });
  },
);
