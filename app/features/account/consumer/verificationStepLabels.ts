import { createSelector } from 'reselect';

import { t } from '#/core/i18n/I18n';
import { getVerificationStep } from './selectors';
import type { VerificationStep } from './types';

const RESEND_LABELS: Partial<Record<VerificationStep, string>> = {
  'ChangeEmail-VerifySms': 'resendCode',
  'ChangeEmail-SetNewEmail': 'resendCode',
  'ChangeEmail-ResendSms': 'resendingCode',
  'ChangeMobile-VerifyEmail': 'resendEmailCode',
  'ChangeMobile-SetNewMobile': 'resendEmailCode',
  'ChangeMobile-ResendEmail': 'resendingEmailCode',
};

type LabelIds = Record<VerificationStep, { header: string; subheader: string }>;

const labelIds = (
  changeEmail: string,
  changeMobile: string,
  verifyEmail: { header: string; subheader: string },
  verifySms: { header: string; subheader: string },
): LabelIds => {
  const emailChange = { header: `${changeEmail}.header`, subheader: `${changeEmail}.subHeader` };
  const mobileChange = { header: `${changeMobile}.header`, subheader: `${changeMobile}.subHeader` };
  return {
    'ChangeEmail-VerifySms': emailChange,
    'ChangeEmail-ResendSms': emailChange,
    'ChangeEmail-SetNewEmail': emailChange,
    'ChangeEmail-VerifyNewEmail': verifyEmail,
    'ChangeMobile-VerifyEmail': mobileChange,
    'ChangeMobile-ResendEmail': mobileChange,
    'ChangeMobile-SetNewMobile': mobileChange,
    'ChangeMobile-VerifyNewMobile': verifySms,
  };
};

const LABELS = labelIds(
  'changeEmail',
  'changeMobile',
  { header: 'changeMobile.header', subheader: 'verifyEmail.subHeader' },
  { header: 'changeEmail.header', subheader: 'verifySms.subHeader' },
);

const LABELS_V2 = labelIds(
  'changeEmailV2',
  'changeMobileV2',
  { header: 'verifyEmailV2.header', subheader: 'verifyEmailV2.subHeader' },
  { header: 'verifySmsV2.header', subheader: 'verifySmsV2.subHeader' },
);

const translate = (ids: LabelIds) => (step: VerificationStep | null) => {
  const resendId = step && RESEND_LABELS[step];
  return {
    header: step ? t(`consumer.selectors.verificationStepLabels.${ids[step].header}`) : ' ',
    subheader: step ? t(`consumer.selectors.verificationStepLabels.${ids[step].subheader}`) : ' ',
    resend: resendId ? t(`consumer.selectors.${resendId}`) : null,
  };
};

/** The first wording: every screen shows the second. */
export const getVerificationStepLabels = createSelector([getVerificationStep], translate(LABELS));
export const getVerificationStepLabelsV2 = createSelector(
  [getVerificationStep],
  translate(LABELS_V2),
);
