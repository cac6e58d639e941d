import { testEndpoints, toProxy } from '#/test/endpoints';
import { answerEveryCall } from '#/test/hosts';
import { setConsumerId, setCountryCode, setCurrentLocale } from '../context';
import { mobileApiProxyEndpoints } from './mobileApiProxy';

beforeAll(() => {
  setCurrentLocale('en-GB');
  setCountryCode('GB');
  setConsumerId('consumer');
});

const verification = { name: { givenName: 'Ana' }, dob: '19901105' };

testEndpoints(mobileApiProxyEndpoints, toProxy, [
  ['doFetchConsumerInboxUnreadCountRequest', [], 'GET v1/inbox/messages/unreadCount'],
  ['doFetchConsumerInboxRequest', [0], 'GET v1/inbox/messages?limit=20&locale=en-GB&country=GB'],
  [
    'doFetchConsumerInboxRequest',
    [40],
    'GET v1/inbox/messages?offset=40&limit=20&locale=en-GB&country=GB',
  ],
  ['doReadConsumerInboxRequest', [], 'PUT v1/inbox/messages/readAll'],
  ['doDeleteConsumerInboxRequest', [['m1']], 'DELETE v1/inbox/messages', { ids: ['m1'] }],
  ['doFetchConsumerInboxToggleRequest', [], 'GET v1/inbox/preference'],
  ['doUpdateConsumerInboxRequest', [false], 'PUT v1/inbox/preference', { optIn: false }],

  ['doFetchConsumerPersonalizedAdsRequest', [], 'GET ads/v1/consumers/subscriptions'],
  [
    'doUpdateConsumerPersonalizedAdsRequest',
    ['SUBSCRIBE'],
    'POST ads/v1/consumers/subscriptions',
    { personalizedAds: 'SUBSCRIBE' },
  ],
  ['doAdsRelevancyScoreRequest', [], 'GET ads/v1/consumers/relevancyscore'],
  [
    'doRecommendedStoresIdsRequest',
    ['c1'],
    'GET recommendation/v1/consumers/recommended_stores_within_category',
  ],

  ['doLoyaltyStatusRequest', [], 'GET loyalty/v2/loyalty-status-v2'],
  ['doChangeEnrollmentRequest', [true], 'PUT loyalty/v2/change-enrollment', { isEnrolled: true }],
  ['doGetLoyaltyOffersRequest', [], 'GET loyalty/v2/offers'],
  [
    'doActivateLoyaltyOffersRequest',
    [['o1']],
    'POST loyalty/v2/offers/activate?limit=15',
    { offerIds: ['o1'] },
  ],
  ['doGetNPUFEnrollmentRequest', [], 'GET loyalty/v2/npuf-enrollment-status'],
  [
    'doPutNPUFEnrollmentRequest',
    [true],
    'PUT loyalty/v2/change-npuf-enrollment',
    { enrollNPUF: true },
  ],
  ['doGetSweepstakesIdStatusRequest', ['s/1'], 'GET loyalty/v2/sweepstakes/status/s%2F1'],
  [
    'doSweepstakesOptInRequest',
    ['s1'],
    'POST loyalty/v2/sweepstakes/opt-in',
    { sweepstakesId: 's1' },
  ],
  ['doFetchSixtyDayQuestInfo', [], 'GET loyalty/v2/quest/config'],
  ['doGetLoyaltyGPCRequest', [], 'GET loyalty/v2/gpc'],
  [
    'doLoyaltyGPCOptInRequest',
    ['c1', 'other', 'Ana'],
    'POST loyalty/v2/gpc/opt-in',
    { groupPointChallengeUuid: 'c1', name: 'Ana' },
  ],
  [
    'doLoyaltyGPCOptInRequest',
    ['c1', 'other', 'Ana', 't1'],
    'POST loyalty/v2/gpc/opt-in',
    { groupPointChallengeUuid: 'c1', name: 'Ana', groupPointChallengeTeamUuid: 't1' },
  ],
  ['doGetLoyaltyGPCTeamRequest', ['c1', 't1'], 'GET loyalty/v2/gpc/c1/team/t1'],
  [
    'doLoyaltyGPCSharedInviteRequest',
    ['c1', 'other'],
    'PUT loyalty/v2/gpc/add-share-invite-from-user',
    { groupPointChallengeUuid: 'c1' },
  ],

  ['doFetchCarbonOffsetPatchProjects', [], 'GET loyalty/carbon-offset/projects'],
  ['doFetchCarbonOffsetStatus', [], 'GET loyalty/carbon-offset/status'],
  ['doSendCarbonOffsetPatchOrder', [], 'POST loyalty/carbon-offset/patch-orders'],

  ['doReferralCodeRequest', [], 'GET v2/promo/referral/code'],
  ['doAddPromoCodeRequest', ['CODE'], 'POST v2/promo/referral/code', { referralCode: 'CODE' }],

  ['doGetMembershipWaitlistStatus', [], 'GET membership/v1/membership-waitlist-status'],
  ['doGetMembershipStatus', [], 'GET membership/v1/membership-status'],
  [
    'doPostMembershipStatus',
    ['t1'],
    'POST membership/v1/membership-status',
    { original_transaction_id: 't1' },
  ],
  ['doByPassCancelMembership', [], 'DELETE membership/v1/membership-status'],
  ['doCancelMembership', [], 'POST membership/v1/subscription/cancel'],
  ['doResumeMembership', [], 'POST membership/v1/subscription/resume'],
  ['doRefundMembership', [], 'POST membership/v1/subscription/refund'],
  ['doConfirmMembership', [], 'POST membership/v1/confirm-membership'],
  ['doGetMembershipBillingCheckoutUrl', [], 'GET membership/v1/billing-checkout-url'],
  ['doGetMembershipBillingStatus', ['r1'], 'GET membership/v1/billing-status?referenceId=r1'],
  [
    'doNotifyMembershipSignupBillingTimeout',
    [],
    'POST membership/v1/membership-signup-billing-timeout',
  ],
  [
    'doCreateMembershipIDVRequest',
    [verification],
    'POST membership/v1/identity_verification/verify',
    verification,
  ],
  [
    'doCreateMembershipCreditCheckRequest',
    [verification],
    'POST membership/v1/credit_check/verify',
    verification,
  ],
  ['doGetMembershipInvoices', [], 'GET membership/v1/subscription/invoices'],
  ['doGetSubscriptionChangePaymentUrl', [], 'GET membership/v1/subscription/change_payment_url'],
  ['doGetPayInvoiceUrl', [], 'GET membership/v1/subscription/pay_invoice_url'],
]);

// Favourites of a European consumer live on the North American host too.
testEndpoints(
  mobileApiProxyEndpoints,
  { outer: ['GB', 'token'], base: 'https://proxy.us.test/gb/' },
  [
    ['doFetchFavoritesRequest', [], 'GET favorite/v1/favorite?locale=en-GB'],
    [
      'doAddFavoriteRequest',
      [{ type: 'SHOP', id: '1', name: 'n' }],
      'POST favorite/v1/favorite',
      { type: 'SHOP', locale: 'en-GB', attributes: { id: '1', name: 'n' } },
    ],
    [
      'doRemoveFavoriteRequest',
      [{ type: 'SHOP', entity: { id: '1', name: 'n' } }],
      'DELETE favorite/v1/favorite',
      { type: 'SHOP', locale: 'en-GB', attributes: { id: '1' } },
    ],
  ],
);

testEndpoints(mobileApiProxyEndpoints, { ...toProxy, answer: { data: [] } }, [
  [
    'doFetchPersonalizedProductSetsById',
    ['s1'],
    'GET recommendation/v1/consumers/recommended_products_by_store?storeId=s1',
  ],
]);

test('loyalty calls describe the device in one header, and name one consumer', async () => {
  const backEnd = answerEveryCall();
  const optIn = mobileApiProxyEndpoints.doLoyaltyGPCOptInRequest('GB', 'token', 'EUROPE');
  await optIn('c1', 'other', 'Ana');

  const { headers } = backEnd.lastCall();
  expect(JSON.parse(headers.get('mobile-metadata')!)).toMatchObject({
    'LM-BUILD': '1',
    'Consumer-UUID': 'consumer',
  });
  expect(headers.get('consumer-uuid')).toBe('other');
});

test('recommended stores are asked for under a correlation id', async () => {
  const backEnd = answerEveryCall();
  await mobileApiProxyEndpoints.doRecommendedStoresIdsRequest('GB', 'token', 'EUROPE')('c1');
  expect(backEnd.lastCall().headers.get('http-correlation-id')).toBe('c1');
});
