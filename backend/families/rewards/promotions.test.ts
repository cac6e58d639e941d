/*
 * Tests promotions from end to end: codes and coupon lists go through the app's own request
 * functions to the running back end, while orders are placed directly in its state. That works
 * because both sides share one process, so an order placed here shows in the next list.
 */
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { logIn, runBackEnd } from '../../runForTests';
import { findStore } from '../../shop/stores';
import { findByEmail } from '../../state/consumers';
import { placeOrder } from '../../state/orders/placeOrder';
import { walletPayment } from '../../state/paying/payWith';

runBackEnd();

/**
 * Logs in and binds the session to each request, so that a test can act as two people side by
 * side.
 */
const promotionsOf = async (name: string) => {
  const { accessToken, region } = await logIn(`${name}@mail.test`);
  const add = apiEndpoints.doAddPromoCodeRequest('US', accessToken, region);
  const list = apiEndpoints.doFetchConsumerPromoWalletRequest(accessToken, region);
  const getCode = apiEndpoints.doReferralCodeRequest('US', accessToken, region);
  return { add, getCode, list: async () => (await list()).coupons };
};

test('a code adds its coupon once, and no other code adds any', async () => {
  const { add, list } = await promotionsOf('jordan');
  const before = await list();
  await add('welcome20');
  expect(await list()).toHaveLength(before.length + 1);
  // The code went in as lower case above, so the first row also proves that case doesn't matter.
  for (const [code, errorCode] of [
    ['WELCOME20', 'promo_code_already_used'],
    ['WINTER10', 'promo_code_expired'],
    ['BAD', 'invalid_promo_code'],
  ])
    await expect(add(code)).rejects.toMatchObject({ json: { errorCode } });
  expect(await list()).toHaveLength(before.length + 1);
});

test('a claimed offer comes off the next order in its shop, once', () => {
  const consumer = findByEmail('ontime@mail.test')!;
  const buy = (storeId: number) => placeOrder(consumer, findStore(storeId)!, 5000, {}).promo;
  // The order in the other shop neither gets nor spends the offer. The first one in the right shop
  // gets 500 cents off, and the second finds it used.
  expect([buy(20_002), buy(20_001), buy(20_001)]).toEqual([0, 500, 0]);
});

test("a friend's code brings a coupon, and its owner one once that is spent", async () => {
  const advocate = await promotionsOf('ontime');
  const friend = await promotionsOf('first');
  const { referralCode = '' } = (await advocate.getCode())!.response!;
  // Nobody can redeem their own code, and a friend can redeem it just once; the two refusals have
  // different statuses.
  await expect(advocate.add(referralCode)).rejects.toMatchObject({ error: 422 });
  await friend.add(referralCode);
  await expect(friend.add(referralCode)).rejects.toMatchObject({ error: 409 });

  const buy = (cents: number) =>
    placeOrder(findByEmail('first@mail.test')!, findStore(20_002)!, cents, {
      payment: walletPayment(),
    });
  // 4900 cents are too few for the coupon, so it isn't spent and the advocate gets nothing yet.
  expect(buy(4900).promo).toBe(0);
  expect(await advocate.list()).toHaveLength(0);
  const order = buy(5000);
  expect(order.promo).toBe(1000);
  // The discount comes off before the split: 5000 less 1000 is 4000, in four parts of 1000.
  expect(order.instalments.map(({ amount }) => amount)).toEqual([1000, 1000, 1000, 1000]);
  expect(await friend.list()).toHaveLength(0);
  expect(await advocate.list()).toHaveLength(1);
});
