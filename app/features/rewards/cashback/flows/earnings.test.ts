import AsyncStorage from '@react-native-async-storage/async-storage';

import { cashbackOf } from '#/backend/state/rewards/cashback';
import { CASHBACK_EARNINGS } from '#/core/constants/storageKeys';
import { NavigationService } from '#/core/navigation/NavigationService';
import { IsLoading } from '#/core/state/loading/selectors';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { getCountPromoWalletCashbackCoupons } from '#/features/account/consumer/selectors';
import { deviceActions } from '#/features/service/device/actions';
import type { Fault } from '#/test/fakeBackEnd';
import { toastsOf } from '#/test/serviceCard';
import { startApp } from '#/test/startApp';
import {
  getCashbackBalancesRoutine,
  getCashbackCampaignsRoutine,
  redeemCashbackPromotionRoutine,
} from '../actions';
import { getCurrentAmount } from '../selectors';

const BALANCE = 'GET card-linked-offers/cashback-balance';
const REDEEM = 'POST card-linked-offers/campaigns/redeem';
const SHEET = 'cashbackRedeemBottomSheet';

test.each([
  ['9.00', '10.00', true, 1, '10.00'],
  ['9.00', '10.00', false, 0, '10.00'],
  ['10.00', '10.00', true, 0, '10.00'],
  [null, '0.00', true, 0, '0.00'],
  [null, '0.50', true, 1, '0.50'],
  ['9.00', undefined, true, 0, '9.00'],
])(
  'seen %s, now %s, asked to tell %s: %d toasts',
  async (seen, amount, shouldShowEarningsToast, toasts, stored) => {
    const app = await startApp('till');
    if (seen) await AsyncStorage.setItem(CASHBACK_EARNINGS, seen);
    app.backEnd.answers[BALANCE] = { currentBalance: amount && { amount, currency: 'USD' } };
    await app.send(getCashbackBalancesRoutine.request({ shouldShowEarningsToast }));
    expect(toastsOf(app)).toHaveLength(toasts);
    expect(await AsyncStorage.getItem(CASHBACK_EARNINGS)).toBe(stored);
  },
);

describe('redeeming $10', () => {
  const balanceLoad = getCashbackBalancesRoutine.request({ shouldShowEarningsToast: true });
  const redemption = redeemCashbackPromotionRoutine.request('1000');

  const openSheet = async () => {
    const app = await startApp('till');
    await app.send(getCashbackBalancesRoutine.request({}), getCashbackCampaignsRoutine.request());
    const before = cashbackOf(app.consumer).balance;
    NavigationService.navigate('cashbackWallet');
    NavigationService.navigate(SHEET);
    /** What it has cost, the coupons that the app knows of, and whether the app knows the balance. */
    const outcome = () => {
      const { balance } = cashbackOf(app.consumer);
      return {
        cost: before - balance,
        coupons: getCountPromoWalletCashbackCoupons(app.getState()),
        isBalanceKnown: getCurrentAmount(app.getState()) === balance / 100,
        toasts: toastsOf(app).map(({ type }) => type),
        screen: app.navigator.current(),
      };
    };
    return { app, outcome };
  };

  const done = { cost: 1000, coupons: 1, isBalanceKnown: true, screen: 'cashbackWallet' };

  test('a double tap redeems once', async () => {
    const { app, outcome } = await openSheet();
    await app.send(redemption, redemption);
    expect(app.backEnd.callsOf(REDEEM)).toHaveLength(1);
    expect(outcome()).toEqual({ ...done, toasts: ['DEFAULT'] });
  });

  test.each<Fault>(['no connection', '500', 'no answer', 'expired token'])(
    '%s: nothing is repeated, the sheet stays, and it can be redeemed afterwards',
    async fault => {
      const { app, outcome } = await openSheet();
      app.backEnd.fail(REDEEM, fault);
      await app.send(redemption);
      await app.waitOut();
      expect(app.backEnd.callsOf(REDEEM)).toHaveLength(1);
      expect(outcome()).toMatchObject({ cost: 0, screen: SHEET, toasts: ['FAILURE'] });

      app.backEnd.mend();
      await app.send(redemption);
      expect(outcome()).toEqual({ ...done, toasts: ['FAILURE', 'DEFAULT'] });
    },
  );

  test('the answer is lost after it was accepted: it is told as redeemed', async () => {
    const { app, outcome } = await openSheet();
    app.backEnd.fail(REDEEM, 'lost after accepted');
    await app.send(redemption);
    expect(outcome()).toEqual({ ...done, toasts: ['DEFAULT'] });
  });

  test("… and the coupons can't be loaded: the balance tells", async () => {
    const { app, outcome } = await openSheet();
    app.backEnd.fail(REDEEM, 'lost after accepted');
    app.backEnd.fail('GET promotion/coupons', 'no connection');
    await app.send(redemption);
    expect(outcome()).toEqual({ ...done, coupons: 0, toasts: ['DEFAULT'] });
  });

  test('… and more was earned meanwhile: it is told all the same', async () => {
    const { app, outcome } = await openSheet();
    app.backEnd.fail(REDEEM, 'lost after accepted');
    const release = app.backEnd.hold(BALANCE);
    await app.send(redemption);
    cashbackOf(app.consumer).balance += 1200;
    cashbackOf(app.consumer).lifetime += 1200;
    release();
    await app.settle();
    expect(outcome()).toEqual({ ...done, cost: -200, toasts: ['DEFAULT'] });
  });

  test('it fails while the web site redeems $20: told as failed, and the sheet closes', async () => {
    const { app, outcome } = await openSheet();
    app.backEnd.fail(REDEEM, 'no connection');
    cashbackOf(app.consumer).balance -= 2000;
    await app.send(redemption);
    expect(outcome()).toEqual({ ...done, cost: 2000, coupons: 0, toasts: ['FAILURE'] });
  });

  describe("… and the balance can't be loaded either", () => {
    const loseAll = async () => {
      const opened = await openSheet();
      opened.app.backEnd.fail(REDEEM, 'lost after accepted');
      opened.app.backEnd.fail(BALANCE, 'no connection');
      await opened.app.send(redemption);
      expect(opened.outcome()).toMatchObject({ cost: 1000, screen: SHEET, toasts: ['FAILURE'] });
      opened.app.backEnd.mend();
      return opened;
    };

    test.each([
      ['trying again', redemption],
      ['trying another amount', redeemCashbackPromotionRoutine.request('2000')],
      ['opening the app again', balanceLoad],
    ])('%s tells of it, closes the sheet, and redeems nothing more', async (_name, next) => {
      const { app, outcome } = await loseAll();
      await app.send(next);
      expect(outcome()).toEqual({ ...done, toasts: ['FAILURE', 'DEFAULT'] });
    });

    test('it is told also to who has left the sheet', async () => {
      const { app, outcome } = await loseAll();
      NavigationService.goBack();
      await app.send(balanceLoad);
      expect(outcome()).toMatchObject({ cost: 1000, toasts: ['FAILURE', 'DEFAULT'] });
    });
  });

  test('… and it is on its way at the second try: nothing more is redeemed', async () => {
    const { app, outcome } = await openSheet();
    app.backEnd.fail(REDEEM, 'lost after accepted');
    app.backEnd.fail(BALANCE, 'no connection');
    await app.send(redemption);

    app.backEnd.mend();
    const release = app.backEnd.hold(BALANCE);
    await app.send(balanceLoad);
    await app.send(redemption);
    release();
    await app.settle();
    expect(outcome()).toMatchObject({ ...done });
  });

  test('a tap while a failure is looked into redeems nothing, and holds up nothing', async () => {
    const { app, outcome } = await openSheet();
    app.backEnd.fail(REDEEM, '500');
    const release = app.backEnd.hold(BALANCE);
    await app.send(redemption);
    await app.send(redemption);
    release();
    await app.settle();
    expect(app.backEnd.callsOf(REDEEM)).toHaveLength(1);
    expect(outcome()).toMatchObject({ cost: 0, screen: SHEET, toasts: ['FAILURE'] });
    expect(IsLoading(app.getState(), redeemCashbackPromotionRoutine.REQUEST)).toBe(false);
  });

  test('beside a look at the balance from the foreground, it is told once', async () => {
    const { app, outcome } = await openSheet();
    const release = app.backEnd.hold(REDEEM);
    await app.send(redemption);
    await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND }, balanceLoad);
    release();
    await app.settle();
    expect(outcome()).toEqual({ ...done, toasts: ['DEFAULT'] });
  });

  test('with old answers under way, the balance and the coupons are those of now', async () => {
    const { app, outcome } = await openSheet();
    const arrive = app.backEnd.delay(BALANCE, 'GET promotion/coupons');
    await app.send(balanceLoad, fetchConsumerPromoWallet());
    await app.send(redemption);
    arrive();
    await app.settle();
    expect(outcome()).toEqual({ ...done, toasts: ['DEFAULT'] });
  });

  test('left halfway, it is told, and no other screen closes', async () => {
    const { app, outcome } = await openSheet();
    const release = app.backEnd.hold(REDEEM);
    await app.send(redemption);
    NavigationService.goBack();
    release();
    await app.settle();
    expect(outcome()).toEqual({ ...done, toasts: ['DEFAULT'] });
  });
});
