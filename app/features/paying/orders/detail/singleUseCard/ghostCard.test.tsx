import { render, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { dollars } from '#/test/orderFixtures';
import { showOrder } from '#/test/orderScreen';
import { startApp } from '#/test/startApp';
import { getOrderPaymentSchedules } from '../../actions';
import { GhostCardOrderDetailsContainer } from './GhostCardOrderDetailsContainer';

const CONFIG = 'GET single_use_cards/merchant/config';
const DETAILS = 'GET single_use_cards/order_details/*';

beforeAll(() => setLocale('en-US'));

const purchase = (state: string, createdTime: string) => ({
  amount: dollars(60),
  cardAcceptorName: 'TARROW',
  createdTime,
  state,
});

const draw = (hoursLeft: number, finalized = false) =>
  render(
    <GhostCardOrderDetailsContainer
      card={{ type: 'visa', last4: '1111' }}
      usage={dollars(60)}
      limit={dollars(100)}
      finalized={finalized}
      cardAuthExpiration={new Date(Date.now() + hoursLeft * 3_600_000).toISOString()}
      transactions={[purchase('PENDING', '2026-03-01T12:00:00Z'), purchase('settled', 'soon')]}
    />,
  );

test.each([
  { hours: 3, finalized: false, notice: 'today' },
  { hours: 36, finalized: false, notice: '1 day' },
  { hours: 80, finalized: false, notice: '3 days' },
  { hours: -1, finalized: false, notice: undefined },
  { hours: 80, finalized: true, notice: undefined },
])(
  '$hours hours left, final $finalized: the rest comes back $notice',
  ({ hours, finalized, notice }) => {
    draw(hours, finalized);
    expect(!!screen.queryByText(RegExp(`will be refunded.* ${notice ?? ''}`))).toBe(!!notice);
    expect(!!screen.queryByText(/\/ \$100\.00/)).toBe(!finalized);
  },
);

test('a purchase tells its state in any case, and its date where that is one', () => {
  draw(3);
  expect(screen.getAllByText('VISA •••• 1111')).toHaveLength(2);
  expect(screen.getAllByText('Pending')).toHaveLength(1);
  expect(screen.getByText(/^March \d 2026$/)).toBeOnTheScreen();
  expect(screen.queryByText(/Invalid/)).toBeNull();
});

const config = (fields: object) => ({
  minimumAmount: dollars(15),
  maximumAmount: dollars(1000),
  showTransactionCardDetailsInApp: true,
  merchantTransactionsUrl: 'https://shop.example/payments',
  ...fields,
});

test.each([
  { fields: {}, purchases: true, link: true },
  { fields: { showTransactionCardDetailsInApp: false }, purchases: false, link: false },
  { fields: { merchantTransactionsUrl: 'tel:0900123' }, purchases: true, link: false },
])(
  'a merchant with $fields: purchases $purchases, link $link',
  async ({ fields, purchases, link }) => {
    const app = await startApp('jordan');
    app.backEnd.answers[CONFIG] = config(fields);
    await showOrder(app, 'singleUseCard');
    expect(!!screen.queryByText('Purchases')).toBe(purchases);
    expect(!!screen.queryByText('View in Volt Corner')).toBe(link);
    expect(screen.getByText('Make a payment')).toBeOnTheScreen();
  },
);

test('the order waits for its purchases once, and keeps them when a reload fails', async () => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(DETAILS);
  const { id } = await showOrder(app, 'singleUseCard');
  expect(screen.queryByText('Make a payment')).toBeNull();
  release();
  await app.settle();

  const asked = app.backEnd.callsOf(DETAILS).length;
  const releaseReload = app.backEnd.hold(DETAILS);
  await app.send(getOrderPaymentSchedules(id));
  expect(app.backEnd.callsOf(DETAILS)).toHaveLength(asked + 1);
  expect(screen.getByText('Purchases')).toBeOnTheScreen();
  releaseReload();
  app.backEnd.fail(DETAILS, '500');
  await app.send(getOrderPaymentSchedules(id));
  expect(screen.getByText('Purchases')).toBeOnTheScreen();
});
