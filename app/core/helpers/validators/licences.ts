import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';
import { ownEntry } from '../ownEntry';

type Rule = [pattern: RegExp, textId: string];

const UP_TO_TEN: Rule = [/^\d{1,10}$/, 'helper.validationHelper.validAusLicence.vic'];
const SIX_TO_EIGHT: Rule = [/^\w{6,8}$/, 'helper.validationHelper.validAusLicence.tas'];

const LICENCE_RULES: Record<string, Rule> = {
  ACT: UP_TO_TEN,
  NT: UP_TO_TEN,
  VIC: UP_TO_TEN,
  QLD: [/^\d{8,9}$/, 'helper.validationHelper.validAusLicence.qld'],
  NSW: SIX_TO_EIGHT,
  TAS: SIX_TO_EIGHT,
  SA: [/^\w{6}$/, 'helper.validationHelper.validAusLicence.sa'],
  WA: [/^\d{7}$/, 'helper.validationHelper.validAusLicence.wa'],
};

const TEN: Rule = [/^\w{10}$/, 'helper.validationHelper.validAusLicenceCardNumber.qld'];
const NINE: Rule = [/^\w{9}$/, 'helper.validationHelper.validAusLicenceCardNumber.sa'];

const CARD_RULES: Record<string, Rule> = {
  ACT: TEN,
  QLD: TEN,
  NT: [/^\d{6,8}$/, 'helper.validationHelper.validAusLicenceCardNumber.nt'],
  VIC: [/^\w{8}$/, 'helper.validationHelper.validAusLicenceCardNumber.vic'],
  NSW: [/^\d{10}$/, 'helper.validationHelper.validAusLicenceCardNumber.nsw'],
  TAS: NINE,
  SA: NINE,
  WA: [/^\w{8,10}$/, 'helper.validationHelper.validAusLicenceCardNumber.wa'],
};

const byState =
  (rules: Record<string, Rule>) =>
  (value: string, stateCode?: string | null): ValidationResult => {
    const rule = ownEntry(rules, stateCode ?? '');
    if (!rule) return { isValid: false, description: '' };
    return { isValid: rule[0].test(value), description: t(rule[1], { stateCode }) };
  };

export const isValidAusLicence = byState(LICENCE_RULES);

export const isValidAusLicenceCardNumber = byState(CARD_RULES);

export const isValidNZLicence = (value: string): ValidationResult => ({
  isValid: /^[a-z]{2}\d{6}$/i.test(value),
  description: t('helper.validationHelper.validNZLicence'),
});

export const isValidNZLicenceVersion = (value: string): ValidationResult => ({
  isValid: /^[a-z\d]{3}$/i.test(value),
  description: t('helper.validationHelper.validNZLicenceVersion'),
});
