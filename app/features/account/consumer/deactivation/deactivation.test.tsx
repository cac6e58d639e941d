import { fireEvent, screen } from '@testing-library/react-native';

import { standingOf } from '#/backend/state/orders/standing';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { ZENDESK_SHOW_NEW_TICKET } from '#/features/service/helpCentre/actions';
import { startApp } from '#/test/startApp';
import { deactivateConsumer, reactivateConsumer } from '../actions';
import { DeactivationContactUsContainer } from './DeactivationContactUsContainer';
import { DeactivationFormContainer } from './DeactivationFormContainer';
import { DeactivationFormVerify } from './DeactivationFormVerify';

const DEACTIVATE = 'PUT account/deactivate';

test('the reason goes on in the consumer’s language, and only a break has the note', async () => {
  const app = await startApp('camille');
  await app.show(<DeactivationFormContainer />);
  const choose = async (index: number) => {
    fireEvent.press(screen.getByTestId('reasonPicker'));
    await app.pass(1000);
    fireEvent.press(screen.getByTestId(`Picker_item_${index}`));
    await app.pass(1000);
  };
  await choose(1);
  expect(screen.getByText('ici')).toBeOnTheScreen();
  await choose(2);
  expect(screen.queryByText('ici')).toBeNull();
  fireEvent.press(screen.getByTestId('continueButton'));
  expect(app.navigator.params()).toEqual({ reason: 'Je fais une demande de prêt immobilier' });
});

test('a double tap sends one request, and a failed one can be tried again', async () => {
  const app = await startApp('first');
  await app.show(<DeactivationFormVerify reason="A break" />);
  const confirm = () => fireEvent.press(screen.getByTestId('deactivateButton'));
  app.backEnd.fail(DEACTIVATE, '500');
  confirm();
  confirm();
  expect(screen.getByTestId('cancelButton', { includeHiddenElements: true })).toBeDisabled();
  await app.settle();
  expect(app.backEnd.callsOf(DEACTIVATE)).toHaveLength(1);

  app.backEnd.mend();
  confirm();
  await app.settle();
  expect(standingOf(app.consumer).selfExclusionReason).toBe('A break');
});

test.each([
  ['closed', DEACTIVATE, deactivateConsumer('A break'), 'deactivationFormVerify'],
  ['reopened', 'PUT account/reactivate', reactivateConsumer(), 'reactivationFormVerify'],
] as const)(
  'who has gone on while the account is %s stays there, and the form closes',
  async (_, call, request, form) => {
    const app = await startApp('first');
    NavigationService.navigate(form);
    const release = app.backEnd.hold(call);
    await app.send(request);
    NavigationService.navigate('inboxNotifications');
    release();
    await app.settle();
    expect(app.navigator.stack()).toEqual(['tabRoot', 'inboxNotifications']);
  },
);

test('who reopens the account can spend again, also where the tabs stayed open', async () => {
  const app = await startApp('paused');
  const amount = () => app.getState().creditLimit.limit?.amount;
  await app.send(getCreditLimit());
  expect(amount()).toBe(0);
  await app.send(reactivateConsumer());
  expect(amount()).toBeGreaterThan(0);
});

test('without self-service, a request to support is opened for no order', async () => {
  const app = await startApp('camille', { flagSet: 'older' });
  await app.show(<DeactivationContactUsContainer />);
  fireEvent.press(screen.getByTestId('continueButton'));
  await app.settle();
  expect(app.find(ZENDESK_SHOW_NEW_TICKET)).toEqual({ type: ZENDESK_SHOW_NEW_TICKET });
});
