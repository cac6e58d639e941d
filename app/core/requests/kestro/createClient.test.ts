import { answerEveryCall } from '#/test/hosts';
import { detectCourier } from './calls/shipmentCalls';
import { exampleCourierSchema } from './calls/shipmentSchemas';
import { mobileApiProxyClient } from './clients/mobileApiProxyClient';
import { togglePick, toggleKestroInAppDebug } from './debugMode';
import { UnknownScenario } from './errors';

const tokens = { token: 't', ppaConfirmToken: 'p', singleUseCardToken: 's' };

test('an answer of unexpected form fails without its content', async () => {
  answerEveryCall({ paymentDetails: { virtualCard: { cardNumber: '4111' } } }, 201);
  const failure: unknown = await mobileApiProxyClient
    .confirmSingleUseCard(tokens)
    .catch((error: unknown) => error);

  expect(failure).toBeInstanceOf(UnknownScenario);
  expect(JSON.parse(JSON.stringify(failure))).toEqual({
    name: 'UnknownScenario',
    call: 'Single Use Card: Confirm',
    status: 201,
  });
});

test('fields that a schema does not name stay in the data', async () => {
  const answer = { message: '', success: true, payload: null, later: 1 };
  answerEveryCall(answer);
  await expect(mobileApiProxyClient.getShipments()).resolves.toEqual({ data: answer });
});

test('no connection and no answer reach the caller as they are', async () => {
  const { fetch } = answerEveryCall();
  fetch.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(mobileApiProxyClient.getShipments()).rejects.toThrow('Network request failed');
});

test('debug mode answers a picked call without the network, and no other', async () => {
  const { fetch } = answerEveryCall({ message: '', success: true, payload: null });
  const [success, unauthorised] = detectCourier.scenarios;
  const detect = () => mobileApiProxyClient.detectCourier({ trackingNumber: '1' });

  togglePick(detectCourier, success);
  await expect(detect()).rejects.toBeInstanceOf(UnknownScenario);
  expect(fetch).toHaveBeenCalledTimes(1);

  toggleKestroInAppDebug();
  await expect(detect()).resolves.toMatchObject({
    data: { payload: { suggestedCourier: exampleCourierSchema } },
  });
  togglePick(detectCourier, unauthorised);
  await expect(detect()).rejects.toMatchObject({ scenario: unauthorised });
  expect(fetch).toHaveBeenCalledTimes(1);

  await mobileApiProxyClient.getShipments();
  expect(fetch).toHaveBeenCalledTimes(2);
  toggleKestroInAppDebug();
});
