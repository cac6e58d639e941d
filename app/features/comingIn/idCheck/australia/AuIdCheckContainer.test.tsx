import { act, fireEvent, screen } from '@testing-library/react-native';

import { addressesOf } from '#/backend/state/account/addresses';
import { NavigationService } from '#/core/navigation/NavigationService';
import { addressValidationFailure } from '#/features/account/address/actions';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { ZENDESK_SHOW_HELP_CENTER } from '#/features/service/helpCentre/actions';
import * as alert from '#/platform/system/alert';
import { refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { FINISH_ID_CHECK_WORKFLOW, startIdCheckWorkflow } from '../actions';
import { getCurrentWorkflow } from '../selectors';
import type { IdCheckWorkflow } from '../types';
import { AuIdCheckContainer } from './AuIdCheckContainer';

const HEADER = 'POST identities/profile-credit-header';
const UPDATE = 'PUT consumers/profile';
const SKIP = /^Skip this/;

let app: RunningApp;

/** The log-in has opened the route. */
const open = async (name: string, flagSet?: 'older') => {
  app = await startApp(name, { flagSet });
  await app.show(<AuIdCheckContainer {...app.navigator.params()} />);
};
const press = async (text: string | RegExp, times = 1) => {
  const control = screen.getByText(text);
  for (let count = 0; count < times; count += 1) fireEvent.press(control);
  await app.settle();
};

describe('the credit header', () => {
  test('is asked once for a double tap, and again after a failure', async () => {
    await open('check-au');
    app.backEnd.fail(HEADER, '500');
    await press('Continue', 2);
    expect(app.backEnd.callsOf(HEADER)).toHaveLength(1);

    app.backEnd.mend();
    const release = app.backEnd.hold('GET consumers/identities');
    await press('Continue');
    expect(screen.queryByText('Continue')).toBeNull();
    release();
    await app.settle();
    screen.getByText('Congratulations!');
  });

  test('names the bureaus that it knows, until a list is opened', async () => {
    await open('check-au');
    const rejectedCreditBureaus = ['GREENID', 'constructor', 'EXPERIAN'];
    app.backEnd.answers[HEADER] = { status: 'REJECTED', rejectedCreditBureaus };
    await press('Continue');
    await app.show(<AuIdCheckContainer {...app.navigator.params()} />);
    screen.getByText(/provided by Illion, Experian\. We can still/);

    fireEvent.press(screen.getByLabelText('State of issue'));
    expect(screen.queryByText(/provided by/)).toBeNull();
  });
});

describe('the ways out', () => {
  const skipByAlert = async (wayToView: string) => {
    const showAlert = jest.spyOn(alert, 'showAlert').mockImplementation(() => {});
    await press(wayToView);
    await press('SKIP');
    act(() => showAlert.mock.lastCall?.[2]?.find(({ text }) => text === 'Skip')?.onPress?.());
  };
  const ways: [string, string, 'older' | undefined, () => Promise<void>][] = [
    [
      'the sheet',
      'papers-au',
      undefined,
      async () => {
        await press(SKIP);
        expect(getCurrentWorkflow(app.getState())).not.toBeNull();
        const { onSkip } = app.navigator.params() as { onSkip: () => void };
        act(() => [onSkip, onSkip].forEach(skip => skip()));
      },
    ],
    ['the older alert', 'papers-au', 'older', () => skipByAlert('Continue')],
    ['the older correction', 'papers-au', 'older', () => skipByAlert('Edit details')],
    ['the failed view', 'failed-au', undefined, () => press(SKIP, 2)],
    ['the older failed view', 'failed-au', 'older', () => press("I'll do this later", 2)],
  ];

  describe.each<[IdCheckWorkflow, string]>([
    ['PROFILE', 'profile'],
    ['PRE_ADD_CARD_TO_WALLET', 'tabRoot'],
  ])('of %s', (workflow, destination) => {
    test.each(ways)(`%s ends it once, on ${destination}`, async (_, name, flagSet, leave) => {
      app = await startApp(name, { flagSet });
      NavigationService.goBack();
      await app.pass(1000);
      NavigationService.navigate('profile');
      await app.send(startIdCheckWorkflow(workflow));
      await app.show(<AuIdCheckContainer softComplete />);
      app.actions.length = 0;

      await leave();
      await app.pass(1000);
      expect(app.actions.filter(({ type }) => type === FINISH_ID_CHECK_WORKFLOW)).toHaveLength(1);
      expect(app.navigator.stack()).toContain(destination);
      expect(app.navigator.stack().includes('profile')).toBe(destination === 'profile');
      expect(app.navigator.stack()).not.toContain('auIdCheck');
    });
  });

  test('the older failed view leads to the help centre', async () => {
    await open('failed-au', 'older');
    await press('Submit Documents');
    expect(app.find(ZENDESK_SHOW_HELP_CENTER)).toMatchObject({ groupIds: ['203376083'] });
  });
});

describe.each([
  ['newer', undefined],
  ['older', 'older'],
] as const)('the %s correction', (_, flagSet) => {
  beforeEach(async () => {
    await open('papers-au', flagSet);
    await press('Edit details');
  });

  test('that is rejected again leads to the documents', async () => {
    fireEvent.changeText(screen.getByLabelText('Legal last name'), 'Unlisted');
    await press('Continue');
    expect(app.backEnd.callsOf(UPDATE)[0].body).toMatchObject({
      name: { givenNames: 'Matilda', surname: 'Unlisted' },
      dob: app.consumer.dob,
      address: { line1: expect.stringMatching(/\w/), postcode: expect.stringMatching(/^\d{4}$/) },
    });
    expect(app.navigator.params()).toEqual({ softComplete: true, toHard: true });
  });

  test.each(['postcode_invalid', 'duplicate_identity'])('tells of %s once', async code => {
    app.backEnd.answers[UPDATE] = refuse(422, code);
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(app.getState().consumer.errorMessage!);
  });

  test('tells of a home address that is refused on the phone', async () => {
    addressesOf(app.consumer).home.line1 = 'PO Box 12';
    await app.send(fetchConsumer());
    await app.show(<AuIdCheckContainer softComplete />);
    await press('Edit details');
    await press('Continue');
    expect(app.backEnd.callsOf(UPDATE)).toEqual([]);
    expect(screen.getByRole('alert')).toHaveTextContent(/PO Box/);
  });

  test('keeps what was typed when the check breaks down', async () => {
    fireEvent.changeText(screen.getByLabelText('Legal last name'), 'Outage');
    await press('Continue');
    expect(app.navigator.params()).toEqual({ softComplete: false, toHard: false });
    screen.getByDisplayValue('Outage');
  });
});

test('the newer correction says nothing of an address that was refused elsewhere', async () => {
  await open('papers-au');
  await app.send(addressValidationFailure('line1', 'No PO boxes'));
  await press('Edit details');
  expect(screen.queryByRole('alert')).toBeNull();
});
