import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { testEndpoints, toCore } from '#/test/endpoints';
import { answerEveryCall } from '#/test/hosts';
import { lumoraCardEndpoints } from './lumoraCard';

const POS = { orderChannel: 'POS_CARD' };

testEndpoints(lumoraCardEndpoints, toCore, [
  ['doGetLumoraCardRequest', [], 'GET consumers/pos-card'],
  [
    'doCreateLumoraCardRequest',
    [true, false],
    'POST consumers/pos-card',
    { cardPolicyAgree: true, cardType: 'IN_STORE' },
  ],
  [
    'doCreateLumoraCardRequest',
    [true, true],
    'POST consumers/pos-card',
    { cardPolicyAgree: true, cardType: 'ANYWHERE' },
  ],
  ['doInitiateIDVerificationRequest', [], 'POST consumers/pos-card/code'],
  [
    'doVerifyLumoraCardSMSCodeRequest',
    ['123456'],
    'POST consumers/pos-card/verify',
    { code: '123456' },
  ],
  ['doCardProvisionScanRequest', [{}], 'POST consumers/pos-card/card-provision'],
  [
    'doGetLumoraCardApplePayData',
    [{ nonce: 'n', 'nonce-signature': 's', certificates: [] }],
    'POST consumers/pos-card/applepay',
    { nonce: 'n', 'nonce-signature': 's', certificates: [] },
  ],
  [
    'doGetLumoraCardGooglePayData',
    [{ stableHardwareId: 'h', walletId: 'w' }],
    'POST consumers/pos-card/googlepay',
    { deviceId: 'h', walletAccountId: 'w' },
  ],
  [
    'doGetLumoraCardSamsungPayData',
    [{ deviceId: 'd', walletUserId: 'w', other: 'o' }],
    'POST consumers/pos-card/samsungpay',
    { deviceId: 'd', walletUserId: 'w' },
  ],
  ['doGetPINTokenRequest', [], 'POST consumers/pos-card/pin'],
  [
    'doPostEncryptedPinRequest',
    ['secret'],
    'POST consumers/pos-card/set-pin',
    { encryptedPin: 'secret' },
  ],
  ['doGetServerPublicKey', [], 'GET consumers/pos-card/pin/encryption-key'],
  [
    'doPostSetPin',
    ['secret', 'consumer'],
    'POST consumers/pos-card/set-pin',
    { payload: 'secret' },
  ],
  [
    'doPostAppPublicKey',
    [new Uint8Array([251, 255, 0])],
    'POST consumers/pos-card/public-key',
    { base64EncodedPublicKey: '+/8A' },
  ],
  ['doGetCurrentPreApprovalRequest', [], 'GET consumers/pre-approvals?limit=1'],
  ['doPreApprovalConfigurationRequest', [], 'GET consumers/pre-approvals/configuration'],
  ['doCreatePreApprovalSummaryRequest', ['tm'], 'POST consumers/pre-approval-summary', POS],
  ['doCreatePreApprovalRequest', ['tm', 's1', 'seon', {}], 'POST consumers/pre-approvals/s1', POS],
  ['doCancelPreApprovalRequest', ['p1', {}], 'POST consumers/pre-approvals/p1/cancelled'],
  ['doGetCreditLimit', [], 'GET consumers/limit'],
]);

test('a pre-approval carries every fraud signal, and the fraud service sees the answer', async () => {
  forgetCalls();
  const backEnd = answerEveryCall({}, 201);
  await lumoraCardEndpoints.doCreatePreApprovalRequest('token', 'EUROPE')('tm', 's1', 'seon', {
    'X-Shield': 'shield',
  });

  const { headers } = backEnd.lastCall();
  expect(
    ['x-tm-profiling-session-id', 'x-seon-device-info', 'x-shield'].map(name => headers.get(name)),
  ).toEqual(['tm', 'seon', 'shield']);
  expect(recordedCalls('shield')).toMatchObject([{ operation: 'checkResponse', details: [201] }]);
});

test('setting the PIN names the consumer in a header', async () => {
  const backEnd = answerEveryCall();
  await lumoraCardEndpoints.doPostSetPin('token', 'EUROPE')('secret', 'consumer');
  expect(backEnd.lastCall().headers.get('x-user-token')).toBe('consumer');
});
