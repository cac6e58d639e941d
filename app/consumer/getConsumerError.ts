/*
 * Turns a failure action into an error key and a translated message, going from the most specific
 * text to a general one.
 */
import type { CountryCode } from '../constants/regions';
import { asApiError } from '../errors/asApiError';
import { isRecord } from '../helpers/foreignValues';
import { t } from '../i18n/I18n';
import { mapErrorInfoTransforms } from '../promoWallet/errorInfoTransforms';
import type { Failure } from '../state/actions';

/** What a failed request tells the consumer. Some texts have a variant for the consumer's country. */
export const getConsumerError = (
  { type, error }: Failure & { type: string },
  countryCode?: CountryCode | null,
) => {
  const { json } = asApiError(error);
  const ownKey = isRecord(error) && typeof error.key === 'string' && error.key;
  // The server's code wins over the error's own key. An empty code or a 0 counts as missing and
  // falls through.
  const errorKey = String(json?.errorCode || ownKey || 'defaultError');
  const errorInfo = json?.errorInfo;
  const scope = `consumer.reducer.${type}.${errorKey}`;
  // With code LIMIT and country AU the order is scope.LIMIT_AU, scope.LIMIT, errors.default3.
  // Without a country the list starts at the second.
  const [first, ...others] = [
    ...(countryCode ? [`${scope}_${countryCode}`] : []),
    scope,
    'errors.default3',
  ];
  return {
    errorKey,
    errorMessage: t(first, {
      ...(isRecord(errorInfo) ? mapErrorInfoTransforms(errorInfo) : undefined),
      defaults: others.map(id => ({ scope: id })),
    }),
  };
};
