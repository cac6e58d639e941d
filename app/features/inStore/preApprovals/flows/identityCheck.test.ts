import { NavigationService } from '#/core/navigation/NavigationService';
import { verifyLicence } from '#/features/comingIn/idCheck/actions';
import * as identity from '#/features/comingIn/idCheck/selectors';
import { refuse } from '#/test/fakeBackEnd';
import { pending } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { initiateGetPreApprovalSummaryFlow } from '../actions';

const SUMMARY = 'POST pre-approval-summary';
const licence = verifyLicence(
  { licenceNumber: 'AB123456', dob: '12/04/1990', dlCardNumber: 'C1' },
  'NZ',
);

const leave = async (app: RunningApp) => {
  NavigationService.goBack();
  await app.settle();
};

const askForSummary = async (app: RunningApp) => {
  await app.send(initiateGetPreApprovalSummaryFlow());
  return [identity.getCurrentWorkflow(app.getState()), app.navigator.current()];
};

test('no amount to spend is asked for until the check is passed, however often it is left', async () => {
  const app = await startApp('policy1-nz');
  await leave(app);
  expect(await askForSummary(app)).toEqual(['PRE_BARCODE_CREATION', 'idCheckModal']);
  await leave(app);
  expect(pending(app)).toEqual([]);

  expect(await askForSummary(app)).toEqual(['PRE_BARCODE_CREATION', 'idCheckModal']);
  await app.send(licence);
  await leave(app);
  expect(app.backEnd.callsOf(SUMMARY)).toEqual([]);

  await askForSummary(app);
  expect(app.backEnd.callsOf(SUMMARY)).toHaveLength(1);
});

test('without the card tab, a refusal that asks for the check opens it, and ends with it', async () => {
  const app = await startApp('policy1-nz', { flags: { 'lumora-card': false } });
  await leave(app);
  // The app still holds the identity for good, and the back-end no longer does.
  jest.spyOn(identity, 'getIsIdVerified').mockReturnValueOnce(true);
  app.backEnd.answers[SUMMARY] = refuse(412, 'id_check_required');
  expect(await askForSummary(app)).toEqual(['FAILED_PREAPPROVAL', 'idCheckModal']);
  await leave(app);
  expect(pending(app)).toEqual([]);
});
