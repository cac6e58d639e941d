/*
 * Checks the address, method and body of the cashback and promotion requests against a table. A
 * row gives the member's name, its arguments, the expected request line and, where one is sent,
 * the body.
 */
import { testEndpoints, toCore } from '#/test/endpoints';
import { setCurrentLocale } from '../context';
import { cashbackEndpoints } from './cashback';

// The coupons address takes its locale from the shared context and not from an argument, so this
// must run before that row, which expects locale=en-AU. The argument 'CODE' leaves no trace there.
beforeAll(() => setCurrentLocale('en-AU'));

testEndpoints(cashbackEndpoints, toCore, [
  [
    'doGetCardOffersByLocation',
    [-33.8, 151.2, 20],
    'GET card-linked-offers/locations?latitude=-33.8&longitude=151.2&radius=20',
  ],
  ['doGetCashbackOffer', ['m1', 'o1'], 'GET card-linked-offers/merchants/m1/offers/o1'],
  ['doGetCashbackStatusRequest', [], 'GET card-linked-offers/opt-in'],
  ['doCashbackOptInRequest', [], 'POST card-linked-offers/opt-in', { enrolled: true }],
  ['doCashbackOptOutRequest', [], 'POST card-linked-offers/opt-in', { enrolled: false }],
  ['doGetCashbackBalances', [], 'GET card-linked-offers/cashback-balance'],
  ['doGetCashbackCampaigns', [], 'GET card-linked-offers/campaigns'],
  [
    'doRedeemCashbackCampaign',
    ['c1'],
    'POST card-linked-offers/campaigns/redeem',
    { campaignId: 'c1' },
  ],
  [
    'doActivateOffer',
    ['m1', 'o1'],
    'POST card-linked-offers/offers/activate',
    { merchantId: 'm1', offerId: 'o1' },
  ],
  ['doFetchConsumerPromoWalletRequest', ['CODE'], 'GET promotion/coupons?locale=en-AU'],
  ['doCheckActivePromotions', [], 'GET promotion/latest-assigned'],
]);
