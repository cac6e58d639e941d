import { act, fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import type { AddressChoice } from '#/features/comingIn/register/address/types';
import { ZENDESK_SHOW_HELP_CENTER } from '#/features/service/helpCentre/actions';
import { refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { IdCheckContainer } from '../generic/IdCheckContainer';
import { BiometricContainerV2 } from '../scan/BiometricContainerV2';
import { getCurrentWorkflow } from '../selectors';
import { IdCheckFailed } from './IdCheckFailed';
import { ResubmitProfileContainer } from './ResubmitProfileContainer';
import { VerifyAddressContainer } from './VerifyAddressContainer';

const UPDATE = 'PUT consumers/profile';
const ADDRESS = 'PUT profile/address';

let app: RunningApp;

const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await app.pass(1000);
};
const enter = (testID: string, text: string) => {
  fireEvent.changeText(screen.getByTestId(testID), text);
  fireEvent(screen.getByTestId(testID), 'blur');
};

describe('the newer form', () => {
  beforeEach(async () => {
    app = await startApp('check-gb');
    await app.show(<BiometricContainerV2 />);
    await press('Update details');
  });

  test.each([
    ['firstNameInput', 'User', /given name/i, 'Alfie'],
    ['lastNameInput', '', /surname|last name/i, 'O’Brien'],
    ['dob_year', String(new Date().getFullYear() - 10), /18/, '1990'],
  ])('%s "%s" can not be sent until it is corrected', (field, text, message, corrected) => {
    expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
    enter(field, text);
    expect(screen.getByRole('alert')).toHaveTextContent(message);
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    fireEvent.changeText(screen.getByTestId(field), corrected);
    expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  });

  test('details that pass put the result in the place of the scan', async () => {
    expect(screen.getByTestId('lastNameInput').props.autoCorrect).toBe(false);
    enter('lastNameInput', 'O’Brien');
    fireEvent.press(screen.getByTestId('addressRow'));
    const { onSelect } = app.navigator.params() as { onSelect: (choice: AddressChoice) => void };
    const address = { line1: '4 Mill Lane', suburb: 'Leeds', state: 'Yorks', postcode: 'LS1 4AP' };
    act(() => onSelect({ selectedAddress: address, description: '', isSearchEntry: false }));
    NavigationService.goBack();
    expect(screen.getByText('4 Mill Lane, Leeds, Yorks LS1 4AP')).toBeTruthy();

    await press('Continue');
    expect(app.backEnd.callsOf(UPDATE)[0].body).toMatchObject({
      name: { givenNames: 'Alfie', surname: "O'Brien" },
      dob: app.consumer.dob,
      address,
    });
    expect(app.navigator.stack()).toEqual(['tabRoot', 'idCheckModal']);
  });

  test('an update that fails says so, and the form can be closed', async () => {
    app.backEnd.fail(UPDATE, '500');
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(/went wrong/);
    fireEvent.press(screen.getByLabelText('Close'));
    expect(screen.getByText('Choose your ID')).toBeTruthy();
  });

  test('a refused address shows at its field; after the last check only the scan is left', async () => {
    app.backEnd.answers[UPDATE] = refuse(422, 'postcode_invalid');
    await press('Continue');
    expect(screen.getByRole('alert')).toBeTruthy();

    delete app.backEnd.answers[UPDATE];
    await press('Continue');
    expect(screen.getByText(/additional form of ID/)).toBeTruthy();
    expect(screen.queryByText('Update details')).toBeNull();
  });
});

test('the older form shows what the profile step refuses, then leads to the address', async () => {
  app = await startApp('check-gb', { flagSet: 'older' });
  await app.show(<ResubmitProfileContainer />);
  fireEvent.changeText(screen.getByTestId('givenNames'), '');
  await press('Continue');
  expect(screen.getByText('We need your legal given names.')).toBeTruthy();

  fireEvent.changeText(screen.getByTestId('givenNames'), 'Alfred');
  await press('Continue');
  expect(app.navigator.current()).toBe('resubmitAddressContainer');
});

test('an address that can not be saved leaves a way on, which ends the check', async () => {
  app = await startApp('address-nz');
  await app.show(<VerifyAddressContainer />);
  app.backEnd.fail(ADDRESS, 'no answer');
  await press('Verify');
  expect(screen.getByRole('button', { name: 'Verifying...' })).toBeDisabled();
  await app.waitOut();
  expect(screen.getByText(/^We can't verify your residential address/)).toBeTruthy();

  await press('Continue');
  expect(app.navigator.current()).toBe('tabRoot');
  expect(getCurrentWorkflow(app.getState())).toBeNull();
});

describe('a failed check', () => {
  test.each([
    ['failed-gb', 'Continue'],
    ['failed-nz', 'Submit document'],
  ])('%s is shown how to verify', async (consumer, button) => {
    app = await startApp(consumer);
    await app.show(<IdCheckContainer />);
    await press(button);
    expect(app.navigator.current()).toBe('idCheckVerifyAccountWebView');
  });

  test('the older page opens the help centre of the United Kingdom', async () => {
    app = await startApp('failed-gb', { flagSet: 'older' });
    await app.show(<IdCheckContainer />);
    await press('visit the help centre');
    expect(app.find(ZENDESK_SHOW_HELP_CENTER)).toMatchObject({ groupIds: ['360004125132'] });
  });

  test.each([
    [[], /submit two additional/],
    [['profile' as const], /submit one additional/],
  ])("New Zealand's first policy counts what is verified: %j", async (accepted, text) => {
    app = await startApp('policy1-nz');
    await app.show(
      <IdCheckFailed countryCode="NZ" acceptedDocuments={accepted} onClose={() => {}} />,
    );
    expect(screen.getByText(text)).toBeTruthy();
  });
});
