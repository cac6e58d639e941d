import { t, type TextValues } from '#/core/i18n/I18n';

/** The merchant's own variant of a text, where there is one. */
export const getCopyForMerchant = (
  prefix: string,
  merchant: { name?: string },
  defaultId?: string,
  values?: TextValues,
) => {
  const own = merchant.name && `${prefix}.${merchant.name.toLowerCase()}`;
  // Without a default value, every ordinary merchant would be reported as a missing text.
  return (own && t(own, { ...values, defaultValue: '' })) || (defaultId && t(defaultId, values));
};
