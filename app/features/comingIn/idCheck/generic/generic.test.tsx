import { act, fireEvent, screen } from '@testing-library/react-native';

import { showIdCheckModal } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { type RunningApp, startApp } from '#/test/startApp';
import {
  FINISH_ID_CHECK_WORKFLOW,
  finishIdCheckWorkflow,
  selectPassportCountry,
  startIdCheckWorkflow,
} from '../actions';
import type { IdCheckWorkflow } from '../types';
import { IdCheckContainer } from './IdCheckContainer';

const LICENCE = 'POST identities/drivers-licence';
const PASSPORT = 'POST identities/passport';
const SKIP = /^Skip this/;

let app: RunningApp;

const press = async (text: string | RegExp) => {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await app.pass(1000);
};
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const typeDate = (label: string, date: string) => {
  const fields = screen.getAllByLabelText(new RegExp(`^${label}, `));
  date.split('/').forEach((piece, index) => fireEvent.changeText(fields[index], piece));
};
const typeLicence = (number: string) => {
  type('licenceNumber', number);
  type('versionNumber', '001');
};
const pick = async (shown: string, wanted: string) => {
  fireEvent.press(screen.queryByDisplayValue(shown) ?? screen.getByText(shown));
  await press(wanted);
};
const events = () => JSON.stringify(recordedCalls('productAnalytics'));

const open = async (...start: Parameters<typeof startApp>) => {
  app = await startApp(...start);
  NavigationService.dispatch(showIdCheckModal());
  await app.show(<IdCheckContainer />);
};
const openForm = async (...start: Parameters<typeof startApp>) => {
  await open(...start);
  await press('Continue');
};
const choosePassport = async (country: string, shown = 'Drivers Licence') => {
  await pick(shown, 'Passport');
  await app.send(selectPassportCountry(country));
};

describe('the ways out', () => {
  const restart = async (workflow: IdCheckWorkflow) => {
    await app.send(finishIdCheckWorkflow(), startIdCheckWorkflow(workflow));
    app.navigator.screens.length = 0;
    app.actions.length = 0;
  };
  const finishes = () => app.actions.filter(({ type }) => type === FINISH_ID_CHECK_WORKFLOW);

  test.each<[IdCheckWorkflow, boolean, string]>([
    ['POST_REGISTER', true, 'back'],
    ['POST_LOGIN', true, 'back'],
    ['PROFILE', false, 'back'],
    ['FAILED_PREAPPROVAL', true, 'stores'],
    ['PRE_BARCODE_CREATION', true, 'stores'],
    ['PRE_ADD_CARD_TO_WALLET', true, 'stores'],
  ])('%s: a double tap on close ends it once', async (workflow, hasSkipLink, way) => {
    await open('policy1-nz');
    await restart(workflow);
    expect(screen.queryByText(SKIP) !== null).toBe(hasSkipLink);

    fireEvent.press(screen.getByLabelText('Close'));
    fireEvent.press(screen.getByLabelText('Close'));
    await app.pass(1000);
    expect(app.navigator.screens).toEqual([way]);
    expect(finishes()).toHaveLength(1);
  });

  test.each([
    [false, 'Thank you!', 'back', 'ID check succeeded - Continue - Clicked'],
    [true, 'Congrats!', 'stores', 'ID check close - Clicked'],
  ])('after a success, with the UK redesign %s', async (isRedesigned, heading, way, event) => {
    await openForm('policy1-nz', { flags: { 'uk-id-registration-redesign-v1': isRedesigned } });
    await restart('PRE_ADD_CARD_TO_WALLET');
    typeLicence('AB123456');
    await press('Verify');
    expect(screen.getByText(heading)).toBeTruthy();

    await press('Continue');
    expect(app.navigator.screens.at(-1)).toBe(way);
    expect(events()).toContain(event);
    expect(finishes()).toHaveLength(1);
  });

  test('the second policy has a skip link in place of the close button, before a country is chosen too', async () => {
    await openForm('check-nz');
    expect(screen.queryByLabelText('Close')).toBeNull();
    await pick('Drivers Licence', 'Passport');
    await press(SKIP);
    expect(app.navigator.current()).toBe('tabRoot');
  });

  test('and when no document is left to choose', async () => {
    await openForm('check-nz');
    app.backEnd.answers['GET consumers/identities'] = {
      identityCheckStatus: 'NOT_VERIFIED',
      nzPolicyV2Enabled: true,
    };
    typeLicence('AB120000');
    await press('Verify');
    await press(SKIP);
    expect(app.navigator.current()).toBe('tabRoot');
  });
});

describe('a licence', () => {
  test.each([
    ['policy1-nz', 'givenNames', 'M3re', /^Invalid first name/],
    ['policy1-nz', 'otherGivenNames', '!', /^Invalid middle name/],
    ['policy1-nz', 'surname', '', /^Invalid last name/],
    ['policy1-nz', 'versionNumber', '01', /version/i],
    ['check-nz', 'givenNames', 'T', /^Invalid first name/],
    ['check-nz', 'surname', 'R', /^Invalid last name/],
    ['check-nz', 'licenceNumber', '12345678', /licence/i],
  ])('%s: %s "%s" is refused unsent', async (consumer, field, text, message) => {
    await openForm(consumer);
    typeLicence('AB123456');
    type(field, text);
    await press('Verify');
    expect(screen.getAllByRole('alert')[0]).toHaveTextContent(message);
    expect(app.backEnd.callsOf(LICENCE)).toEqual([]);
    expect(app.navigator.current()).toBe('idCheckModal');
  });

  test.each([
    ['AB120000', /^We are unable to verify your identity/],
    ['AB129999', /^These details are already used/],
    ['AB125555', /^Whoops!/],
  ])('%s comes back with its message and what was typed', async (number, message) => {
    await openForm('check-nz');
    typeLicence(number);
    await press('Verify');
    expect(screen.getByText(message)).toBeTruthy();
    expect(screen.getByDisplayValue(number)).toBeTruthy();

    type('licenceNumber', 'AB123456');
    await press('Verify');
    expect(screen.getByText('Congratulations!')).toBeTruthy();
  });

  test('a name that the profile lacks is sent only once it is confirmed', async () => {
    await openForm('check-nz');
    typeLicence('AB123456');
    type('otherGivenNames', 'D’Arcy');
    await press('Verify');
    expect(app.backEnd.callsOf(LICENCE)).toEqual([]);
    const sheet = app.navigator.params() as { onSubmit: () => void };
    expect(sheet).toMatchObject({
      isPassport: false,
      fullName: "Tama D'Arcy Reject",
      fullNameFromProfile: 'Tama Reject',
    });

    act(() => sheet.onSubmit());
    await app.settle();
    expect(app.backEnd.callsOf(LICENCE)[0].body).toMatchObject({
      name: { otherGivenNames: "D'Arcy" },
      dob: app.consumer.dob,
      countryCode: 'NZ',
      nzPolicyV2Applied: true,
    });
  });
});

describe('a passport', () => {
  test('an expiry that is no longer asked for neither blocks it nor goes with it', async () => {
    await openForm('policy1-nz');
    await choosePassport('NZ');
    type('passportNumber', 'LA123456');
    typeDate('Passport expiry date', '31/01/20');
    await press('Verify');
    expect(screen.getByRole('alert')).toBeTruthy();

    await app.send(selectPassportCountry('AU'));
    type('passportNumber', 'PA1234567');
    await press('Verify');
    const [{ body }] = app.backEnd.callsOf(PASSPORT);
    expect(body).toMatchObject({ number: 'PA1234567', countryCode: 'AU' });
    expect(body).not.toHaveProperty('expiryDate');
  });

  test('a message stays until its field is edited', async () => {
    await openForm('policy1-nz');
    await choosePassport('NZ');
    type('passportNumber', 'A1234567X');
    await press('Verify');
    await app.send(selectPassportCountry('AU'));
    expect(screen.getByRole('alert')).toBeTruthy();
    type('passportNumber', 'A1234567');
    expect(screen.queryByRole('alert')).toBeNull();
  });

  test('once it is verified, the licence is left, with names that stay as they are', async () => {
    await openForm('check-nz');
    await choosePassport('AU');
    type('passportNumber', 'PA1231111');
    await press('Verify');
    expect(screen.getByDisplayValue('Drivers Licence')).toBeTruthy();
    expect(screen.getByTestId('surname')).toBeDisabled();
  });

  test.each([
    ['policy1-nz', false],
    ['check-nz', true],
  ])('%s: when the flag takes it away', async (consumer, hasFields) => {
    const flags = { 'disabled-doc-type': { nzDisabledDocList: ['passport'] } };
    await openForm(consumer, { flags });
    await choosePassport('NZ');
    expect(screen.queryByTestId('passportNumber') !== null).toBe(hasFields);
    expect(screen.queryByText(/not currently available/) === null).toBe(hasFields);
  });
});

test('a green Medicare card expires on the first of its month, and goes only after the terms', async () => {
  await openForm('papers-au');
  await pick('Australian Drivers Licence', 'Medicare');
  await pick('Card colour', 'Green');
  type('name', 'Archie Papers');
  typeDate('Date of birth', '05/03/1990');
  type('medicareNumber', '212345670');
  type('referenceNumber', '1');
  typeDate('Valid to', '08/2040');
  await press('Verify');
  expect(screen.getByText('Medicare numbers must contain exactly 10 digits.')).toBeTruthy();

  type('medicareNumber', '2123456701');
  await press('Verify');
  expect(app.navigator.current()).toBe('idCheckTermsModal');
  expect(app.backEnd.callsOf('POST identities/medicare')).toEqual([]);

  act(() => (app.navigator.params() as { onContinue: () => void }).onContinue());
  await app.settle();
  expect(app.backEnd.callsOf('POST identities/medicare')[0].body).toMatchObject({
    colour: 'GREEN',
    expiryDate: '2040-08-01',
    creditPolicyAgree: false,
  });
});
