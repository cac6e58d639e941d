import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import { getUserHasConsented, getUserHasConsentedLocal } from './consentRecord';
import { CreditCheckBottomSheet } from './CreditCheckBottomSheet';
import { CreditCheckShopTileBottomSheet } from './CreditCheckShopTileBottomSheet';
import { CREDIT_CHECK_SKIP_CONSENT_COUNTER, getCounterValue } from './skipCounter';

jest.mock('#/core/sharedComponents/sheets/LMBottomSheetDynamic', () => ({
  LMBottomSheetDynamic: ({ children }: PropsWithChildren) => children,
}));

const READ = 'GET credit-check/consent';
const WRITE = 'POST credit-check/consent';
const ASKED = { 'credit-check-consent': true };

const accept = () => fireEvent.press(screen.getByTestId('creditCheck.optIn.button'));
const closeButton = () => screen.queryByTestId('bottomSheetCloseBtn');

const labels = () =>
  recordedCalls('productAnalytics')
    .filter(({ details }) => String(details[0]).startsWith('credit_consent'))
    .map(({ details }) => (details[1] as { label: string }).label);

const openShopTileSheet = async () => {
  const app = await startApp('upgrade');
  const props = { channel: 'MOBILE_SHOP', doAfterClosing: jest.fn() } as const;
  NavigationService.navigate('creditCheckShopTileBottomSheet', props);
  await app.show(<CreditCheckShopTileBottomSheet {...props} />);
  app.navigator.screens.length = 0;
  return { ...app, openStore: props.doAfterClosing };
};

test.each([
  ['who has never consented', 'upgrade', {}, true, false],
  ['whose record cannot be read', 'consent', ASKED, true, false],
  ['who consented on another phone', 'jordan', ASKED, false, true],
  ['for whom the flag is off', 'first', {}, false, false],
])('the log-in of somebody %s', async (_, name, flags, isAsked, isCached) => {
  const app = await startApp(name, { flags });
  expect(app.navigator.current()).toBe(isAsked ? 'creditCheckBottomSheet' : 'tabRoot');
  expect(await getUserHasConsentedLocal()).toBe(isCached);
});

test('who has consented is believed where the phone is full', async () => {
  await startApp('jordan');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  expect(await getUserHasConsented()).toBe(true);
});

test('a double tap sends one consent, and the sheet stays until it has arrived', async () => {
  const app = await startApp('upgrade');
  await app.show(<CreditCheckBottomSheet channel="MOBILE_LOGIN" />);
  const release = app.backEnd.hold(WRITE);
  accept();
  accept();
  await app.settle();
  expect(app.navigator.screens).toEqual([]);

  release();
  await app.settle();
  expect(app.navigator.screens).toEqual(['back']);
  expect(app.backEnd.callsOf(WRITE).map(({ body }) => body)).toEqual([
    {
      channel: 'MOBILE_LOGIN',
      consentStatus: {
        creditChecks: { consented: true, version: 'V2' },
        prescreenedOffers: { consented: true, version: 'V1' },
      },
    },
  ]);
  expect(labels().at(-1)).toBe('First Screen - Continue - Variation 1');
  expect(await getUserHasConsented()).toBe(true);
  expect(app.backEnd.callsOf(READ)).toEqual([]);
});

test.each([
  ['3', '1', true, ['1']],
  ['0', '3', true, ['1', '3']],
  ['0', '4', false, ['1', '4']],
  ['4', '1', false, ['1', '5']],
])('after %s showings, in group %s, may be skipped: %s', async (count, group, maySkip, viewed) => {
  const app = await startApp('upgrade', { flags: { 'credit-check-multivariate-copy': { group } } });
  await AsyncStorage.setItem(CREDIT_CHECK_SKIP_CONSENT_COUNTER, count);
  await app.show(<CreditCheckBottomSheet channel="MOBILE_LOGIN" />);
  expect(screen.getByText('Accept upgrade')).toBeOnTheScreen();
  expect(Boolean(closeButton())).toBe(maySkip);
  expect(labels()).toEqual(viewed.map(number => `Initial Screen - Viewed - Variation ${number}`));
  expect(await getCounterValue()).toBe(String(Number(count) + 1));
});

test.each(EVERY_FAULT)('%s: the store opens, and the consent is asked for again', async fault => {
  const app = await openShopTileSheet();
  app.backEnd.fail(WRITE, fault);
  accept();
  await app.waitOut();
  expect(app.navigator.screens).toEqual(['back']);
  expect(app.openStore).toHaveBeenCalledTimes(1);
  expect(await getUserHasConsentedLocal()).toBe(false);
});

test('a sheet that is closed while the consent is under way goes back once, and opens no store', async () => {
  const app = await openShopTileSheet();
  const release = app.backEnd.hold(WRITE);
  accept();
  fireEvent.press(closeButton()!);
  fireEvent.press(closeButton()!);
  release();
  await app.settle();
  expect(app.navigator.screens).toEqual(['back']);
  expect(app.openStore).not.toHaveBeenCalled();
  expect(labels()).toEqual([
    'Second Screen - Viewed - Variation 1',
    'Second Screen - Skip/Exit - Variation 1',
  ]);
  expect(await getCounterValue()).toBe('1');
});
