import { screen } from '@testing-library/react-native';

import { listOrdersWithApiFilter } from '#/features/paying/orders/actions';
import { OrdersListContainerV2 } from '#/features/paying/orders/list/panel/OrdersListContainerV2';
import { startApp } from '#/test/startApp';
import { getBillingAgreements } from '../actions';

const FLAG = 'paylater-consumer-enable-reference-transaction';
const { Footer } = OrdersListContainerV2;

test.each<[string[], boolean, string[]]>([
  [[], true, ['Shop now']],
  [['CANCELLED'], true, ['0 active']],
  [Array(6).fill('ACTIVE'), true, ['6 active', '+2']],
  [['ACTIVE'], false, []],
])('without orders, the agreements %j (flag: %s) show %j', async (statuses, isOn, texts) => {
  const app = await startApp('first', { flags: { [FLAG]: isOn } });
  app.backEnd.answers['GET billing-agreements'] = statuses.map((status, id) => ({ id, status }));
  await app.send(getBillingAgreements(), listOrdersWithApiFilter());
  await app.show(<Footer />);
  const hidden = { includeHiddenElements: true };
  expect(screen.queryAllByText(/^(Shop now|\d+ active|\+\d+)$/, hidden)).toHaveLength(texts.length);
  for (const text of texts) expect(screen.getByText(text, hidden)).toBeTruthy();
});
