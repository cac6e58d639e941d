import { t } from '#/core/i18n/I18n';

/** What the platform said of a failure. */
interface PlatformFailure {
  message?: string;
  code?: string;
}

/** `errorCode` names the place that failed, `code` is the platform's own; callers tell failures apart by class. */
class BiometricsError extends Error {
  readonly code?: string;

  constructor(
    message: string,
    readonly errorCode: string,
    readonly details?: PlatformFailure,
  ) {
    super(message);
    this.code = details?.code;
  }
}

export class BiometricsSetupError extends BiometricsError {}
export class BiometricsLoginCancelled extends BiometricsError {}
export class BiometricsLoginBlocked extends BiometricsError {}
export class BiometricsLoginError extends BiometricsError {}
export class BiometricsCredentialsInvalid extends BiometricsError {}

const ERRORS = {
  BIOMETRICS_1: [BiometricsSetupError, 'setup.notEnrolled'],
  BIOMETRICS_2: [BiometricsLoginCancelled, 'login.cancelledByUser'],
  BIOMETRICS_3: [BiometricsLoginBlocked, 'login.tooManyAttempts'],
  BIOMETRICS_4: [BiometricsLoginBlocked, 'login.tooManyAttempts'],
  BIOMETRICS_5: [BiometricsLoginCancelled, 'login.cancelledByUser'],
  BIOMETRICS_6: [BiometricsLoginError, 'login.default'],
  BIOMETRICS_7: [BiometricsCredentialsInvalid, 'login.noToken'],
  BIOMETRICS_8: [BiometricsCredentialsInvalid, 'login.noToken'],
  BIOMETRICS_9: [BiometricsCredentialsInvalid, 'login.expiredToken'],
  BIOMETRICS_10: [BiometricsCredentialsInvalid, 'login.noToken'],
  BIOMETRICS_11: [BiometricsCredentialsInvalid, 'login.expiredToken'],
  BIOMETRICS_12: [BiometricsCredentialsInvalid, 'setup.noToken'],
  BIOMETRICS_1_COMPAT: [BiometricsSetupError, 'setup.notEnrolled'],
  BIOMETRICS_3_COMPAT: [BiometricsLoginBlocked, 'login.tooManyAttempts'],
  BIOMETRICS_5_COMPAT: [BiometricsLoginCancelled, 'login.cancelledByUser'],
  BIOMETRICS_6_COMPAT: [BiometricsLoginError, 'login.default'],
  BIOMETRICS_7_COMPAT: [BiometricsCredentialsInvalid, 'login.noToken'],
} as const;

export const createBiometricsError = (errorCode: keyof typeof ERRORS, cause?: unknown) => {
  const [Kind, textId] = ERRORS[errorCode];
  const { message, code } = (cause ?? {}) as PlatformFailure;
  return new Kind(
    t(`biometrics.errorMessages.${textId}`),
    errorCode,
    cause ? { message, code } : undefined,
  );
};
