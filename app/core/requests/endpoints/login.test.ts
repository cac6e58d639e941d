/*
 * Checks the requests made before or around signing in: login, two-factor codes, password reset,
 * look-ups, verification, device credentials and logout. These members are called once, with token
 * and region among their ordinary arguments, so the module runs its own table and not the shared
 * runner for two-call members. Each row is sent to a fake back end and compared by request line,
 * body and headers. Separate tests cover an empty look-up and registration, whose answer has
 * another shape.
 */
import { getUniqueId } from '#/core/config/deviceFacts';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { answerEveryCall } from '#/test/hosts';
import { setAuthToken } from '../context';
import { loginEndpoints } from './login';

/**
 * Read from the same function as the app code uses for this device, so the expected bodies need no
 * fixed id.
 */
const deviceId = getUniqueId();
const core = 'https://core.eu.test/v1/';
/**
 * Password login and the two-factor calls use v2 of the API; the other calls to this host stay on
 * v1.
 */
const core2 = 'https://core.eu.test/v2/';
/**
 * Written with capitals here and looked up in lower case below, which works because Headers
 * ignores case in names.
 */
const shield = { 'X-Shield': 'shield' };

/**
 * Arguments are given by position and the order differs between members: the region is fourth in
 * doLoginRequest, third in doMobileInformation and second in doEmailInformation. Changing a
 * signature means changing its row.
 */
const cases: {
  /**
   * Limited to real member names, so renaming a member breaks the type check here.
   */
  member: keyof typeof loginEndpoints;
  /**
   * Not checked against the member's parameters; a wrong order shows only when the test runs.
   */
  args: unknown[];
  /**
   * Method and complete address, because the rows reach different hosts and API versions.
   */
  request: string;
  /**
   * Left out where no body is expected. Undefined is then compared with what was sent, so an
   * unexpected body fails the row.
   */
  body?: unknown;
  /** Headers that the request must carry. */
  headers?: Record<string, string>;
}[] = [
  {
    member: 'doLoginRequest',
    args: ['a@b.test', 'secret', null, 'EUROPE', 'seon', shield],
    request: `POST ${core2}login/basic`,
    body: {
      deviceId,
      email: 'a@b.test',
      password: 'secret',
      notificationToken: null,
      shouldCheckEmailVerificationEligibility: true,
    },
    headers: { 'x-seon-device-info': 'seon', 'x-shield': 'shield' },
  },
  {
    member: 'doLoginWithPhoneRequest',
    args: ['0400', 'secret', 'GB', 'push', 'EUROPE', 'seon', shield],
    request: `POST ${core2}login/basic`,
    body: {
      deviceId,
      mobile: '0400',
      password: 'secret',
      countryCode: 'GB',
      notificationToken: 'push',
      shouldCheckEmailVerificationEligibility: true,
    },
    headers: { 'x-seon-device-info': 'seon', 'x-shield': 'shield' },
  },
  {
    member: 'doDeviceLoginRequest',
    args: ['credential', 'push', shield, 'EUROPE'],
    request: `POST ${core}login/device`,
    body: { deviceId, credential: 'credential', notificationToken: 'push' },
    headers: { 'x-shield': 'shield' },
  },
  {
    member: 'do2FAVerificationCodeRequest',
    args: ['a@b.test', 'SMS', 'EUROPE', 'en-GB'],
    request: `POST ${core2}two-factor-authentication/send`,
    body: { email: 'a@b.test', sendBy: 'SMS', preferredLocale: 'en-GB' },
  },
  {
    member: 'do2FAVerificationCheckRequest',
    args: ['a@b.test', '123', 'push', 'EUROPE'],
    request: `POST ${core2}two-factor-authentication/check`,
    body: { deviceId, email: 'a@b.test', code: '123', notificationToken: 'push' },
  },
  {
    member: 'doRequestPasswordRequest',
    args: ['a@b.test', 'SMS', shield, 'EUROPE'],
    request: `POST ${core}reset-password/send`,
    body: { email: 'a@b.test', sendBy: 'SMS' },
    headers: { 'x-shield': 'shield' },
  },
  {
    member: 'doPasswordResetTokenCheckRequest',
    args: ['a@b.test', '123', 'EUROPE', 'seon'],
    request: `POST ${core}reset-password/enhanced-check`,
    body: { deviceId, email: 'a@b.test', code: '123' },
    headers: { 'x-seon-device-info': 'seon' },
  },
  {
    member: 'doPasswordRequest',
    args: ['a@b.test', 'new', '123', 'EUROPE'],
    request: `POST ${core}reset-password/confirm`,
    body: { newPassword: 'new', email: 'a@b.test', code: '123' },
  },
  {
    member: 'doEmailRecoveryTwoFactorChallengesCheck',
    args: ['a@b.test', '123', [1], 'GB', 'EUROPE'],
    request: `POST ${core}reset-password/check-two-factor-challenges`,
    body: { email: 'a@b.test', code: '123', twoFactorChallenges: [1], countryCode: 'GB' },
  },
  {
    member: 'doEmailRecoveryPasswordResetConfirm',
    args: ['a@b.test', 'new', '123', [1], 'GB', 'EUROPE'],
    request: `POST ${core}reset-password/confirm-with-two-factor-challenges`,
    body: {
      email: 'a@b.test',
      password: 'new',
      code: '123',
      twoFactorChallenges: [1],
      countryCode: 'GB',
      deviceId,
    },
  },
  {
    member: 'doSendResetLinkRequest',
    args: [{ consumerEmail: 'a@b.test' }],
    request: 'POST https://portal.au.test/portal/force-password-reset/send-email',
    body: { consumerEmail: 'a@b.test' },
  },
  {
    member: 'doMobileInformation',
    args: ['0400', 'GB', 'EUROPE', 'push', 'seon', shield],
    request: `POST ${core}mobiles/lookup`,
    body: { mobile: '0400', countryCode: 'GB', deviceId, notificationToken: 'push' },
    headers: { 'x-seon-device-info': 'seon', 'x-shield': 'shield' },
  },
  {
    member: 'doEmailInformation',
    args: ['a@b.test', 'EUROPE', 'push', 'seon', shield],
    request: `POST ${core}emails/lookup`,
    body: { email: 'a@b.test', deviceId, notificationToken: 'push' },
    headers: { 'x-seon-device-info': 'seon', 'x-shield': 'shield' },
  },
  {
    member: 'doVerifyRequest',
    args: ['r1', '123', 'EUROPE'],
    request: `POST ${core}registrations/r1/verify`,
    body: { code: '123' },
  },
  {
    member: 'doResendVerifyRequest',
    args: ['r1', 'EUROPE'],
    request: `POST ${core}registrations/r1/mobile-resend`,
  },
  {
    member: 'doCreateDeviceCredentialRequest',
    args: ['token', 'EUROPE'],
    request: `POST ${core}consumers/device-credentials`,
    headers: { authorization: 'Bearer token' },
  },
  {
    member: 'doDeleteDeviceCredentialRequest',
    args: ['token', 'EUROPE'],
    request: `DELETE ${core}consumers/device-credentials`,
    headers: { authorization: 'Bearer token' },
  },
  {
    member: 'doLogoutRequest',
    args: ['token', 'EUROPE'],
    request: `POST ${core}logout`,
    headers: { authorization: 'Bearer token' },
  },
  {
    member: 'doFetchSMSStatus',
    args: [],
    request: 'GET https://core.au.test/v1/paylater-properties/sms/status',
  },
];

// Each row becomes a test named after its member. Rows without headers get an empty object, which
// lets the checks below run unchanged.
test.each(cases)('$member', async ({ member, args, request, body, headers = {} }) => {
  // The recorded calls are shared by all tests in this module. Without clearing them, the count at
  // the end would include earlier rows.
  forgetCalls();
  const backEnd = answerEveryCall({ accessToken: 'new' });
  // The members have different signatures, so TypeScript would not accept one argument list for
  // their union; the cast allows the spread.
  const endpoint = loginEndpoints[member] as (...args: unknown[]) => Promise<unknown>;

  // The parsed answer is handed on as it came, without a wrapper. Waiting for it also makes sure
  // the request has been sent before it is inspected.
  await expect(endpoint(...args)).resolves.toEqual({ accessToken: 'new' });

  const sent = backEnd.lastCall();
  // Matches partially: a field in the body beyond those listed in the row would not fail it.
  expect(sent).toMatchObject({ request, body });
  // Reads back just the headers the row names. Keys and values of one object come in the same
  // order, so the two lists line up; for a row without headers both are empty.
  expect(Object.keys(headers).map(name => sent.headers.get(name))).toEqual(Object.values(headers));
  // Works in both directions: the rows with a token must send it, and the others must not carry an
  // authorization header at all.
  expect(sent.headers.has('authorization')).toBe('authorization' in headers);
  // Sending shield headers must be recorded exactly once under 'shield', and a request without
  // them must leave no record.
  expect(recordedCalls('shield')).toHaveLength('x-shield' in headers ? 1 : 0);
});

// The empty e-mail is refused before a request is made, and what is thrown is a plain string, not
// an Error.
test('a look-up of nothing throws a text and sends nothing', () => {
  const { fetch } = answerEveryCall();
  const lookUp = () => loginEndpoints.doEmailInformation('', 'EUROPE');
  // Stays undefined if nothing is thrown, and the comparison below then fails.
  let thrown: unknown;
  try {
    // The call should throw before it returns a promise; void marks that a returned one is
    // deliberately not awaited.
    void lookUp();
  } catch (error) {
    thrown = error;
  }
  // The whole text is compared, so it pins the address, the device id and the region that the
  // message has to name.
  expect(thrown).toBe(
    `Provided email for /v1/emails/lookup is empty. deviceId: ${deviceId} region: EUROPE`,
  );
  expect(fetch).not.toHaveBeenCalled();
});

describe('registration', () => {
  // Shared by both tests, so that the accepted and the refused registration differ only in the
  // back end's answer.
  const register = () =>
    loginEndpoints.doRegisterRequest('a@b.test', 'secret', '0400', 'AU', null, 'en-AU');

  test('goes out without the token of who was here before', async () => {
    // Stores a token in the shared context, as if someone had signed in earlier. Without it, the
    // check for a missing authorization header would prove nothing.
    setAuthToken({ accessToken: 'old', expiresInSeconds: 60, expiryDate: new Date() });
    const backEnd = answerEveryCall({ id: 'r1', countryCode: 'AU' }, 201);
    // Here the answer comes wrapped in data, unlike the members in the table, which return it
    // bare.
    await expect(register()).resolves.toEqual({ data: { id: 'r1', countryCode: 'AU' } });

    const { request, headers, body } = backEnd.lastCall();
    expect(request).toBe('POST https://core.au.test/v1/registrations');
    expect(headers.has('authorization')).toBe(false);
    // Compared with toEqual, so an extra field with a value fails, which the partial match in the
    // table would let through. The null notification token has to be sent as null.
    expect(body).toEqual({
      deviceId,
      email: 'a@b.test',
      password: 'secret',
      mobile: '0400',
      countryCode: 'AU',
      notificationToken: null,
      preferredLocale: 'en-AU',
    });
  });

  // A 409 rejects with the status under error and the parsed answer under json. It must not
  // resolve with the data wrapper that a success gets.
  test('a declared refusal fails as every other request does', async () => {
    const json = { errorCode: 'conflict', errorId: '1', message: 'taken' };
    answerEveryCall(json, 409);
    await expect(register()).rejects.toEqual({ error: 409, json });
  });
});
