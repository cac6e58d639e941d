import { t, type TextValues } from '#/core/i18n/I18n';

/** Empty where the consumer's country has no such text. */
export const regionalText = (id: string, values?: TextValues) =>
  t(id, { defaultValue: '', ...values });
