import { fireEvent, screen } from '@testing-library/react-native';

import { approvedOrder } from '#/backend/records/approvedOrder';
import { findOrder } from '#/backend/state/orders/orders';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { getOrder } from '#/features/paying/orders/actions';
import { type RunningApp, startApp } from '#/test/startApp';
import { LumoraCardPaymentSuccess } from './LumoraCardPaymentSuccess';

const ADS = 'post-checkout-ads-instore';

const open = async (app: RunningApp, ppaDocId?: string) => {
  const held = findOrder(app.consumer, seededOrderId(app.consumer, 'inStore'));
  const order = approvedOrder(app.consumer, held);
  await app.send(getOrder(order.orderId));
  await app.show(<LumoraCardPaymentSuccess order={order} ppaDocId={ppaDocId} />);
  return held;
};

test.each([
  ['till', 'installment agreement', 'lumoraCardPPAContainerWithHook'],
  ['till-au', 'Terms & Conditions', 'termsWebView'],
  ['aroha', 'Terms & Conditions', 'termsWebView'],
  ['till-gb', 'terms', 'termsWebView'],
  ['giulia', 'Termini e condizioni', 'termsWebView'],
])('the terms of %s link to the %s', async (name, link, route) => {
  const app = await startApp(name, { flags: { [ADS]: false } });
  await open(app, 'doc');
  fireEvent.press(screen.getByText(link));
  expect(app.navigator.current()).toBe(route);
  expect(screen.queryByText(/off promo/)).toBeNull();
});

test('a market without such terms shows none', async () => {
  await open(await startApp('till-ca', { flags: { [ADS]: false } }));
  expect(screen.getByText('Votre achat est confirmé!')).toBeOnTheScreen();
  expect(screen.queryByText(/missing|tAndCs/)).toBeNull();
});

/** As after a purchase: its order, which names the merchant, arrives later. */
const openBeforeOrder = async (app: RunningApp) => {
  const release = app.backEnd.hold('GET orders/*');
  const held = await open(app);
  release();
  await app.settle();
  return held;
};

test('partner offers follow, but not for a merchant on the deny list', async () => {
  const app = await startApp('till');
  const { store } = await openBeforeOrder(app);
  expect(app.navigator.screens).toEqual(['postCheckoutAdsBottomSheet']);
  expect(app.navigator.params()).toMatchObject({
    context: 'instore',
    merchantId: store.merchantId,
  });
  screen.unmount();

  const denied = await startApp('till', {
    flags: { [ADS]: { merchantsDenyList: [store.merchantId] } },
  });
  await openBeforeOrder(denied);
  expect(denied.navigator.screens).not.toContain('postCheckoutAdsBottomSheet');
});

test('no partner offers follow while nobody knows whether the merchant wants them', async () => {
  const app = await startApp('till');
  app.backEnd.fail('GET orders/*', '500');
  await open(app);
  expect(app.navigator.screens).toEqual([]);
});
