import { t } from '#/core/i18n/I18n';
import type { ValidationResult } from '#/features/comingIn/idCheck/types';

const PO_BOX_PATTERNS = [
  /\b(?:P(?:ost(?:al)?)?[,.\-\s]*(?:(?:O(?:ffice)?[,.\-\s]*)?B(?:ox|in|\b|\d?)|o(?:ffice|\b)(?:[-\s]*\d)|code))|(boîtes\spostales)|(casier\sà\scolis)/i,
  /\b(boîtes[,.\-\s]*(postales))|(casier[,.\-\s]*à[,.\-\s]*colis)|(postales[,.\-\s]*boîtes)/i,
  /\bParcel Locker/i,
];

export const validatePOBoxPresence = (text: string): ValidationResult =>
  PO_BOX_PATTERNS.some(pattern => pattern.test(text))
    ? { isValid: false, description: t('address.validator.description') }
    : { isValid: true };
