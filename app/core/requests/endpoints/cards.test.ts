import { testEndpoints, toCore } from '#/test/endpoints';
import { answerEveryCall } from '#/test/hosts';
import { cardEndpoints } from './cards';

testEndpoints(cardEndpoints, toCore, [
  ['doListCardsRequest', [], 'GET consumers/cards'],
  ['doGetPreferredCard', [], 'GET consumers/cards/preferred'],
  ['doUpdatePreferredCard', ['tok'], 'POST consumers/cards/tok/preferred'],
  ['doDeleteCard', ['tok'], 'DELETE consumers/cards/tok'],
  ['doFetchCardConfiguration', [], 'GET consumers/card-configuration'],
  ['doStartSchemeCardAddition', [], 'POST consumers/cards/start'],
  [
    'doCompleteSchemeCardAddition',
    ['trace', true, false, {}],
    'POST consumers/cards/complete',
    { traceId: 'trace', preferred: true, usedOCR: false },
  ],
  [
    'do3DSAuthInit',
    ['trace', true, 'BILLING'],
    'POST consumers/threeDS/initiate',
    { traceId: 'trace', saveCard: true, workflow: 'BILLING' },
  ],
  [
    'do3DSAuthFinalise',
    ['trace', '3ds', 'PAYNOW'],
    'POST consumers/threeDS/finalise',
    { traceId: 'trace', threeDSId: '3ds', workflow: 'PAYNOW' },
  ],
  [
    'doCardScanCheckRequest',
    [{ checkpoint: 'OTB_CONFIRM' }],
    'POST consumers/card-scan/check',
    { checkpoint: 'OTB_CONFIRM' },
  ],
  ['doListReportCards', [], 'GET consumers/cards/canceled/report'],
  [
    'doConfirmReportCard',
    [['t1'], false],
    'POST consumers/cards/canceled/confirm',
    { sardoTokenList: ['t1'], allCardsFlag: false },
  ],
  [
    'doFetchApplePayPaymentRouting',
    ['merchant.a&b'],
    'GET consumers/payment-routing?merchantId=merchant.a%26b',
  ],
  ['doChangePreferredPaymentMethodAsApplePay', [], 'POST consumers/applepay/preferred'],
  ['getConsumerTindlePayment', [], 'GET consumers/tindle/payment-method'],
  ['changePreferredPaymentMethodToTindlePay', [], 'PUT consumers/tindle/preferred'],
  ['doDeleteTindlePay', [], 'DELETE consumers/tindle/payment-method'],
]);

test('card details go to the tokenisation address without a token', async () => {
  const backEnd = answerEveryCall({ resultCode: 0 });
  await cardEndpoints.doTokenizeCardRequest('https://vault.test/x', 'trace', { cardNumber: '4' });

  const { request, headers, body } = backEnd.lastCall();
  expect(request).toBe('POST https://vault.test/x');
  expect(headers.has('authorization')).toBe(false);
  expect(body).toEqual({ traceId: 'trace', cardNumber: '4' });
});

describe('exchange of a wallet token', () => {
  const exchange = () =>
    cardEndpoints.doExchangeAppleTokenForPaymentToken('token')(
      'consumer',
      { id: 'o1' },
      { token: 't' },
      'key',
      'https://wallet.test/exchange',
    );

  test('gives the payment source', async () => {
    const answer = { data: { card_type: 'CREDIT', source_id: 's1' } };
    const backEnd = answerEveryCall(answer);
    await expect(exchange()).resolves.toEqual(answer);
    expect(backEnd.lastCall()).toMatchObject({
      request: 'POST https://wallet.test/exchange',
      body: {
        user_id: 'consumer',
        transaction_reference: { id: 'o1' },
        source: { token: 't' },
        payment_routing_key: 'key',
      },
    });
  });

  test.each(['LUMORA', 'PREPAID'])('refuses a %s card, although the status is good', async type => {
    const json = { data: { card_type: type } };
    answerEveryCall(json);
    await expect(exchange()).rejects.toEqual({ error: 200, json });
  });

  test('takes an answer without JSON by its status', async () => {
    answerEveryCall('');
    await expect(exchange()).resolves.toEqual({});
    answerEveryCall('<html>', 500);
    await expect(exchange()).rejects.toEqual({ error: 500, json: {} });
  });
});
