import type { VerificationStep } from './types';

const NEXT_STEP: Record<VerificationStep, VerificationStep | null> = {
  'ChangeEmail-VerifySms': 'ChangeEmail-SetNewEmail',
  'ChangeEmail-ResendSms': 'ChangeEmail-VerifySms',
  'ChangeEmail-SetNewEmail': 'ChangeEmail-VerifyNewEmail',
  'ChangeEmail-VerifyNewEmail': null,
  'ChangeMobile-VerifyEmail': 'ChangeMobile-SetNewMobile',
  'ChangeMobile-ResendEmail': 'ChangeMobile-VerifyEmail',
  'ChangeMobile-SetNewMobile': 'ChangeMobile-VerifyNewMobile',
  'ChangeMobile-VerifyNewMobile': null,
};

const RESEND_STEP: Partial<Record<VerificationStep, VerificationStep>> = {
  'ChangeEmail-VerifySms': 'ChangeEmail-ResendSms',
  'ChangeMobile-VerifyEmail': 'ChangeMobile-ResendEmail',
};

/** The step after one whose request succeeded; null after the last. */
export const getNextStep = (step: VerificationStep | null) => (step ? NEXT_STEP[step] : step);

export const getResendStep = (step: VerificationStep | null) =>
  step ? (RESEND_STEP[step] ?? step) : step;

export const isResendStep = (step: VerificationStep | null) =>
  step === 'ChangeEmail-ResendSms' || step === 'ChangeMobile-ResendEmail';

/** These ask nothing of the consumer: the app sends them by itself. */
export const sendsNewDetail = (step: VerificationStep | null) =>
  step === 'ChangeEmail-SetNewEmail' || step === 'ChangeMobile-SetNewMobile';
