import type { RootState } from '#/core/state/types';
import { startApp } from '#/test/startApp';
import { filterEvents } from './filterEvents';
import { shouldShowStorefrontEntry } from './storefrontEntry';
import type { AdEventRecord } from './types';

const SWITCHED_OFF = 'https://lumora.example/en-US/inbox';
const singleUse = { singleUsePayment: { storeId: 5, merchantId: 6, name: 'Volt' } };
const member = (status: string) => ({ membership: { status } });
const inProgram = (isEnrolled: boolean) => ({
  loyalty: { isHeldOut: false, status: { isEnrolled } },
});
const recommended = (...recommendedSUPStores: string[]) => ({ search: { recommendedSUPStores } });

const CASES: [Partial<AdEventRecord>, flags: Record<string, boolean>, slices: object, boolean][] = [
  [{ clickUrl: 'https://shop.test/en-US/inbox' }, { 'notifications-inbox': false }, {}, true],
  [{ clickUrl: SWITCHED_OFF }, { 'notifications-inbox': false }, {}, false],
  [{ clickUrl: SWITCHED_OFF }, {}, {}, true],
  [{ bannerType: 'admob', clickUrl: SWITCHED_OFF }, { 'notifications-inbox': false }, {}, true],
  [{ bannerType: 'admob' }, { 'admob-ads-banner': false }, {}, false],
  [{ bannerType: 'refer' }, { 'refer-a-friend': false }, {}, false],
  [{ bannerType: 'loyalty' }, { 'loyalty-program-v2': true }, inProgram(false), true],
  [{ bannerType: 'loyalty' }, { 'loyalty-program-v2': true }, inProgram(true), false],
  [{ bannerType: 'crestCardWaitlist' }, { 'lumora-card': true }, {}, true],
  [{ bannerType: 'crestCardGA' }, {}, member('active'), false],
  [singleUse, {}, recommended(), true],
  [singleUse, {}, recommended('5'), true],
  [singleUse, {}, recommended('4'), false],
];

test.each(CASES)('%j with %j and %j is shown: %s', async (fields, flags, slices, isShown) => {
  const app = await startApp('jordan', { flags });
  const ad = { bannerType: 'simple', imageUrl: '', clickUrl: '', ...fields };
  const state: RootState = { ...app.getState(), ...slices };
  expect(filterEvents(state, [ad])).toEqual(isShown ? [ad] : []);
});

test('the storefront entry shows once on a device', async () => {
  expect([await shouldShowStorefrontEntry(), await shouldShowStorefrontEntry()]).toEqual([
    true,
    false,
  ]);
});
