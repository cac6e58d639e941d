/*
 * Checks which request goes out for the consumer's profile, addresses, subscriptions, sessions,
 * tags and linked accounts. The table is handed to testEndpoints, and the eight steps of an e-mail
 * or mobile change are mapped into rows of the same shape. A separate test calls one member by
 * hand, because there the point is that no request leaves at all.
 */
import { testEndpoints, toCore } from '#/test/endpoints';
import { answerEveryCall } from '#/test/hosts';
import { consumerEndpoints } from './consumer';

/**
 * Shared by the eight verification rows and the last test, which each add their own
 * verificationStep. It has no newMobile, so the expected bodies hold just code and newEmail, even
 * for the mobile steps.
 */
const step = { workflowId: 'w1', verificationCode: '123', newEmail: 'a@b.test' };

// Some rows pin down rules that are easy to lose. The profile is passed with
// shouldDoDuplicateIdentityCheck false and must still go out as true. Of the flyer details just
// memberId and surname may be sent, so 'other' disappears. A memberId of 1/2 has to arrive as
// 1%2F2, or its slash would split the address into another segment; a missing one leaves the
// address ending in a slash.
testEndpoints(consumerEndpoints, toCore, [
  [
    'doCreateConsumerProfileRequest',
    [{ dob: '1990-11-05', shouldDoDuplicateIdentityCheck: false }, true],
    'POST consumers/profile',
    { dob: '1990-11-05', shouldDoDuplicateIdentityCheck: true, creditCheckAgree: true },
  ],
  ['doUpdateConsumerProfileRequest', [{ dob: 'd' }], 'PUT consumers/profile', { dob: 'd' }],
  [
    'doUpdateConsumerAddressRequest',
    [{ suburb: 's' }],
    'PUT consumers/profile/address',
    { suburb: 's' },
  ],
  ['doFetchConsumerDeliveryAddressRequest', [], 'GET consumers/shipping-addresses'],
  [
    'doCreateConsumerDeliveryAddressRequest',
    [{ name: 'n' }],
    'POST consumers/shipping-addresses',
    { name: 'n' },
  ],
  [
    'doUpdateConsumerDeliveryAddressRequest',
    ['a1'],
    'PUT consumers/shipping-addresses/a1/preferred',
  ],
  ['doDeleteConsumerDeliveryAddressRequest', ['a1'], 'DELETE consumers/shipping-addresses/a1'],
  ['doUpdateConsumerEmailStart', [{}], 'POST consumers/change-email/start'],
  ['doUpdateConsumerMobileStart', [{}], 'POST consumers/change-mobile/start'],
  ...(
    [
      ['ChangeEmail-VerifySms', 'change-email/w1/verify-sms'],
      ['ChangeEmail-ResendSms', 'change-email/w1/verify-sms-resend'],
      ['ChangeEmail-SetNewEmail', 'change-email/w1/new-email'],
      ['ChangeEmail-VerifyNewEmail', 'change-email/w1/verify-new-email'],
      ['ChangeMobile-VerifyEmail', 'change-mobile/w1/verify-email'],
      ['ChangeMobile-ResendEmail', 'change-mobile/w1/verify-email-resend'],
      ['ChangeMobile-SetNewMobile', 'change-mobile/w1/new-mobile'],
      ['ChangeMobile-VerifyNewMobile', 'change-mobile/w1/verify-new-mobile'],
    ] as const
  ).map(([verificationStep, path]): [string, unknown[], string, unknown] => [
    'doUpdateConsumerVerificationStep',
    [{ ...step, verificationStep }],
    `POST consumers/${path}`,
    { code: '123', newEmail: 'a@b.test' },
  ]),
  ['doFetchConsumerSubscriptionStatus', [], 'GET consumers/subscriptions/marketing'],
  ['doToggleConsumerSubscription', [true], 'PUT consumers/subscriptions/marketing'],
  ['doToggleConsumerSubscription', [false], 'DELETE consumers/subscriptions/marketing'],
  [
    'doToggleConsumerSubscriptionNew',
    ['SUBSCRIBE', 'UNSUBSCRIBE'],
    'POST consumers/subscriptions/marketing',
    { email: 'SUBSCRIBE', pushNotification: 'UNSUBSCRIBE' },
  ],
  ['getDataAnalyticsPreferences', [], 'GET consumers/data-analytics'],
  [
    'updateDataAnalyticsPreferences',
    [false, true],
    'POST consumers/data-analytics',
    { analyticsAllowed: false, strictlyNecessaryAllowed: true },
  ],
  ['doFetchConsumerSessionsRequest', [], 'GET consumers/sessions'],
  ['doDeleteConsumerSessionRequest', ['MOBILE', 's1'], 'DELETE consumers/sessions/MOBILE/s1'],
  ['doGetConsumerTagsWithData', [], 'GET consumers/tags?includeData=true'],
  ['doGetConsumerTagsWithData', [false], 'GET consumers/tags'],
  ['doCreateConsumerTag', [{ name: 'n' }], 'POST consumers/tags', { name: 'n' }],
  ['doUpdateConsumerTag', [{ name: 'n' }], 'PUT consumers/tags', { name: 'n' }],
  ['doGetDeactivateConsumerEligibilityRequest', [], 'GET consumers/account/deactivate/eligible'],
  [
    'doDeactivateConsumerRequest',
    ['why'],
    'PUT consumers/account/deactivate',
    { deactivateReason: 'why' },
  ],
  ['doReactivateConsumerRequest', [], 'PUT consumers/account/reactivate'],
  [
    'doAddFlyerDetails',
    [{ flyerDetails: { memberId: '1', surname: 's', other: 'o' } }],
    'POST consumers/linked-accounts/qantas-frequent-flyer',
    { memberId: '1', surname: 's' },
  ],
  [
    'doRemoveFlyerDetails',
    [{ flyerDetails: { memberId: '1/2' } }],
    'DELETE consumers/linked-accounts/qantas-frequent-flyer/1%2F2',
  ],
  [
    'doRemoveFlyerDetails',
    [{ flyerDetails: {} }],
    'DELETE consumers/linked-accounts/qantas-frequent-flyer/',
  ],
  ['doGetAlignPayDay', [], 'GET consumers/preferred-payment-day'],
  [
    'doSetAlignPayDay',
    [null],
    'POST consumers/preferred-payment-day',
    { preferredPaymentDay: null },
  ],
]);

// An unknown step has to fail before any network traffic, since there is no address to send the
// code to.
test('an unknown verification step sends nothing', () => {
  const { fetch } = answerEveryCall();
  // The first call only binds the token and region; nothing is looked up until verify gets the
  // step.
  const verify = consumerEndpoints.doUpdateConsumerVerificationStep('token', 'EUROPE');
  // The error is thrown straight from the call and not through a rejected promise, which is why
  // the call is wrapped in a function and checked with toThrow instead of rejects.
  expect(() => verify({ ...step, verificationStep: 'ChangeName' })).toThrow('No endpoint');
  expect(fetch).not.toHaveBeenCalled();
});
