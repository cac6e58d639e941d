import { fireEvent, screen } from '@testing-library/react-native';

import { couponsOf } from '#/backend/state/rewards/promoWallet';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { addPromoCode } from '../actions';
import { ADD_PROMO_CODE_CONTEXT_DEEPLINK } from '../types';
import { PromoVerifyContainer } from './PromoVerifyContainer';
import { PromoWalletContainer } from './PromoWalletContainer';

const ADD = 'POST promo/referral/code';
const COUPONS = 'GET promotion/coupons';
const SUCCESS = 'Promo successfully added!';
const REFUSED = 'Promo code is not valid';
const LOST = 'Sorry, something went wrong.';

const field = () => screen.getByLabelText('Enter promo code');
const type = (text: string) => fireEvent.changeText(field(), text);
const submit = async (app: RunningApp) => {
  fireEvent.press(screen.getByText('Submit'));
  await app.settle();
};

test('a code is typed, sent once, and leads back', async () => {
  const app = await startApp('jordan');
  await app.show(<PromoVerifyContainer />);
  type('  ');
  await submit(app);
  expect(app.backEnd.calls).toEqual([]);

  type(' welcome20 ');
  const button = screen.getByText('Submit');
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  expect(app.backEnd.callsOf(ADD).map(({ body }) => body)).toEqual([{ referralCode: 'welcome20' }]);
  expect(app.backEnd.callsOf(COUPONS)).toHaveLength(1);
  expect(app.navigator.screens).toEqual(['back']);
  expect(eventsNamed('Submitted Promo Code')).toEqual([
    { isAutoload: false, promoCode: 'welcome20' },
  ]);
});

test('a refusal stays under the field until it is emptied', async () => {
  const app = await startApp('jordan');
  await app.show(<PromoVerifyContainer code="BAD" />);
  expect(app.backEnd.callsOf(ADD)).toEqual([]);
  await submit(app);
  expect(screen.getByText(REFUSED)).toBeOnTheScreen();
  type('BAD1');
  expect(eventsNamed('Promo Code Not Valid')).toEqual([
    { promoCode: 'BAD' },
    { promoCode: 'BAD1' },
  ]);
  type('');
  expect(screen.queryByText(REFUSED)).toBeNull();
  expect(app.navigator.screens).toEqual([]);
});

test.each(EVERY_FAULT)(
  'after "%s" no code is called wrong, and the promotions are loaded anew',
  async fault => {
    const app = await startApp('jordan');
    app.backEnd.fail(ADD, fault);
    await app.show(<PromoVerifyContainer code="GLOW5" />);
    fireEvent.press(screen.getByText('Submit'));
    await app.waitOut();
    expect(screen.getByText(LOST)).toBeOnTheScreen();
    expect(app.backEnd.callsOf(ADD)).toHaveLength(1);
    expect(app.getState().consumer.promoWallet.coupons).toHaveLength(
      couponsOf(app.consumer).length,
    );
  },
);

test("a link's result is none of the typed code's", async () => {
  const app = await startApp('jordan');
  await app.send(addPromoCode('GLOW5', ADD_PROMO_CODE_CONTEXT_DEEPLINK));
  await app.show(<PromoVerifyContainer code="SPRING15" />);
  expect(app.navigator.screens).toEqual([]);
});

test('beside a link’s code, the typed one hears its own answer', async () => {
  const app = await startApp('jordan');
  const arrive = app.backEnd.delay(ADD);
  await app.send(addPromoCode('GLOW5', ADD_PROMO_CODE_CONTEXT_DEEPLINK));
  await app.show(<PromoVerifyContainer code="BAD" />);
  const release = app.backEnd.hold(ADD);
  await submit(app);
  arrive();
  await app.settle();
  expect(app.navigator.screens).toEqual([]);
  release();
  await app.settle();
  expect(screen.getByText(REFUSED)).toBeOnTheScreen();
});

test('an old answer about the promotions doesn’t hide a new one', async () => {
  const app = await startApp('ontime');
  const arrive = app.backEnd.delay(COUPONS);
  await app.send(fetchConsumerPromoWallet());
  await app.send(addPromoCode('SPRING15', ADD_PROMO_CODE_CONTEXT_DEEPLINK));
  arrive();
  await app.settle();
  expect(app.getState().consumer.promoWallet.coupons).toHaveLength(couponsOf(app.consumer).length);
});

test("a link's code is added as the wallet opens, which says so for three seconds", async () => {
  const app = await startApp('ontime');
  await app.show(<PromoWalletContainer code="SPRING15" />);
  expect(screen.getByText('15% off your online order of $60+')).toBeOnTheScreen();
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  expect(app.backEnd.callsOf(ADD)).toHaveLength(1);
  await app.pass(4000);
  expect(screen.queryByText(SUCCESS)).toBeNull();

  screen.unmount();
  await app.show(<PromoWalletContainer />);
  expect(screen.queryByText(SUCCESS)).toBeNull();
  expect(eventsNamed('Promo tab views')).toHaveLength(1);
});

test("a link's code that is refused is told above the list", async () => {
  const app = await startApp('jordan');
  await app.show(<PromoWalletContainer code="WINTER10" />);
  expect(screen.getByText(REFUSED)).toBeOnTheScreen();
  expect(screen.getAllByText('Terms apply.')).toHaveLength(2);
});

test('coupons that are known stay when the next load fails', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail(COUPONS, '500');
  await app.show(<PromoWalletContainer />);
  expect(screen.getAllByText('Terms apply.')).toHaveLength(2);
  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.queryByText('Try again')).toBeNull();
});
