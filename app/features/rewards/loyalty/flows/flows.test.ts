import AsyncStorage from '@react-native-async-storage/async-storage';

import { claimableCount, earnPoints, loyaltyOf } from '#/backend/state/rewards/loyalty';
import { NavigationService } from '#/core/navigation/NavigationService';
import { QUEUE_SNACK_BAR } from '#/core/sharedComponents/snackBar/actions';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import { action } from '#/core/state/actions';
import { getPromoWalletCoupons } from '#/features/account/consumer/selectors';
import { getNotifications } from '#/features/account/notices/selectors';
import { ORDER_CARD_PAYMENT_FLOW_REQUESTED } from '#/features/paying/orders/actions';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import { openOrder } from '#/test/orderPayments';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';
import {
  HAS_SHOWN_GPC_SUCCESS_SCREEN,
  IS_A_NON_HELD_OUT_USER,
  LAST_LOYALTY_TIER_UNLOCKED_ID,
  LAST_NUMBER_OFFERS_TO_ACTIVATE,
} from '../constants';
import type { GroupPointChallenge } from '../types';

const STATUS = 'GET loyalty-status-v2';
const CLAIM = 'POST offers/activate';

const noticesOf = (app: RunningApp) => getNotifications(app.getState()).map(({ text }) => text);

test('the first status after a log-in raises what is shown once, and a new tier is told once', async () => {
  const app = await startApp('rewards-tier', { signedOut: true });
  await AsyncStorage.setItem(LAST_LOYALTY_TIER_UNLOCKED_ID, '1');
  await app.logIn();
  expect(app.getState().loyalty).toMatchObject({
    isHeldOut: false,
    showHubTutorial: true,
    showInAppBrowserOfferToast: true,
    showTierUnlockedBottomSheet: false,
  });

  earnPoints(app.consumer, 10);
  await app.send(actions.getLoyaltyStatus());
  expect(app.getState().loyalty.showTierUnlockedBottomSheet).toBe(true);
  expect(noticesOf(app)).toContain('New Tier Unlocked');

  await app.send(actions.updateShowHubTutorial(false));
  await app.send(actions.updateShowUnlockedTierBottomSheet(false), actions.getLoyaltyStatus());
  expect(app.getState().loyalty).toMatchObject({
    showHubTutorial: false,
    showTierUnlockedBottomSheet: false,
  });
});

test.each([
  { name: 'a device that has seen the program', answer: refuse(500, 'oops'), isHeldOut: false },
  { name: 'one whose consumer is unknown', answer: refuse(404, 'NOT_FOUND'), isHeldOut: true },
  { name: 'a new device', answer: refuse(500, 'oops'), isNew: true, isHeldOut: true },
])('a status that fails on $name', async ({ answer, isNew, isHeldOut }) => {
  const app = await startApp('jordan');
  if (isNew) await AsyncStorage.removeItem(IS_A_NON_HELD_OUT_USER);
  app.backEnd.answers[STATUS] = answer;
  await app.send(actions.getLoyaltyStatus());
  expect(app.getState().loyalty.isHeldOut).toBe(isHeldOut);
});

test('a link that starts the app leaves nobody on a page that is empty for them', async () => {
  const app = await startApp('rewards-none');
  NavigationService.navigate('loyaltyGiftCards');
  await app.send(actions.getLoyaltyStatus());
  expect(app.navigator.stack()).toEqual(['tabRoot']);
});

test.each([
  { name: 'ontime', context: 'hub', last: '0', bars: 1, notices: 1, stored: '1' },
  { name: 'ontime', context: 'shopTab', last: '0', bars: 0, notices: 1, stored: '1' },
  { name: 'ontime', context: 'hub', last: '1', bars: 0, notices: 0, stored: '1' },
  { name: 'rewards', context: 'hub', last: '0', bars: 0, notices: 0, stored: '0' },
])('offers of $name for the $context, $last told before', async row => {
  const app = await startApp(row.name);
  await AsyncStorage.setItem(LAST_NUMBER_OFFERS_TO_ACTIVATE, row.last);
  await app.send(actions.getOffers(true, row.context));
  expect(app.actions.filter(({ type }) => type === QUEUE_SNACK_BAR)).toHaveLength(row.bars);
  expect(noticesOf(app).filter(text => text === 'New offers available')).toHaveLength(row.notices);
  expect(await AsyncStorage.getItem(LAST_NUMBER_OFFERS_TO_ACTIVATE)).toBe(row.stored);
});

test.each(EVERY_FAULT)('a claim with %s is told as it went, and can be made again', async fault => {
  const app = await startApp('ontime');
  await app.send(actions.getOffers(true));
  const { offers } = app.getState().loyalty.offers;
  const { offerId } = offers.find(held => held.status === 'AVAILABLE' && !held.isFreeToActivate)!;
  const isClaimed = () => claimableCount(loyaltyOf(app.consumer)) === 0;
  const look = () => {
    const { isFetching, errorMessage, ...held } = app.getState().loyalty.offers;
    const { status } = held.offers.find(offer => offer.offerId === offerId)!;
    return { isFetching, hasError: !!errorMessage, status };
  };

  app.backEnd.fail(CLAIM, fault);
  await app.send(actions.activateOffers([offerId]));
  await app.waitOut();
  expect(look()).toEqual({
    isFetching: false,
    hasError: !isClaimed(),
    status: isClaimed() ? 'ACTIVATED' : 'AVAILABLE',
  });
  expect(app.backEnd.callsOf(CLAIM)).toHaveLength(1);
  if (isClaimed()) return;

  app.backEnd.mend();
  await app.send(actions.activateOffers([offerId]));
  expect(look()).toEqual({ isFetching: false, hasError: false, status: 'ACTIVATED' });
});

test('of two claims side by side, the first one’s late answer doesn’t undo the second', async () => {
  const app = await startApp('jordan');
  loyaltyOf(app.consumer).points = 1000;
  await app.send(actions.getOffers(true));
  const claimable = app
    .getState()
    .loyalty.offers.offers.filter(({ status }) => status === 'AVAILABLE')
    .slice(0, 2)
    .map(({ offerId }) => offerId);
  expect(claimable).toHaveLength(2);
  const arrive = app.backEnd.delay(CLAIM);
  await app.send(actions.activateOffers(claimable.slice(0, 1)));
  await app.send(actions.activateOffers(claimable.slice(1)));
  arrive();
  await app.settle();
  const { offers } = app.getState().loyalty.offers;
  expect(claimable.map(id => offers.find(({ offerId }) => offerId === id)?.status)).toEqual([
    'ACTIVATED',
    'ACTIVATED',
  ]);
});

test('an old answer about the points doesn’t undo those of a payment', async () => {
  const app = await openOrder('plain', 'orderPaymentMain');
  const arrive = app.backEnd.delay(STATUS);
  await app.send(actions.getLoyaltyStatus());
  const before = loyaltyOf(app.consumer).points;
  await app.send(
    action(ORDER_CARD_PAYMENT_FLOW_REQUESTED, {
      ...app.savedCard(),
      paymentType: 'PARTIAL',
      paymentSchedule: { amount: app.owedAtFirst / 100, currency: 'USD' },
      order: app.order.id,
    }),
  );
  arrive();
  await app.settle();
  expect(loyaltyOf(app.consumer).points).toBeGreaterThan(before);
  expect(app.getState().loyalty.cycleProgress.currentPoints).toBe(loyaltyOf(app.consumer).points);
});

test('a claim of an offer that has run out is told as failed once the offers are there', async () => {
  const app = await startApp('ontime');
  await app.send(actions.getOffers(true));
  const { offerId } = app.getState().loyalty.offers.offers[0];
  app.actions.length = 0;
  app.backEnd.answers[CLAIM] = refuse(409, 'offer_unavailable');
  app.backEnd.answers['GET v2/offers'] = { offers: [] };
  const release = app.backEnd.hold('GET v2/offers');
  await app.send(actions.activateOffers([offerId]));
  expect(app.getState().loyalty.offers).toMatchObject({ isFetching: true, errorMessage: null });

  release();
  await app.settle();
  expect(app.getState().loyalty.offers.errorMessage).toBeTruthy();
  expect(app.find(QUEUE_SNACK_BAR)).toBeUndefined();
});

test.each([
  ['who joins sees what that brings', actions.changeEnrollment(true), 'AVAILABLE'],
  [
    'who joins with an offer in hand has it claimed too',
    actions.enrollAndActivateOffers([9001]),
    'ACTIVATED',
  ],
])('%s', async (_who, join, claimed) => {
  const app = await startApp('rewards');
  await app.send(join);
  const { status, cycleProgress, offers } = app.getState().loyalty;
  expect(status.isEnrolled).toBe(true);
  expect(cycleProgress.currentPoints).toBe(loyaltyOf(app.consumer).points);
  expect(getPromoWalletCoupons(app.getState())).toHaveLength(1);
  expect(offers.offers.find(({ offerId }) => offerId === 9001)?.status).toBe(claimed);
});

test.each([
  [
    'jordan',
    { toastType: 'offer' },
    "You've made a payment—and unlocked an offer! 🏆",
    'Explore offers',
    'loyalty',
  ],
  [
    'jordan',
    { toastType: 'tier', tierEarned: '2' },
    "You've made a payment—and unlocked Gold benefits! 🏆",
    'Explore new benefits',
    'loyaltyTierUnlockedBottomSheet',
  ],
  [
    'jordan',
    { toastType: 'points', pointsEarned: '' },
    'Your payment was successfully made!',
    undefined,
    'tabRoot',
  ],
  [
    'rewards',
    { toastType: 'offer' },
    "You've made a payment—and unlocked an offer! 🏆",
    'Join Nuvra Rewards',
    'loyaltyOptInBottomSheet',
  ],
] as const)(
  'the toast of %s after a payment with %j',
  async (name, info, content, ctaText, route) => {
    const app = await startApp(name);
    await app.send(actions.showLoyaltyToastOnOrderPayment(info, true));
    expect(app.backEnd.callsOf('GET loyalty-status-v2')).toHaveLength(1);
    const { message } = app.find(QUEUE_TOAST)!;
    expect(message).toMatchObject({ content, duration: 8000, showConfetti: true });
    expect(message.ctaText).toBe(ctaText);
    message.onCtaPress?.();
    expect(app.navigator.current()).toBe(route);
  },
);

test('a won challenge is celebrated once, and then opens like any other', async () => {
  const app = await startApp('jordan');
  const users = [{ consumerUuid: app.consumer.id, name: 'Jordan', purchaseCount: 1 }];
  const won = {
    uuid: 'won',
    endTime: '2020-01-01T10:00:00-05:00[America/New_York]',
    eligibleForAward: true,
    teamCurrentStatus: { isCompleted: true, users },
  } as unknown as GroupPointChallenge;
  await app.send(actions.goToGPCScreen(won, 'hub'));
  expect(app.navigator.current()).toBe('loyaltyGPCSuccessScreen');
  expect(await AsyncStorage.getItem(HAS_SHOWN_GPC_SUCCESS_SCREEN)).toBe('true');
  await app.send(actions.goToGPCScreen(won, 'hub'));
  expect([app.navigator.current(), app.navigator.params()]).toEqual([
    'loyaltyGPCScreen',
    { gpcId: 'won', screenContext: 'hub' },
  ]);
});
