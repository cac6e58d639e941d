import type { CountryCode } from '#/core/constants/regions';
import { asApiError } from '#/core/errors/asApiError';
import { isRecord } from '#/core/helpers/foreignValues';
import { t } from '#/core/i18n/I18n';
import type { Failure } from '#/core/state/actions';
import { mapErrorInfoTransforms } from '#/features/rewards/promoWallet/errorInfoTransforms';

/** What a failed request tells the consumer. Some texts have a variant for the consumer's country. */
export const getConsumerError = (
  { type, error }: Failure & { type: string },
  countryCode?: CountryCode | null,
) => {
  const { json } = asApiError(error);
  const ownKey = isRecord(error) && typeof error.key === 'string' && error.key;
  const errorKey = String(json?.errorCode || ownKey || 'defaultError');
  const errorInfo = json?.errorInfo;
  const scope = `consumer.reducer.${type}.${errorKey}`;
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
