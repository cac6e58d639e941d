import { CANCEL } from 'redux-saga';

import { getUniqueId } from '#/core/config/deviceFacts';
import type { CountryCode, Region } from '#/core/constants/regions';
import type {
  AccessTokenBody,
  AccountLookup,
  DeviceCredentialAnswer,
  ResetLinkRequest,
  VerificationMethod,
} from '#/features/comingIn/auth/types';
import type {
  ChallengeAnswers,
  CodeCheckAnswer,
  SendBy,
} from '#/features/comingIn/passwordReset/types';
import type { SMSStatusAnswer } from '#/features/comingIn/smsAvailability/types';
import { NETWORK_ERROR_MESSAGE } from '../constants';
import { withLegacyErrors } from '../kestro/withLegacyErrors';
import { buildPortalApiUrl, buildRindaleUrl2 } from '../servers';
import type { ShieldHeaders } from '../shieldHelper';
import { path } from '../urlParts';
import { get, post, send, sendToCore } from './call';
import type { Id } from './call';

type MaybeRegion = Region | null;
type MaybeText = string | null;

/** What the flows have gathered on the device for the fraud services. */
interface FraudSignals {
  seonDeviceInfo?: MaybeText;
  shieldHeaders?: ShieldHeaders | null;
}

const guarded = ({ seonDeviceInfo, shieldHeaders }: FraudSignals) => ({
  headers: { 'X-SEON-Device-Info': seonDeviceInfo },
  shieldHeaders,
});

/** The password login, whatever the consumer is known by. */
const logIn = (credentials: object, region: MaybeRegion | undefined, signals: FraudSignals) =>
  send(
    post<AccessTokenBody>(
      buildRindaleUrl2('login/basic', region),
      {
        deviceId: getUniqueId(),
        ...credentials,
        shouldCheckEmailVerificationEligibility: true,
      },
      guarded(signals),
    ),
  );

/**
 * A phone that wakes may send its first call on a connection that has died meanwhile, and iPhones repeat no POST by
 * themselves. Only for a call that may be made twice.
 */
const sendAgainIfLost = <Answer>(call: () => Promise<Answer>): Promise<Answer> => {
  let isCancelled = false;
  const answer = call().catch(async (error: unknown) => {
    if (Object(error).message !== NETWORK_ERROR_MESSAGE) throw error;
    await new Promise(resolve => setTimeout(resolve, 1000));
    if (isCancelled) throw error;
    return call();
  });
  // A sign-out cancels the flow that waits: sent after it, the call would open a session anew.
  return Object.assign(answer, { [CANCEL]: () => void (isCancelled = true) });
};

/** Asks whether an account has this e-mail address or mobile number. */
const lookUp = (
  name: 'email' | 'mobile',
  fields: Record<string, MaybeText | undefined>,
  region: MaybeRegion | undefined,
  signals: FraudSignals,
) => {
  const deviceId = getUniqueId();
  const path = `${name}s/lookup`;
  if (!fields[name]) {
    // The log-in puts this text into its report.
    throw `Provided ${name} for /v1/${path} is empty. deviceId: ${deviceId} region: ${region}`;
  }
  return sendToCore(post<AccountLookup>(path, { ...fields, deviceId }, guarded(signals)), region);
};

/** Calls made before there is a session, or about the session itself. They take all arguments at once. */
export const loginEndpoints = {
  doLoginRequest: (
    email: string,
    password: string,
    notificationToken: MaybeText,
    region?: MaybeRegion,
    seonDeviceInfo?: MaybeText,
    shieldHeaders?: ShieldHeaders | null,
  ) => logIn({ email, password, notificationToken }, region, { seonDeviceInfo, shieldHeaders }),

  doLoginWithPhoneRequest: (
    mobile: string,
    password: string,
    countryCode: CountryCode,
    notificationToken: MaybeText,
    region?: MaybeRegion,
    seonDeviceInfo?: MaybeText,
    shieldHeaders?: ShieldHeaders | null,
  ) =>
    logIn({ mobile, password, countryCode, notificationToken }, region, {
      seonDeviceInfo,
      shieldHeaders,
    }),

  doDeviceLoginRequest: (
    credential: string,
    notificationToken: MaybeText,
    shieldHeaders?: ShieldHeaders | null,
    region?: MaybeRegion,
  ) =>
    sendAgainIfLost(() =>
      sendToCore(
        post<AccessTokenBody | null>(
          'login/device',
          { deviceId: getUniqueId(), credential, notificationToken },
          { shieldHeaders },
        ),
        region,
      ),
    ),

  do2FAVerificationCodeRequest: (
    email: string,
    sendBy: VerificationMethod,
    region?: MaybeRegion,
    preferredLocale?: MaybeText,
  ) =>
    send(
      post(buildRindaleUrl2('two-factor-authentication/send', region), {
        email,
        sendBy,
        preferredLocale,
      }),
    ),

  do2FAVerificationCheckRequest: (
    email: string,
    code: string,
    notificationToken: MaybeText,
    region?: MaybeRegion,
  ) =>
    send(
      post<AccessTokenBody>(buildRindaleUrl2('two-factor-authentication/check', region), {
        deviceId: getUniqueId(),
        email,
        code,
        notificationToken,
      }),
    ),

  doRequestPasswordRequest: (
    email: string,
    sendBy: SendBy,
    shieldHeaders?: ShieldHeaders | null,
    region?: MaybeRegion,
  ) => sendToCore(post('reset-password/send', { email, sendBy }, { shieldHeaders }), region),

  doPasswordResetTokenCheckRequest: (
    email: string,
    code: string,
    region?: MaybeRegion,
    seonDeviceInfo?: MaybeText,
  ) =>
    sendToCore(
      post<CodeCheckAnswer | null>(
        'reset-password/enhanced-check',
        { deviceId: getUniqueId(), email, code },
        guarded({ seonDeviceInfo }),
      ),
      region,
    ),

  doPasswordRequest: (email: string, newPassword: string, code: string, region?: MaybeRegion) =>
    sendToCore(post('reset-password/confirm', { newPassword, email, code }), region),

  doEmailRecoveryTwoFactorChallengesCheck: (
    email: string,
    code: string,
    twoFactorChallenges: ChallengeAnswers,
    countryCode: CountryCode,
    region?: MaybeRegion,
  ) =>
    sendToCore(
      post('reset-password/check-two-factor-challenges', {
        email,
        code,
        twoFactorChallenges,
        countryCode,
      }),
      region,
    ),

  doEmailRecoveryPasswordResetConfirm: (
    email: string,
    password: string,
    code: string,
    twoFactorChallenges: ChallengeAnswers,
    countryCode: CountryCode,
    region?: MaybeRegion,
  ) =>
    sendToCore(
      post('reset-password/confirm-with-two-factor-challenges', {
        email,
        password,
        code,
        twoFactorChallenges,
        countryCode,
        deviceId: getUniqueId(),
      }),
      region,
    ),

  doSendResetLinkRequest: (body: ResetLinkRequest, region?: MaybeRegion) =>
    send(post(buildPortalApiUrl('force-password-reset/send-email', region), body)),

  doMobileInformation: (
    mobile: string,
    countryCode: CountryCode,
    region?: MaybeRegion,
    notificationToken?: MaybeText,
    seonDeviceInfo?: MaybeText,
    shieldHeaders?: ShieldHeaders | null,
  ) =>
    lookUp('mobile', { mobile, countryCode, notificationToken }, region, {
      seonDeviceInfo,
      shieldHeaders,
    }),

  doEmailInformation: (
    email: string,
    region?: MaybeRegion,
    notificationToken?: MaybeText,
    seonDeviceInfo?: MaybeText,
    shieldHeaders?: ShieldHeaders | null,
  ) => lookUp('email', { email, notificationToken }, region, { seonDeviceInfo, shieldHeaders }),

  doRegisterRequest: (
    email: string,
    password: string,
    mobile: string,
    countryCode: CountryCode,
    notificationToken?: MaybeText,
    preferredLocale?: string,
  ) =>
    withLegacyErrors(
      import('../kestro/clients/rindaleClient').then(({ rindaleClient }) =>
        rindaleClient.registrations({
          countryCode,
          notificationToken,
          mobile,
          password,
          email,
          deviceId: getUniqueId(),
          preferredLocale,
        }),
      ),
    ),

  doVerifyRequest: (registrationId: Id, code: string, region?: MaybeRegion) =>
    sendToCore(
      post<AccessTokenBody>(path`registrations/${registrationId}/verify`, { code }),
      region,
    ),

  doResendVerifyRequest: (registrationId: Id, region?: MaybeRegion) =>
    sendToCore(post(path`registrations/${registrationId}/mobile-resend`), region),

  doCreateDeviceCredentialRequest: (accessToken: string, region?: MaybeRegion) =>
    sendToCore(
      post<DeviceCredentialAnswer | null>('consumers/device-credentials'),
      region,
      accessToken,
    ),

  doDeleteDeviceCredentialRequest: (accessToken: string, region?: MaybeRegion) =>
    sendToCore({ method: 'DELETE', url: 'consumers/device-credentials' }, region, accessToken),

  doLogoutRequest: (accessToken: string, region?: MaybeRegion) =>
    sendToCore(post('logout'), region, accessToken),

  doFetchSMSStatus: () => sendToCore(get<SMSStatusAnswer>('paylater-properties/sms/status')),
};
