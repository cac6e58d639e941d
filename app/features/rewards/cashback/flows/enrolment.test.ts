import AsyncStorage from '@react-native-async-storage/async-storage';

import { NavigationService } from '#/core/navigation/NavigationService';
import { removeChannelNotifications } from '#/features/account/notices/actions';
import { getNotificationsCountByChannels } from '#/features/account/notices/selectors';
import type { Fault } from '#/test/fakeBackEnd';
import { toastsOf } from '#/test/serviceCard';
import { startApp } from '#/test/startApp';
import {
  cashbackOptOutRoutine,
  getCashbackStatusRoutine,
  hideCashbackSoftNotification,
  loadCashbackInStore,
  preloadCashback,
} from '../actions';
import { getCashbackOptInStatus, getIsCashbackEnabled, getIsCashbackLoaded } from '../selectors';

/** The same call leaves. */
const JOIN = 'POST card-linked-offers/opt-in';
const MEMBERSHIP = 'GET membership-status';

const hasDot = getNotificationsCountByChannels(['in-store']);

afterEach(() => jest.restoreAllMocks());

test('a first visit joins; once the offers are ready, a log-in and the next visit tell so, once', async () => {
  const app = await startApp('cashback');
  await app.send(removeChannelNotifications('in-store'), preloadCashback());
  expect(hasDot(app.getState())).toBe(1);

  await app.send(loadCashbackInStore());
  expect(app.navigator.current()).toBe('cashbackOptInModal');
  expect(app.getState().cashback).toMatchObject({
    status: 'ENROLLED_PENDING',
    isCashbackLoaded: false,
  });

  await app.send(hideCashbackSoftNotification());
  expect(hasDot(app.getState())).toBe(0);
  await app.send(preloadCashback());
  expect(hasDot(app.getState())).toBe(1);
  await app.send(loadCashbackInStore());
  await app.send(loadCashbackInStore());
  expect(toastsOf(app)).toMatchObject([{ type: 'SUCCESS' }]);
  expect(app.backEnd.callsOf(JOIN)).toHaveLength(1);
});

test('before the offers are there for everybody, a member gets the dot once the membership is known', async () => {
  const flags = { 'cashback-general-availability': false, 'membership-enabled': true };
  const app = await startApp('cashback', { flags, signedOut: true });
  app.backEnd.answers[MEMBERSHIP] = { status: 'active' };
  const release = app.backEnd.hold(MEMBERSHIP);
  await app.logIn();
  await app.send(removeChannelNotifications('in-store'));
  release();
  await app.settle();
  expect(hasDot(app.getState())).toBe(1);
});

test('who has left the card tab meanwhile is welcomed on the next visit', async () => {
  const app = await startApp('cashback');
  const release = app.backEnd.hold(JOIN);
  app.backEnd.answers[JOIN] = { status: 'ENROLLED', hold_out: false };
  await app.send(loadCashbackInStore());
  NavigationService.navigate('profile');
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('profile');
  await app.send(loadCashbackInStore());
  expect(toastsOf(app)).toMatchObject([{ type: 'SUCCESS' }]);
});

test.each<Fault>(['no connection', '500', 'no answer', 'expired token'])(
  '%s at the joining: the card tab still loads, without a word',
  async fault => {
    const app = await startApp('cashback');
    app.backEnd.fail(JOIN, fault);
    await app.send(loadCashbackInStore());
    await app.waitOut();
    expect(getIsCashbackLoaded(app.getState())).toBe(true);
    expect(toastsOf(app)).toEqual([]);
  },
);

test('who left, but lost the answer, is seen to have left', async () => {
  const app = await startApp('till');
  app.backEnd.fail(JOIN, 'lost after accepted');
  await app.send(cashbackOptOutRoutine.request());
  expect(toastsOf(app)).toMatchObject([{ type: 'FAILURE' }]);
  expect(getCashbackOptInStatus(app.getState())).toBe('OPTED_OUT');
});

test('an old answer doesn’t take back who has left', async () => {
  const app = await startApp('till');
  const arrive = app.backEnd.delay('GET card-linked-offers/opt-in');
  await app.send(getCashbackStatusRoutine.request());
  await app.send(cashbackOptOutRoutine.request());
  arrive();
  await app.settle();
  expect(getCashbackOptInStatus(app.getState())).toBe('OPTED_OUT');
});

test('who has gone on from the way out is told by toast', async () => {
  const app = await startApp('till');
  const release = app.backEnd.hold(JOIN);
  NavigationService.navigate('cashbackOptOutBottomSheet');
  await app.send(cashbackOptOutRoutine.request());
  NavigationService.goBack();
  release();
  await app.settle();
  expect(toastsOf(app)).toMatchObject([{ type: 'SUCCESS' }]);
  expect(app.navigator.current()).toBe('tabRoot');
  expect(getIsCashbackLoaded(app.getState())).toBe(true);
});

test('the card tab loads for who is kept out, and where the phone keeps no marks', async () => {
  const heldOut = await startApp('cashback-none');
  expect(getIsCashbackEnabled(heldOut.getState())).toBe(false);
  await heldOut.send(loadCashbackInStore());
  expect(heldOut.backEnd.callsOf(JOIN)).toEqual([]);
  expect(getIsCashbackLoaded(heldOut.getState())).toBe(true);

  const app = await startApp('till');
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('locked'));
  await app.send(loadCashbackInStore());
  expect(getIsCashbackLoaded(app.getState())).toBe(true);
});
