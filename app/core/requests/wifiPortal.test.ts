import { fakeBackEnd, reply } from '#/test/fakeBackEnd';
import { apiEndpoints } from './apiEndpoints';
import { rindaleClient } from './kestro/clients/rindaleClient';
import { UnknownScenario } from './kestro/errors';

const PAGE = '\uFEFF\n<!DOCTYPE html><title>Log in to the Wi-Fi</title>';

const asRecord = (text: string) => ({ error: 200, json: { errorCode: 200 }, text });
const pay = () => apiEndpoints.doFinalizeOrderCardPaymentRequest('token')(null, 'trace');

test.each<[string, () => Promise<unknown>]>([
  ['a payment', pay],
  ['a reset code', () => apiEndpoints.doPasswordResetTokenCheckRequest('a@b.test', '000000')],
  ['a guarded call', () => apiEndpoints.doCancelPreApprovalRequest('token')(1, { a: 'b' })],
  ['a call of the proxy', () => apiEndpoints.doCancelMembership('US', 'token')()],
])('%s that is answered with a web page has failed', async (_, send) => {
  fakeBackEnd({}, PAGE);
  await expect(send()).rejects.toEqual(asRecord(expect.stringContaining('Wi-Fi')));
});

test('so have the calls that read their answers themselves', async () => {
  fakeBackEnd({}, reply(202, PAGE));
  const exchange = apiEndpoints.doExchangeAppleTokenForPaymentToken('token');
  await expect(exchange('7', {}, {}, 'key', 'https://wallet.test/')).rejects.toEqual({
    error: 202,
    json: {},
  });

  const given = { consented: true, version: 'V1' } as const;
  const consentStatus = { creditChecks: given, prescreenedOffers: given };
  await expect(
    rindaleClient.updateCreditConsent({ consentStatus, channel: 'MOBILE_SHOP' }),
  ).rejects.toBeInstanceOf(UnknownScenario);
});

test('plain text is a success, and so is a page from an outside service', async () => {
  fakeBackEnd({}, 'OK: 1 < 2');
  await expect(pay()).resolves.toEqual(asRecord('OK: 1 < 2'));

  fakeBackEnd({}, '<html></html>');
  await expect(apiEndpoints.floodlightAppLogin('US', null)).resolves.toEqual(
    asRecord('<html></html>'),
  );
});

test.each([{}, 'Welcome aboard'])('%j is no consumer record', async answer => {
  fakeBackEnd({}, answer);
  await expect(apiEndpoints.doFetchConsumerRequest('token')()).rejects.toThrow('no id');
});
