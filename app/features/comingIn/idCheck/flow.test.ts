import AsyncStorage from '@react-native-async-storage/async-storage';

import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import type { CountryCode } from '#/core/constants/regions';
import { ID_CHECK_POST_LOGIN_COUNT } from '#/core/constants/storageKeys';
import { GO_BACK } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import { verifyConsumerAddress } from '#/features/account/consumer/actions';
import { SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { POST_AUTH_FINISHED, postAuthNext } from '#/features/comingIn/launch/actions';
import { register, registerStep1, verify } from '#/features/comingIn/register/actions';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from './actions';
import { getAvailableIdentityDocuments } from './availableDocuments';
import { getIsBiometricPending } from './selectors';

const IDENTITIES = 'GET consumers/identities';
const SOFT_CHECK = 'POST identities/profile';
const LICENCE = 'POST identities/drivers-licence';
const PASSPORT = 'POST identities/passport';
const HOME = { line1: '8 Ferry Road', suburb: 'Auckland', state: 'NSW', postcode: '2000' };

const slice = (app: RunningApp) => app.getState().idCheck;
const storedCount = () => AsyncStorage.getItem(ID_CHECK_POST_LOGIN_COUNT);

const licence = (licenceNumber: string, country: CountryCode = 'NZ', stateCode?: string) =>
  actions.verifyLicence(
    { licenceNumber, dob: '12/04/1990', stateCode, dlCardNumber: 'C1' },
    country,
  );

const leave = async (app: RunningApp) => {
  NavigationService.goBack();
  await app.settle();
};

const signUp = async (neighbour: string, surname: string, line1 = HOME.line1) => {
  const app = await startApp(neighbour, { signedOut: true });
  const countryCode = app.consumer.countryCode as CountryCode;
  const postcode = countryCode === 'GB' ? 'N1 9GU' : HOME.postcode;
  await AsyncStorage.setItem(ID_CHECK_POST_LOGIN_COUNT, '3');
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', countryCode));
  await app.send(verify(app.getState().register.registrationId ?? '', RIGHT_CODE));
  const address = { ...HOME, line1, postcode, countryCode };
  await app.send(registerStep1('Kai', surname, '10/12/1985', '', '', false, address));
  return app;
};

describe('after a log-in', () => {
  const newerScan = { 'uk-id-registration-redesign-v1': true };
  const olderScan = { 'uk-id-registration-redesign-v1': false };

  test.each([
    ['check-au', {}, 'auIdCheck', 1],
    ['check-nz', {}, 'idCheckModal', 1],
    ['policy1-nz', {}, 'idCheckModal', 0],
    ['address-nz', {}, 'idCheckVerifyAddress', 0],
    ['check-gb', newerScan, 'idCheckBiometricV2', 1],
    ['check-gb', olderScan, 'idCheckBiometric', 1],
    ['failed-gb', {}, 'idCheckModal', 0],
  ])('%s %j meets %s, and leaving it ends the workflow', async (name, flags, route, softChecks) => {
    const app = await startApp(name, { flags });
    expect(app.navigator.stack()).toEqual(['tabRoot', route]);
    expect(slice(app).identityDocuments).toHaveLength(softChecks);
    expect(slice(app).currentWorkflow).toBe('POST_LOGIN');
    expect(await storedCount()).toBe('1');

    await leave(app);
    expect(slice(app).currentWorkflow).toBeNull();
  });

  test('a corrected address closes its form, whatever lies over it', async () => {
    const app = await startApp('address-nz');
    const release = app.backEnd.hold('PUT profile/address');
    await app.send(verifyConsumerAddress({ ...HOME, countryCode: 'NZ' }));
    NavigationService.navigate('inboxNotifications');
    release();
    await app.settle();
    expect(app.navigator.stack()).toEqual(['tabRoot', 'inboxNotifications', 'idCheckModal']);
  });

  test.each(['olivia', 'aroha', 'emma', 'first', 'camille'])('%s is left alone', async name => {
    const app = await startApp(name);
    expect(app.navigator.stack()).toEqual(['tabRoot']);
    expect(slice(app)).toMatchObject({ currentWorkflow: null, lastWorkflow: 'POST_LOGIN' });
    expect(await storedCount()).toBeNull();
  });

  test('the fourth check is not shown, but one from the profile is', async () => {
    const app = await startApp('policy1-nz');
    for (let logIn = 2; logIn <= 4; logIn += 1) {
      await leave(app);
      await app.send(actions.startIdCheckWorkflow('POST_LOGIN'));
      expect(app.navigator.current()).toBe(logIn < 4 ? 'idCheckModal' : 'tabRoot');
    }
    await app.send(actions.startIdCheckFromProfile());
    expect(app.navigator.current()).toBe('idCheckModal');
    expect(await storedCount()).toBe('3');
  });
});

describe('a start', () => {
  test.each(EVERY_FAULT)('ends quietly on %s', async fault => {
    const app = await startApp('policy1-nz');
    await leave(app);
    app.backEnd.fail(IDENTITIES, fault);
    await app.send(actions.startIdCheckFromFailedPreApproval());
    await app.waitOut();
    expect(app.navigator.stack()).toEqual(['tabRoot']);
    expect(slice(app)).toMatchObject({ currentWorkflow: null, isFetching: false });
  });

  test('ends in a country without a check, whatever the status', async () => {
    const app = await startApp('jordan');
    app.backEnd.answers[IDENTITIES] = { identityCheckStatus: 'NOT_VERIFIED' };
    await app.send(actions.startIdCheckWorkflow('POST_LOGIN'));
    expect(slice(app).currentWorkflow).toBeNull();
    expect(await storedCount()).toBeNull();
  });

  test('outlives other screens that open and close before its own', async () => {
    const app = await startApp('policy1-nz');
    await leave(app);
    const release = app.backEnd.hold(IDENTITIES);
    await app.send(actions.startIdCheckFromProfile());
    NavigationService.navigate('inboxNotifications');
    await leave(app);
    release();
    await app.settle();
    expect(slice(app).currentWorkflow).toBe('PROFILE');
  });
});

describe('a sign-up', () => {
  test('goes straight on for an Australian whose profile passes, and is checked once', async () => {
    const app = await signUp('olivia', 'Nguyen');
    expect(await storedCount()).toBeNull();
    for (let step = 0; step < 8 && !app.find(POST_AUTH_FINISHED); step += 1)
      await app.send(postAuthNext());
    expect(app.navigator.screens).not.toContain('auIdCheck');
    expect(app.navigator.screens).toContain('preApprovedSpendPrompt');
    expect(app.actions.filter(({ type }) => type === actions.START_ID_CHECK_WORKFLOW)).toHaveLength(
      1,
    );
    expect(slice(app)).toMatchObject({ identityCheckStatus: 'VERIFIED', lastWorkflow: null });
  });

  test.each([
    ['olivia', 'Reject', HOME.line1, /^auIdCheck/],
    ['olivia', 'Outage', HOME.line1, /^auIdCheck/],
    ['aroha', 'Outage', HOME.line1, /^idCheckModal/],
    ['aroha', 'Walker', '1 Nowhere Road', /^idCheckVerifyAddress/],
    ['emma', 'Outage', HOME.line1, /^idCheckBiometric/],
  ])(
    'beside %s as %s of %s waits at %s until it is left',
    async (neighbour, surname, street, route) => {
      const app = await signUp(neighbour, surname, street);
      expect(app.navigator.current()).toMatch(route);
      expect(app.getState().consumer.isPosting).toBe(true);

      await leave(app);
      expect(app.getState().consumer.isPosting).toBe(false);
      expect(app.navigator.current()).toMatch(/^(registerAddCard|privacyPrompt|registerForPush)/);
    },
  );
});

describe('leaving', () => {
  test('while a document is being checked ends the workflow after the answer', async () => {
    const app = await startApp('check-nz');
    const release = app.backEnd.hold(LICENCE);
    await app.send(licence('AB123456'));
    await leave(app);
    expect(slice(app).currentWorkflow).toBe('POST_LOGIN');
    release();
    await app.settle();
    expect(slice(app)).toMatchObject({ currentWorkflow: null, identityCheckStatus: 'VERIFIED' });
  });

  test.each([false, true])(
    'goes on where the soft check (failing: %s) opens a screen again',
    async fails => {
      const app = await startApp('check-gb');
      if (fails) app.backEnd.fail(SOFT_CHECK, '500');
      const release = app.backEnd.hold(fails ? IDENTITIES : SOFT_CHECK);
      await app.send({ type: actions.VERIFY_CONSUMER_PROFILE_REQUEST });
      await leave(app);
      release();
      await app.settle();
      expect(app.navigator.current()).toMatch(/^idCheckBiometric/);
      expect(slice(app).currentWorkflow).toBe('POST_LOGIN');
    },
  );

  const address = { ...HOME, countryCode: 'NZ' as const };
  const details = registerStep1('Alfie', 'Redgrave', '10/12/1985', '', null, true, {
    ...HOME,
    postcode: 'N1 9GU',
  });

  test.each([
    ['policy1-nz', LICENCE, licence('AB123456')],
    ['address-nz', 'PUT profile/address', verifyConsumerAddress(address)],
    ['check-gb', 'PUT consumers/profile', details],
    ['unlisted-au', 'POST profile-credit-header', actions.verifyCreditHeader()],
  ])('%s: an answer to %s that comes after the end opens nothing', async (name, call, ask) => {
    const app = await startApp(name);
    const release = app.backEnd.hold(call);
    await app.send(ask);
    await leave(app);
    await app.send(actions.finishIdCheckWorkflow());
    release();
    await app.settle();
    expect(app.backEnd.callsOf(call)).toHaveLength(1);
    expect(app.navigator.stack()).toEqual(['tabRoot']);
  });

  test("a scanner's token that comes after the end is not kept", async () => {
    const app = await startApp('check-gb');
    const release = app.backEnd.hold('POST biometric/applicants');
    await app.send({ type: actions.FETCH_SDK_TOKEN_REQUEST });
    await leave(app);
    release();
    await app.settle();
    expect(slice(app).sdkToken).toBeNull();
  });

  test("another screen's step back doesn't end a check that is open", async () => {
    const app = await startApp('check-au');
    await app.send({ type: GO_BACK });
    expect(slice(app).currentWorkflow).toBe('POST_LOGIN');
  });

  test('a sign-out during the soft check opens nothing', async () => {
    const app = await startApp('aroha');
    app.backEnd.hold(SOFT_CHECK);
    await app.send({ type: actions.VERIFY_CONSUMER_PROFILE_REQUEST });
    await app.send({ type: SIGN_OUT_SUCCESS });
    await app.waitOut();
    expect(app.navigator.screens.join()).not.toMatch(/idCheck/i);
  });
});

describe('Australia', () => {
  test.each([
    ['check-au', false, { identityCheckStatus: 'VERIFIED', rejectedBureaus: null }],
    ['unlisted-au', true, { rejectedBureaus: ['EQUIFAX', 'GREENID'] }],
    ['papers-au', true, { identityCheckStatus: 'NOT_VERIFIED', rejectedBureaus: null }],
  ])('the credit header of %s leads to the documents: %s', async (name, toHard, state) => {
    const app = await startApp(name);
    await app.send(actions.verifyCreditHeader());
    expect(app.navigator.params()).toEqual({ softComplete: true, toHard });
    expect(slice(app)).toMatchObject({ ...state, isPosting: false });
  });

  test('a passed credit header counts, also when its answer is lost', async () => {
    const app = await startApp('check-au');
    app.backEnd.fail('POST profile-credit-header', 'lost after accepted');
    await app.send(actions.verifyCreditHeader());
    expect(slice(app)).toMatchObject({ identityCheckStatus: 'VERIFIED', isPosting: false });
  });

  test('corrected details that are rejected again lead to the documents', async () => {
    const app = await startApp('papers-au');
    await app.send(action(actions.VERIFY_CONSUMER_PROFILE_REQUEST, { toHard: true }));
    expect(app.navigator.params()).toEqual({ softComplete: true, toHard: true });
    expect(slice(app)).toMatchObject({ softIdCheckAvailable: false, softIdCheckRemaining: false });
  });

  test('the card number goes out for the listed states alone', async () => {
    const flags = { 'au-id-dl-card-number': { dlCardNumberSupportedStateList: ['NSW'] } };
    const app = await startApp('papers-au', { flags });
    await app.send(licence('10000', 'AU', 'NSW'), licence('10000', 'AU', 'VIC'));
    const [listed, other] = app.backEnd.callsOf(LICENCE).map(({ body }) => body);
    expect(listed).toHaveProperty('dlCardNumber', 'C1');
    expect(other).not.toHaveProperty('dlCardNumber');
  });

  test.each([
    ['2123450000', 'NOT_VERIFIED', /^We are unable to verify/, false],
    ['2123459999', 'NOT_VERIFIED', /already used by another profile/, false],
    ['2123455555', 'NOT_VERIFIED', /^Whoops/, false],
    ['2123451111', 'PARTIAL_VERIFIED', /^$/, true],
    ['2123456701', 'VERIFIED', /^$/, true],
  ])(
    'the Medicare card %s leaves the status %s',
    async (medicareNumber, status, message, passed) => {
      const app = await startApp('papers-au');
      await app.send(actions.verifyMedicare({ medicareNumber }));
      expect(slice(app)).toMatchObject({
        identityCheckStatus: status,
        isPosting: false,
        hasPassedIdCheckInCurrentSession: passed,
      });
      expect(slice(app).errorMessage ?? '').toMatch(message);
      expect(getAvailableIdentityDocuments(app.getState()).includes('medicare')).toBe(!passed);
    },
  );

  test('the third rejected document fails the check', async () => {
    const app = await startApp('papers-au');
    for (let tries = 0; tries < 3; tries += 1) await app.send(licence('10000', 'AU'));
    expect(slice(app).identityCheckStatus).toBe('FAILED');
  });
});

describe('New Zealand', () => {
  test('under policy 1 the profile is checked after a verified document', async () => {
    const app = await startApp('policy1-nz');
    await app.send(licence('AB120000'));
    expect(app.backEnd.callsOf(SOFT_CHECK)).toEqual([]);
    await app.send(licence('AB123456'));
    expect(app.backEnd.callsOf(SOFT_CHECK)).toHaveLength(1);
    expect(slice(app).identityCheckStatus).toBe('VERIFIED');
    expect(app.navigator.stack()).toEqual(['tabRoot', 'idCheckModal']);
  });

  test('under policy 1 a rejected profile is made up for by a second document', async () => {
    const app = await startApp('policy1-nz');
    app.consumer.surname = 'Reject';
    await app.send(actions.verifyPassport({ passportNumber: 'LA123456' }));
    expect(slice(app).errorMessage).toMatch(/additional form of ID/);
    expect(getAvailableIdentityDocuments(app.getState())).toEqual(['driverLicence']);
    await app.send(licence('AB123456'));
    expect(slice(app).identityCheckStatus).toBe('VERIFIED');
    expect(app.backEnd.callsOf(SOFT_CHECK)).toHaveLength(1);
  });

  test("under policy 2 the documents are marked, and the form's record is not", async () => {
    const app = await startApp('check-nz');
    const passport = { passportNumber: 'LA123456' };
    await app.send(licence('AB120000'));
    await app.send(actions.verifyPassport(passport));
    for (const call of [LICENCE, PASSPORT]) {
      expect(app.backEnd.callsOf(call)[0].body).toMatchObject({ nzPolicyV2Applied: true });
    }
    expect(passport).toEqual({ passportNumber: 'LA123456' });
    expect(slice(app)).toMatchObject({ identityCheckStatus: 'VERIFIED', errorMessage: null });
  });

  test("a corrected address takes its form's place, and the profile is checked again", async () => {
    const app = await startApp('address-nz');
    await app.send(verifyConsumerAddress({ ...HOME, countryCode: 'NZ' }));
    expect(app.navigator.stack()).toEqual(['tabRoot', 'idCheckModal']);
    expect(app.backEnd.callsOf(SOFT_CHECK)[0].body).toEqual({ nzPolicyV2Applied: true });
    expect(slice(app)).toMatchObject({
      identityCheckStatus: 'VERIFIED',
      currentWorkflow: 'POST_LOGIN',
    });
  });
});

test('a verified document whose status can’t be read says so, and can be sent again', async () => {
  const app = await startApp('check-nz');
  app.backEnd.fail(IDENTITIES, '500');
  await app.send(licence('AB123456'));
  expect(slice(app).errorMessage).toBe('Sorry, we encountered a problem');
  app.backEnd.mend();
  await app.send(licence('AB123456'));
  expect(slice(app)).toMatchObject({ identityCheckStatus: 'VERIFIED', errorMessage: null });
});

test('a scan whose submit failed can be sent again, and ends in the result', async () => {
  const app = await startApp('retry-gb');
  await app.send({ type: actions.FETCH_SDK_TOKEN_REQUEST });
  const { applicantId, sdkToken } = slice(app);
  expect(sdkToken).toBeTruthy();
  const submit = action(actions.SUBMIT_CHECK_REQUEST, { applicantId });

  await app.send(submit);
  await app.send({ type: actions.RESET_SDK_TOKEN });
  expect(slice(app)).toMatchObject({ sdkToken: '', applicantId });

  await app.send(submit);
  expect(getIsBiometricPending(app.getState())).toBe(true);
  await leave(app);
  await app.pass(5000);
  await app.send(actions.startIdCheckFromProfile());
  expect(slice(app)).toMatchObject({ identityCheckStatus: 'VERIFIED', currentWorkflow: null });
});
