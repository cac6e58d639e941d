import { screen } from '@testing-library/react-native';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { startApp } from '#/test/startApp';
import { fetchPurchaseAgreements } from '../actions';
import { PurchaseAgreementContainerReceipt } from '../components/PurchaseAgreementContainerReceipt';
import { getPurchaseAgreementItemsList } from '../selectors';
import type { PurchaseAgreementRecord } from '../types';
import { PurchaseAgreementContainer } from './PurchaseAgreementContainer';

const LIST = 'GET purchase-agreements';
const ONE = 'GET purchase-agreements/*';

type App = Awaited<ReturnType<typeof startApp>>;

const open = async (app: App, purchaseAgreementId = '351') => {
  const setParams = jest.fn();
  const navigation = { setParams } as unknown as ScreenProps['navigation'];
  NavigationService.navigate('purchaseAgreementMain', { purchaseAgreementId });
  await app.show(
    <PurchaseAgreementContainer
      navigation={navigation}
      purchaseAgreementId={purchaseAgreementId}
      backTitle="ORDER # 351"
    />,
  );
  await app.settle();
  return setParams;
};

test('a list that fails before or meanwhile does not close the agreement', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail(LIST, '500');
  await app.send(fetchPurchaseAgreements());
  const release = app.backEnd.hold(ONE);
  const setParams = await open(app);
  await app.send(fetchPurchaseAgreements());
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('purchaseAgreementMain');
  expect(screen.getByText('$781.20')).toBeTruthy();
  expect(setParams).toHaveBeenCalledWith({ backTitle: 'ONLINE # 351' });
});

test.each<[string, (app: App) => unknown]>([
  ['fails', app => app.backEnd.fail(ONE, '500')],
  ['brings no details', app => (app.backEnd.answers[ONE] = { id: 351, status: 'ACTIVE' })],
])('leaves for the orders when its one request %s', async (_, trouble) => {
  const app = await startApp('jordan');
  trouble(app);
  await open(app);
  expect([app.backEnd.callsOf(ONE).length, app.navigator.current()]).toEqual([
    1,
    'ordersManagement',
  ]);
});

test('leaves for the orders when its id can’t be asked for', async () => {
  const app = await startApp('jordan');
  await open(app, '..');
  expect(app.navigator.current()).toBe('ordersManagement');
});

test.each([true, false])('a sign-out opens no orders (still loading: %s)', async isLoading => {
  const app = await startApp('jordan');
  if (isLoading) app.backEnd.hold(ONE);
  await open(app);
  await app.send({ type: SIGN_OUT_SUCCESS });
  expect(app.navigator.stack()).not.toContain('ordersManagement');
  expect(app.backEnd.callsOf(ONE)).toHaveLength(1);
});

test('the list holds the active ones, and keeps the details that came singly', async () => {
  const app = await startApp('jordan');
  await open(app);
  await app.send(fetchPurchaseAgreements());
  expect(
    getPurchaseAgreementItemsList(app.getState()).map(({ id, details }) => [id, !!details]),
  ).toEqual([
    [351, true],
    [352, false],
  ]);
});

const sofa = (quantity: number, deposit = false) => ({ id: 1, name: 'Sofa', quantity, deposit });

test.each<[PurchaseAgreementRecord['details'], string[]]>([
  [{ items: { 0: sofa(2), 1: sofa(1, true) } }, ['Sofa', 'Sofa (deposit)', 'Subtotal - 3 items']],
  [{ items: { 0: sofa(0) } }, ['Sofa', 'Subtotal - 1 item']],
  [{ items: {} }, ['Subtotal - 1 item']],
  [{}, []],
])('the receipt of %j', async (details, lines) => {
  const app = await startApp('jordan');
  await app.show(
    <PurchaseAgreementContainerReceipt
      purchaseAgreement={{ id: 1, status: 'ACTIVE', createdAt: new Date(), details }}
    />,
  );
  expect(screen.queryAllByText(/^(Sofa|Subtotal)/)).toHaveLength(lines.length);
  for (const line of lines) expect(screen.getByText(line)).toBeTruthy();
});
