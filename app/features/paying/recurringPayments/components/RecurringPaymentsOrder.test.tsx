import { screen } from '@testing-library/react-native';

import { billingAgreementsOf } from '#/backend/state/paying/agreements';
import { startApp } from '#/test/startApp';
import { getOrdersForBillingAgreement } from '../actions';
import { getOrdersForBillingAgreementSelector } from '../selectors';
import { RecurringPaymentsOrder } from './RecurringPaymentsOrder';

test.each([
  ['jordan', 4],
  ['camille', 3],
])('the ring of %s counts the one paid of %i instalments', async (consumer, count) => {
  const app = await startApp(consumer);
  const [{ id }] = billingAgreementsOf(app.consumer);
  await app.send(getOrdersForBillingAgreement(id));
  const [order] = getOrdersForBillingAgreementSelector(id)(app.getState())!.relatedOrders!;
  expect(order.paymentSchedules).toHaveLength(count);
  await app.show(<RecurringPaymentsOrder order={order} onOpen={jest.fn()} />);
  expect(screen.getByText('1', { includeHiddenElements: true })).toBeTruthy();
});
