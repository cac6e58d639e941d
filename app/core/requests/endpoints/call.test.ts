import { fakeBackEnd, reply } from '#/test/fakeBackEnd';
import { apiEndpoints } from '../apiEndpoints';

test.each<[string, () => Promise<unknown>]>([
  ['card brands', apiEndpoints.doFetchCardConfiguration('token')],
  ['agreements', apiEndpoints.doGetBillingAgreementsRequest('token')],
  ['refunds', apiEndpoints.doGetOrphanedRefundsRequest('token')],
])('the list of %s may be empty, but fails when it is no list', async (_, ask) => {
  for (const body of [{}, 'OK']) {
    fakeBackEnd({}, body);
    await expect(ask()).rejects.toEqual({ error: 200, json: {} });
  }
  fakeBackEnd({}, []);
  await expect(ask()).resolves.toEqual([]);
  fakeBackEnd({}, reply(204, null));
  await expect(ask()).resolves.toBeNull();
});

test.each<[string, () => Promise<unknown>]>([
  ['saved accounts', apiEndpoints.doGetBankAccountsSaved('token')],
  ['a linked account', () => apiEndpoints.doSaveBankAccount('token')('fingerprint')],
])('an answer without %s is a failure', async (_, ask) => {
  fakeBackEnd({}, {});
  await expect(ask()).rejects.toEqual({ error: 200, json: {} });
});
