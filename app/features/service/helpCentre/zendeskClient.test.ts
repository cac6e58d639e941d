import AsyncStorage from '@react-native-async-storage/async-storage';

import * as deviceInfo from '#/platform/device/deviceInfo.web';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startApp } from '#/test/startApp';
import { showTicket } from './actions';
import { ZENDESK_STORAGE_KEY } from './readHistory';
import { zendeskClient } from './zendeskClient';

jest.mock('#/platform/services/helpDeskScreens/screens.web');

afterEach(() => jest.restoreAllMocks());

const operations = () => recordedCalls('helpDesk').map(({ operation }) => operation);

test.each([
  ['jordan', 203372906, 'Returns and refunds'],
  ['emma', 360004114152, 'Returns and refunds'],
  ['giulia', 203372906, 'Resi e rimborsi'],
  ['margot', 203372906, 'Retours et remboursements'],
])('%s reads the help site of her country, in her language', async (consumer, id, name) => {
  await startApp(consumer);
  expect(await zendeskClient.getAllSections()).toContainEqual({ id, name });
});

test('a ticket is read until somebody else comments after its last opening', async () => {
  const app = await startApp('jordan');
  jest.setSystemTime(1_000_400);
  await app.send(showTicket('opened'));
  const isRead = (id: string, lastCommentTime: number, lastCommentByUser = false) =>
    zendeskClient.isTicketRead({ id, lastCommentTime, lastCommentByUser });

  expect(isRead('opened', 1000)).toBe(true);
  expect(isRead('opened', 1001)).toBe(false);
  expect(isRead('never', 1)).toBe(false);
  expect(isRead('never', 1, true)).toBe(true);
});

test.each([
  ['[["old",5],["newer",9000],["same",5],7]', { old: 5, newer: 9000, same: 2000 }],
  ['{not json', { same: 2000 }],
])('a ticket that is opened before %s is read keeps what is stored', async (stored, kept) => {
  const app = await startApp('jordan');
  await AsyncStorage.setItem(ZENDESK_STORAGE_KEY, stored);
  jest.setSystemTime(2_000_000);
  await app.send(showTicket('newer'), showTicket('same'));
  const saved = JSON.parse((await AsyncStorage.getItem(ZENDESK_STORAGE_KEY))!);
  expect(Object.fromEntries(saved)).toMatchObject(kept);
});

test.each([
  ['example.lumora.mobile', ['initializeJWT', 'setupIdentity', 'unregisterForPush']],
  ['example.lumora.debug', ['initialize', 'setupAnonymousIdentity']],
])('the build %s names its consumer and leaves by %j', async (bundleId, expected) => {
  await startApp('jordan');
  zendeskClient.unregisterForPush();
  forgetCalls();
  jest.spyOn(deviceInfo, 'getBundleId').mockReturnValue(bundleId);
  const details = { customerEmail: 'a@mail.test', customerName: 'A B' };
  await zendeskClient.setIdentity('id', {}, details);
  zendeskClient.unregisterForPush();
  zendeskClient.unregisterForPush();
  expect(operations()).toEqual(expected);
});
