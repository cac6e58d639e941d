import type { CrashReport } from '#/platform/measuring/crashReporting.types';
import { errorText } from '#/platform/measuring/errorText';

/** Messages of failures that belong to daily use and would only hide the real ones in crash reports. */
const sentryIgnoredErrorMessages = [
  'Network request failed',
  'User did not share',
  'username or password incorrect',
  'Your session has expired',
  'Too many failed attempts',
  'Biometric authentication cancelled',
  'Either the email or password you entered',
  'account_locked',
  'Your account has been temporarily disabled',
  'invalid_sms_code',
  'existing_phone_number',
  'incorrect credentials',
  'email must be a well-formed email address',
  'timeout_error',
  'verification_code_generation_not_allowed',
  'Account already exists for this email address',
  'max_sms_code_attempts',
  'weak_password',
  'sms_code_not_found',
];

const expected = new RegExp(sentryIgnoredErrorMessages.join('|'), 'i');

const isExpected = (thrown: unknown): boolean =>
  expected.test(errorText(thrown)) || (thrown instanceof Error && isExpected(thrown.cause));

export const dropExpectedFailures = (
  report: CrashReport,
  hint?: { originalException?: unknown },
): CrashReport | null => (isExpected(hint?.originalException) ? null : report);
