import { act, fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { FETCH_CONSUMER_REQUEST, updateConsumerAddress } from '#/features/account/consumer/actions';
import { getIsIdentityDue } from '#/features/inStore/lumoraCard/openCardSetUp';
import { CREATE_MEMBERSHIP_REQUEST } from '#/features/rewards/membership/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import { checkIDVRequest } from './actions';
import { contextOf } from './contexts';
import { openConsentLink } from './openConsentLink';
import { IDVChangeDetails } from './screens/IDVChangeDetails';
import { IDVConfirmInfo } from './screens/IDVConfirmInfo';
import { IDVTryAgain } from './screens/IDVTryAgain';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => {
  const { View, ScrollView } = jest.requireActual('react-native');
  return { useSheetPackage: () => ({ BottomSheet: View, BottomSheetScrollView: ScrollView }) };
});

const CHECK = 'POST identities/national-id-number';
const SSN = 'Enter Last 4 digits of SSN';
const BELOW = ['tabRoot', 'idvConfirmInfo'];
const NEW_ADDRESS = { line1: '9 Oak Street', suburb: 'Oakland', state: 'CA', postcode: '94607' };

const startAtConfirm = async (options?: Parameters<typeof startApp>[1]) => {
  const app = await startApp('first', options);
  NavigationService.navigate('idvConfirmInfo', contextOf('IN-STORE').params);
  return app;
};

test('a double tap sends the profile once, and the digits go nowhere else', async () => {
  const app = await startAtConfirm();
  const request = checkIDVRequest({ last4Ssn: '8642' });
  await app.send(request, request);
  expect(app.backEnd.callsOf(CHECK).map(({ body }) => body)).toEqual([
    {
      givenNames: 'Avery',
      surname: 'Brooks',
      dateOfBirth: '1990-04-12',
      address: {
        address1: '240 Pine Street',
        postcode: '94104',
        suburb: 'San Francisco',
        state: 'CA',
      },
      partialNationalIdNumber: '8642',
    },
  ]);
  expect(app.navigator.stack()).toEqual([...BELOW, 'lumoraCardAddToWallet']);
  expect(getIsIdentityDue(app.getState())).toBe(false);
  expect(JSON.stringify([app.getState(), recordedCalls()])).not.toContain('"8642"');
});

test.each([
  ['1111', ['idvTryAgain']],
  ['0000', ['idvTryAgain', 'idvError']],
])('the digits %s end on %j', async (last4Ssn, above) => {
  const app = await startAtConfirm();
  await app.send(checkIDVRequest({ last4Ssn }));
  expect(app.navigator.stack()).toEqual([...BELOW, 'idvResult', ...above]);
  expect(Boolean(app.find(FETCH_CONSUMER_REQUEST))).toBe(above.includes('idvError'));
});

test.each(EVERY_FAULT)('%s can be tried again', async fault => {
  const app = await startAtConfirm();
  app.backEnd.fail(CHECK, fault);
  await app.send(checkIDVRequest({ last4Ssn: '8642' }));
  await app.waitOut();
  expect(app.navigator.current()).toBe('idvTryAgain');
});

test.each([
  ['lies over it', 'inboxNotifications', [...BELOW, 'lumoraCardAddToWallet', 'inboxNotifications']],
  ['has closed it', 'tabRoot', ['tabRoot']],
] as const)('a pass replaces the waiting screen alone, when a link %s', async (_, route, stack) => {
  const app = await startAtConfirm();
  const release = app.backEnd.hold(CHECK);
  await app.send(checkIDVRequest({ last4Ssn: '8642' }));
  NavigationService.navigate(route);
  release();
  await app.settle();
  expect(app.navigator.stack()).toEqual(stack);
});

test('a changed address leads back to the same context', async () => {
  const app = await startApp('first');
  const { params } = contextOf('MEMBERSHIP');
  NavigationService.navigate('idvConfirmInfo', params);
  NavigationService.navigate('updateAddressV2', { navigationScreen: 'idvConfirmInfo' });
  await app.send(updateConsumerAddress(NEW_ADDRESS, 'idvConfirmInfo'));
  expect([app.navigator.stack(), app.navigator.params()]).toEqual([BELOW, params]);
});

test('a changed address is checked as soon as it is accepted, while the record still loads', async () => {
  const app = await startAtConfirm();
  app.backEnd.hold('GET consumers');
  await app.send(updateConsumerAddress(NEW_ADDRESS, 'idvConfirmInfo'));
  await app.send(checkIDVRequest({ last4Ssn: '8642' }));
  expect(app.backEnd.callsOf(CHECK)[0].body).toMatchObject({
    address: { address1: '9 Oak Street' },
  });
});

test('the message about the digits comes and goes when their field is left', async () => {
  const app = await startAtConfirm();
  await app.show(<IDVConfirmInfo {...contextOf('MEMBERSHIP').params} />);
  const field = screen.getByLabelText(SSN);
  const button = () => screen.getByRole('button', { name: 'Continue application' });
  const message = () => screen.queryByText(/Invalid Social Security Number/);

  fireEvent.changeText(field, '12a4');
  expect(message()).toBeNull();
  expect(button()).toBeDisabled();
  fireEvent(field, 'blur');
  fireEvent.changeText(field, '1234');
  expect(message()).not.toBeNull();
  fireEvent(field, 'blur');
  expect(message()).toBeNull();

  fireEvent.press(button());
  expect(app.find(CREATE_MEMBERSHIP_REQUEST)).toMatchObject({ data: { last4Ssn: '1234' } });
  expect(app.backEnd.callsOf(CHECK)).toEqual([]);
});

test.each([
  ['0', 'termsWebView', { anchor: 'e-sign' }],
  ['4', 'cardSolicitationDisclosureWebView', undefined],
  ['5', 'termsWebView', { anchor: 'credit-check' }],
  ['https://elsewhere.example', 'tabRoot', undefined],
])('the consent link %s leads to %s', async (target, route, params) => {
  const app = await startApp('first');
  openConsentLink(target);
  expect([app.navigator.current(), app.navigator.params()]).toEqual([route, params]);
});

test('a changed name and date of birth go out with the verification, whatever else is changed', async () => {
  const app = await startAtConfirm();
  const pressContinue = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));

  await app.show(<IDVChangeDetails context="name" />);
  fireEvent.changeText(screen.getByLabelText('Legal last name'), '');
  expect(screen.getByText('We need your legal surname.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Legal last name'), 'O’Brien');
  pressContinue();

  const release = app.backEnd.hold('GET consumers');
  await app.send(updateConsumerAddress(NEW_ADDRESS, 'idvConfirmInfo'));
  await app.show(<IDVChangeDetails context="dob" />);
  fireEvent.changeText(screen.getByTestId('dob_year'), '1988');
  pressContinue();
  release();
  await app.settle();

  await app.send(checkIDVRequest({ last4Ssn: '8642' }));
  expect(app.backEnd.callsOf(CHECK)[0].body).toMatchObject({
    surname: "O'Brien",
    dateOfBirth: '1988-04-12',
    address: { address1: '9 Oak Street' },
  });
});

test('without the forms, a change is explained and leads to the article', async () => {
  const app = await startAtConfirm({ flagSet: 'older' });
  await app.show(<IDVChangeDetails context="dob" />);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(app.navigator.current()).toBe('changeNameArticleWebView');
});

test('a membership without the identity step starts anew at once; the back button leads to the shop', async () => {
  const app = await startAtConfirm();
  const errorMessage = { title: 'Oh', description: '<p>No</p>', cta: 'Again' };
  await app.show(<IDVTryAgain errorMessage={errorMessage} idvContext="MEMBERSHIP" />);
  fireEvent.press(screen.getByTestId('submitBtn'));
  expect(app.find(CREATE_MEMBERSHIP_REQUEST)).toMatchObject({ data: {} });

  act(() => void pressHardwareBack());
  expect(app.navigator.stack()).toEqual(['tabRoot']);
});
