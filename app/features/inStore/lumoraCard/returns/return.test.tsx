import { fireEvent, screen } from '@testing-library/react-native';

import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { startApp } from '#/test/startApp';
import { getLumoraCardRoutine, SHOW_WALLET_TO_PAY_IN_STORE } from '../actions';
import { LumoraCardReturnOrderContainer } from './LumoraCardReturnOrderContainer';

const ADVICE = 'POST orders/*/refund-advice';
const CARD = 'GET consumers/pos-card';

const button = () => screen.getByTestId('returnToCardBtn');

test.each([
  ['an order', true, true, 1],
  ['an order, while advice is off', true, false, 0],
  ['how it works', false, true, 0],
])(
  'a return from %s presents the card once, and can be made again',
  async (_, hasOrder, isOn, advices) => {
    const app = await startApp('ontime', { flags: { 'order-refund-advice': isOn } });
    const orderId = hasOrder ? seededOrderId(app.consumer, 'plain') : undefined;
    await app.send(getLumoraCardRoutine.trigger({ showErrorOnFailure: false }));
    await app.show(<LumoraCardReturnOrderContainer orderId={orderId} />);
    fireEvent.press(button());
    await app.pass(900);
    fireEvent.press(button());
    expect(screen.queryByText("You're all set!")).toBeNull();
    await app.pass(100);
    expect(screen.getByText("You're all set!")).toBeOnTheScreen();
    expect(app.actions.filter(({ type }) => type === SHOW_WALLET_TO_PAY_IN_STORE)).toHaveLength(1);
    expect(app.backEnd.callsOf(ADVICE)).toHaveLength(advices);

    screen.unmount();
    await app.show(<LumoraCardReturnOrderContainer orderId={orderId} />);
    expect(button()).toBeEnabled();
  },
);

test.each([
  ['is fetched', true],
  ['fails once more, and is not asked for again', false],
])('a card that is not known %s', async (_, isMended) => {
  const app = await startApp('ontime', { signedOut: true });
  app.backEnd.fail(CARD, '500');
  await app.logIn();
  const before = app.backEnd.callsOf(CARD).length;
  if (isMended) app.backEnd.mend();
  await app.show(<LumoraCardReturnOrderContainer />);
  await app.pass(3000);
  expect(app.backEnd.callsOf(CARD)).toHaveLength(before + 1);
  expect(screen.getByRole('button', { name: /^Refund/, disabled: !isMended })).toBeOnTheScreen();
});
