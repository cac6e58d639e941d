import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import { getLumoraCardRoutine } from './actions';
import type { CardError } from './types';

const handleGetLumoraCardFailure = ({ payload }: { payload: unknown }): CardError => {
  const { json } = asApiError(payload);
  const key = json?.errorCode;
  if (key === 'timeout_error') {
    return { key, message: t('POS.card.lumoraCard.errors.timeOutError') };
  }
  return { key, message: json?.message || t('POS.card.lumoraCard.errors.defaultError') };
};

export const lumoraCardActionErrorMap = {
  [getLumoraCardRoutine.FAILURE]: handleGetLumoraCardFailure,
};
