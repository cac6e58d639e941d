/*
 * Drives the change of an e-mail or a mobile number through a started app and a back-end whose
 * answers can be held or made to fail. A test opens the form and sends the start action with the
 * typed detail, then enters codes one by one. What it checks is spread over the store, the device
 * storage, the navigator, the marketing calls and the record at the back-end, because one change
 * has to reach them together. The held and failing calls cover answers that come late, get lost or
 * find the user on another screen.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { RIGHT_CODE } from '#/backend/state/consumers';
import { LAST_USER_EMAIL, PIN_CODE_ENABLED_FOR } from '#/core/constants/storageKeys';
import { NavigationService } from '#/core/navigation/NavigationService';
import { QUEUE_SNACK_BAR } from '#/core/sharedComponents/snackBar/actions';
import { action } from '#/core/state/actions';
import { PIN_CODE_SET } from '#/features/comingIn/auth/actions';
import { getDeviceCredential } from '#/features/comingIn/auth/credentialStorage';
import { LOGIN_WITH_BIOMETRICS, loginWithBiometrics } from '#/features/comingIn/biometrics/actions';
import { storedItem } from '#/features/comingIn/biometrics/device/storedItem';
import { getIsBiometricsEnabledForAccount } from '#/features/comingIn/biometrics/selectors';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';

const CODE_SCREEN = 'updateVerificationStepV2';
const right = actions.doVerificationStep(RIGHT_CODE);
const wrong = actions.doVerificationStep('000000');

const STARTS = {
  updateEmailV2: actions.startUpdateConsumerEmail,
  updateMobileV2: actions.startUpdateConsumerMobile,
};

/**
 * The form has to be on show before the action is sent, because the saga moves on to the code
 * screen only from there.
 */
const start = async (app: RunningApp, form: keyof typeof STARTS, detail: string) => {
  NavigationService.navigate(form);
  await app.send(STARTS[form](detail));
};

/**
 * Codes go one at a time: which step a code answers depends on where the one before it left the
 * slice.
 */
const enter = async (app: RunningApp, ...codes: (typeof right)[]) => {
  for (const code of codes) await app.send(code);
};

/**
 * Gives both quick logins to one owner. The PIN's owner is set in storage and in the store alike,
 * and the biometric item gets the refresh token of the session that is already on the device.
 */
const setQuickLogins = async (app: RunningApp, owner: string) => {
  await AsyncStorage.setItem(PIN_CODE_ENABLED_FOR, owner);
  await app.send(action(PIN_CODE_SET, { pinCodeEnabledFor: owner }));
  const refreshToken = (await getDeviceCredential(true))!;
  await storedItem.write({ email: owner, refreshToken });
};

const emailUpdates = () =>
  recordedCalls('marketing').filter(({ operation }) => operation === 'updateEmail');

test('a new e-mail is stored, remembered and told to marketing, and its screens are gone', async () => {
  const app = await startApp('jordan');
  await start(app, 'updateEmailV2', 'jo@mail.test');
  await enter(app, right, right);

  // The slice skips the first recorded call. Two codes were entered, yet three steps follow: the
  // saga sends the new address by itself, with a null code, between the first code and the last.
  expect(app.backEnd.calls.slice(1, 4).map(({ body }) => body)).toMatchObject([
    { code: RIGHT_CODE },
    { code: null, newEmail: 'jo@mail.test' },
    { code: RIGHT_CODE },
  ]);
  expect([app.consumer.email, app.getState().consumer.email]).toEqual([
    'jo@mail.test',
    'jo@mail.test',
  ]);
  expect(await AsyncStorage.getItem(LAST_USER_EMAIL)).toBe('jo@mail.test');
  expect(emailUpdates()).toHaveLength(1);
  expect(app.navigator.stack()).toEqual(['tabRoot', 'updateProfile']);
});

// In the second row the typed capitals must not survive, since the owner is kept as the back-end
// spells it. In the third the quick logins belong to another account, so the change must leave
// them alone.
test.each([
  ['jordan@mail.test', 'jo@mail.test', 'jo@mail.test'],
  ['jordan@mail.test', 'Jo@Mail.test', 'jo@mail.test'],
  ['ontime@mail.test', 'jo@mail.test', 'ontime@mail.test'],
])('the PIN and fingerprint of %s, after a change to %s, are of %s', async (owner, typed, now) => {
  const app = await startApp('jordan');
  await setQuickLogins(app, owner);
  await start(app, 'updateEmailV2', typed);
  await enter(app, right, right);
  expect(app.getState().auth.pinCodeEnabledFor).toBe(now);
  expect(await AsyncStorage.getItem(PIN_CODE_ENABLED_FOR)).toBe(now);
  expect(await storedItem.read()).toMatchObject({ email: now });
});

test('the fingerprint still logs in after a change of e-mail', async () => {
  const app = await startApp('jordan');
  await setQuickLogins(app, 'jordan@mail.test');
  await start(app, 'updateEmailV2', 'Jo@Mail.test');
  await enter(app, right, right);
  // Read before the login request, so that it tells what the change of e-mail left behind and not
  // what the login did.
  const isEnabled = getIsBiometricsEnabledForAccount(app.getState());

  await app.send(loginWithBiometrics.request('launch'));
  await app.pass(2000);
  expect(app.find(LOGIN_WITH_BIOMETRICS.FAILURE)).toBeUndefined();
  expect(app.find(LOGIN_WITH_BIOMETRICS.SUCCESS)).toBeDefined();
  expect(isEnabled).toBe(true);
});

test('the address that was proven is stored, not one that was typed since', async () => {
  const app = await startApp('jordan');
  await start(app, 'updateEmailV2', 'jo@mail.test');
  await enter(app, right);
  // The answer to the last code is held while another address is typed. The second start is held
  // as well, so the first change is still the current one when its answer comes in, with the slice
  // already holding the newer, unproven address.
  const release = app.backEnd.hold('POST verify-new-email');
  await enter(app, right);
  app.backEnd.hold('POST change-email/start');
  await start(app, 'updateEmailV2', 'unproven-address@mail.test');
  release();
  await app.settle();
  expect(app.getState().consumer.email).toBe('jo@mail.test');
});

test('a new mobile takes no e-mail along from a change that was given up', async () => {
  const app = await startApp('jordan');
  await start(app, 'updateEmailV2', 'unproven-address@mail.test');
  await start(app, 'updateMobileV2', '4155559876');
  // With the fetch held, the first check sees just what the saga wrote on finishing, before the
  // record could overwrite a wrong e-mail. After the release the number comes from the record,
  // with its country code: 4155559876 is then 14155559876.
  const release = app.backEnd.hold('GET consumers');
  await enter(app, right, right);
  expect(app.getState().consumer.email).toBe('jordan@mail.test');

  release();
  await app.settle();
  expect(app.getState().consumer.mobileNumber).toBe('14155559876');
  expect(emailUpdates()).toEqual([]);
});

// A taken e-mail or number is refused right after the first right code, as that is when the new
// detail is sent. A wrong last code leads back to the form for an e-mail, but stays on the code
// screen for a mobile. The last column is the error key kept for the form, null where the code
// screen remains.
test.each([
  ['updateEmailV2', 'jo@mail.test', [wrong], CODE_SCREEN, null],
  ['updateEmailV2', 'ontime@mail.test', [right], 'updateEmailV2', 'duplicate_email'],
  ['updateEmailV2', 'jo@mail.test', [right, wrong], 'updateEmailV2', 'invalid_code'],
  ['updateMobileV2', '4155550141', [right], 'updateMobileV2', 'existing_phone_number'],
  ['updateMobileV2', '4155559876', [right, wrong], CODE_SCREEN, null],
] as const)('%s with %s is refused (%#)', async (form, detail, codes, screen, kept) => {
  const app = await startApp('jordan');
  await start(app, form, detail);
  await enter(app, ...codes);
  expect(app.navigator.current()).toBe(screen);
  expect(app.getState().consumer.persistedError.errorKey).toBe(kept);
  expect(app.consumer).toMatchObject({ email: 'jordan@mail.test', mobile: '4155550132' });
});

// The back-end has made the change, but the app sees a failure and must find out from the record.
// Both rows type the detail otherwise than it is stored: capitals in the e-mail, and 07700900777
// for 447700900777.
test.each([
  ['jordan', 'updateEmailV2', 'Jo@Mail.test', { email: 'jo@mail.test' }],
  ['emma', 'updateMobileV2', '07700900777', { mobileNumber: '447700900777' }],
] as const)('%s, %s: only the answer to the last code was lost', async (name, form, typed, now) => {
  const app = await startApp(name);
  await setQuickLogins(app, app.consumer.email);
  await start(app, form, typed);
  await enter(app, right);
  app.backEnd.fail('POST verify-new-*', 'lost after accepted');
  await enter(app, right);
  expect(app.getState().consumer).toMatchObject({ ...now, updateFinished: true });
  // One check serves both rows: Emma's address is unchanged and Jordan's is the new one, and the
  // PIN must belong to whichever the record has.
  expect(app.getState().auth.pinCodeEnabledFor).toBe(app.consumer.email);
  expect(app.navigator.stack()).toEqual(['tabRoot', 'updateProfile']);
});

test.each([
  ['updateEmailV2', 'jo@mail.test', 'ChangeEmail-VerifySms', /SMS code/],
  ['updateMobileV2', '4155559876', 'ChangeMobile-VerifyEmail', /to your email/],
] as const)('%s asks for a new code, also after a failure', async (form, detail, step, notice) => {
  const app = await startApp('jordan');
  await start(app, form, detail);
  // Both ways of resending fail, so the loop suits either row of the table.
  for (const proof of ['sms', 'email']) app.backEnd.fail(`POST verify-${proof}-resend`, '500');
  await app.send(actions.resendVerificationCode(step));
  expect(app.find(QUEUE_SNACK_BAR)).toBeUndefined();
  // The failed request has to leave the slice at the step that waits for a code, or the second
  // request and any code entered later would start from the wrong place.
  expect(app.getState().consumer).toMatchObject({
    verificationStep: step,
    errorMessage: 'Sorry, something went wrong.',
  });

  app.backEnd.mend();
  await app.send(actions.resendVerificationCode(step));
  expect(app.find(QUEUE_SNACK_BAR)).toMatchObject({
    snackBarConfig: { message: expect.stringMatching(notice) },
  });
  expect(app.getState().consumer.verificationStep).toBe(step);
});

// The first row leaves before the start is answered, the second while a taken address is being
// refused. Neither the way forward to the code screen nor the way back to the form may pull the
// user from the inbox.
test.each([
  ['POST change-email/start', []],
  ['POST new-email', [right]],
])('who left during %s is not led anywhere', async (call, codes) => {
  const app = await startApp('jordan');
  const release = app.backEnd.hold(call);
  await start(app, 'updateEmailV2', 'ontime@mail.test');
  await enter(app, ...codes);
  NavigationService.navigate('inboxNotifications');
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('inboxNotifications');
});
