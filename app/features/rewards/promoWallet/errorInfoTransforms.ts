import { t } from '#/core/i18n/I18n';
import { getCountryCode } from '#/core/requests/context';

/** How the values that a back-end error carries are named to the consumer. */
const errorInfoTransforms = [
  {
    key: 'invalidState',
    transform: (stateCode: unknown) =>
      t(`statesNamesByCode.${getCountryCode()}.${String(stateCode)}`, {
        defaults: [{ scope: 'statesNamesByCode.default' }],
      }),
  },
];

export const mapErrorInfoTransforms = (
  errorInfo: Record<string, unknown>,
): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(errorInfo).map(([key, value]) => {
      const entry = errorInfoTransforms.find(candidate => candidate.key === key);
      return [key, entry ? entry.transform(value) : value];
    }),
  );
