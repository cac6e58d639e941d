import { fireEvent, screen } from '@testing-library/react-native';

import { isActive, isOverdue, owedOf } from '#/backend/state/orders/ledger';
import { ordersOf } from '#/backend/state/orders/orders';
import { billingAgreementsOf, purchaseAgreementsOf } from '#/backend/state/paying/agreements';
import { walletOf } from '#/backend/state/paying/wallet';
import { dayjs } from '#/core/i18n/dayjs';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  confirmReportCards,
  getPreferredCard,
  listReportCards,
} from '#/features/paying/cards/actions';
import { getDefaultCard } from '#/features/paying/cards/selectors';
import { getOwingPaymentSchedules } from '#/features/paying/orders/selectors';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import { eventsNamed, lastToast, navigationProp } from '#/test/paymentMethods';
import { type RunningApp, startApp } from '#/test/startApp';
import { ReportCardBottomSheet } from './ReportCardBottomSheet';
import { ReportCardContainer } from './ReportCardContainer';

const LIST = 'GET cards/canceled/report';
const CONFIRM = 'POST cards/canceled/confirm';
const SHEET = 'reportCardBottomSheet';

const start = async (name = 'jordan') => {
  const app = await startApp(name);
  NavigationService.navigate('paymentMethods');
  NavigationService.navigate('paymentDetails');
  return { app, cards: [...walletOf(app.consumer).cards] };
};
const startAtSheet = async () => {
  const started = await start();
  NavigationService.navigate(SHEET);
  return started;
};
const activeOrders = (app: RunningApp) => ordersOf(app.consumer).filter(isActive);

describe('asking to report', () => {
  it('is refused within a year of the last report', async () => {
    const { app } = await start('late');
    await app.send(listReportCards());
    expect([app.navigator.current(), app.navigator.params()]).toEqual([
      SHEET,
      { canCancel: false },
    ]);
    expect(eventsNamed('Report Lost And Stolen Card Decline')).toHaveLength(1);
  });

  it('shows the same sheet, but logs no decline, when the request is refused', async () => {
    const { app } = await start();
    app.backEnd.answers[LIST] = refuse(412, 'precondition_failed');
    await app.send(listReportCards());
    expect(app.navigator.current()).toBe(SHEET);
    expect(eventsNamed('Report Lost And Stolen Card Decline')).toEqual([]);
  });

  test.each(['no connection', 'no answer', '500'] as const)(
    'can be tried again after %s',
    async fault => {
      const { app } = await start();
      app.backEnd.fail(LIST, fault);
      await app.send(listReportCards());
      await app.waitOut();
      expect(app.navigator.current()).toBe('paymentDetails');
      expect(lastToast(app)).toBe('Sorry, we encountered a problem');
      app.backEnd.mend();
      await app.send(listReportCards());
      expect(app.navigator.current()).toBe('reportCardContainer');
    },
  );

  it('opens nothing once the consumer has left', async () => {
    const { app } = await start();
    const release = app.backEnd.hold(LIST);
    await app.send(listReportCards());
    NavigationService.goBack();
    release();
    await app.settle();
    expect(app.navigator.current()).toBe('paymentMethods');
  });
});

describe('choosing cards', () => {
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });

  it('hands them on in the order of the list, and knows when they are all', async () => {
    const { app, cards } = await start();
    const listed = cards.slice(0, 3);
    await app.show(<ReportCardContainer data={listed} token={listed[2].token} />);
    fireEvent.press(screen.getByRole('checkbox', { name: /4242/ }));
    fireEvent.press(confirm());
    expect(app.navigator.params()).toMatchObject({
      isAllCards: false,
      data: [listed[0], listed[2]],
    });
    fireEvent.press(screen.getByRole('checkbox', { name: /0008/ }));
    fireEvent.press(confirm());
    expect(app.navigator.params()).toMatchObject({ isAllCards: true, data: listed });
  });

  it('confirms nothing with what a link gives', async () => {
    const { app } = await start();
    await app.show(<ReportCardContainer data={'abc' as never} token="a" />);
    expect(confirm()).toBeDisabled();
  });
});

describe('reporting', () => {
  test.each([
    [[2], 'Successfully removed American Express •••• 1005'],
    [[0, 1], 'Successfully removed your cards.'],
  ])('the cards %j leaves no order or agreement on them', async (places, text) => {
    const { app, cards } = await startAtSheet();
    const lost = places.map(place => cards[place]);
    const agreements = [
      ...billingAgreementsOf(app.consumer),
      ...purchaseAgreementsOf(app.consumer),
    ].filter(({ status }) => status === 'ACTIVE');
    await app.send(confirmReportCards(lost, false));
    expect([app.navigator.current(), lastToast(app)]).toEqual(['paymentMethods', text]);
    expect(eventsNamed('Remove Partial Cards Success')).toHaveLength(1);
    const paying = [...activeOrders(app), ...agreements].map(({ payment }) => payment?.token);
    for (const { token } of lost) expect(paying).not.toContain(token);
  });

  it('all cards moves what is not overdue by two weeks, and follows the reply', async () => {
    const { app, cards } = await startAtSheet();
    const open = activeOrders(app)
      .flatMap(({ instalments }) => instalments)
      .filter(one => one.dueDate && owedOf(one) > 0);
    const overdue = open.filter(isOverdue);
    const [next] = open
      .filter(one => !isOverdue(one))
      .toSorted((a, b) => a.dueDate!.localeCompare(b.dueDate!));
    const moved = dayjs(next.dueDate).add(14, 'day');
    await app.send(confirmReportCards(cards, false));
    expect(lastToast(app)).toContain(`to ${moved.format('MMMM DD, YYYY')}.`);
    const shown = getOwingPaymentSchedules(app.getState())[next.id];
    expect(moved.isSame(shown?.dueDate, 'day')).toBe(true);
    expect(eventsNamed('Remove All Cards Success')).toHaveLength(1);
    expect(overdue.map(isOverdue)).toEqual([true]);
  });

  test.each([...EVERY_FAULT, 'a status of its own' as const])(
    'is sent once, and not told as done after %s',
    async fault => {
      const { app, cards } = await startAtSheet();
      if (fault === 'a status of its own') app.backEnd.answers[CONFIRM] = { status: 'FAILED' };
      else app.backEnd.fail(CONFIRM, fault);
      await app.show(
        <ReportCardBottomSheet navigation={navigationProp} canCancel data={[cards[1]]} />,
      );
      const remove = screen.getByRole('button', { name: 'Remove' });
      fireEvent.press(remove);
      fireEvent.press(remove);
      await app.waitOut();
      expect(app.backEnd.callsOf(CONFIRM)).toHaveLength(1);
      expect(lastToast(app)).toMatch(/trouble completing your request/);
    },
  );

  it('stops the card from paying also when the consumer has gone elsewhere', async () => {
    const { app, cards } = await startAtSheet();
    await app.send(getPreferredCard());
    const release = app.backEnd.hold(CONFIRM);
    await app.send(confirmReportCards([cards[0]], false));
    NavigationService.navigate('loginSettings');
    release();
    await app.settle();
    expect(app.navigator.current()).toBe('loginSettings');
    expect(getDefaultCard(app.getState())?.token).toBe(cards[1].token);
  });
});
