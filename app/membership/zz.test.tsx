import { findVisit, takeFirstFee } from '../../backend/state/membership';
import { refuse, EVERY_FAULT } from '../../test/fakeBackEnd';
import { startApp } from '../../test/startApp';
import { IsLoading } from '../state/loading/selectors';
import * as actions from './actions';
import { getBillingCheckoutFormURL, getMembershipStatus } from './selectors';

jest.mock('../helpers/platform', () => ({
  ...jest.requireActual('../helpers/platform'),
  isIOS: false,
  isAndroid: true,
}));

test('stuck', async () => {
  const app = await startApp('member-leaving');
  app.backEnd.fail('POST subscription/resume', '500');
  const release = app.backEnd.hold('GET membership-status');
  await app.send(actions.resumeMembership());
  await app.send(actions.resumeMembership());
  release();
  await app.settle();
  expect([getMembershipStatus(app.getState()), IsLoading(app.getState(), actions.RESUME_MEMBERSHIP_REQUEST)]).toEqual(['pending_cancellation', false]);
});

test.each(['401', '429', '404', '403'])('billing %s', async code => {
  const app = await startApp('jordan');
  await app.send(actions.getMembershipCheckoutBillingUrl());
  const referenceId = getBillingCheckoutFormURL(app.getState())!.split('/').at(-1)!;
  takeFirstFee(findVisit(referenceId), 'paid');
  app.backEnd.answers['GET billing-status'] = () => refuse(Number(code), 'x');
  await app.send(actions.getMembershipBillingStatus(referenceId));
  await app.waitOut();
  console.log(code, app.navigator.screens, app.backEnd.calls.map(c => c.request), app.actions.map(a => a.type).slice(-12));
});
void EVERY_FAULT;
