import { t } from '#/core/i18n/I18n';
import { recordError } from '#/platform/measuring/crashLog';

const TEXTS = 'preApprovals.reducer.errors.TOKENIZE_CARD_FAILURE';

/** The vault's code for a fault of its own, not of the card. */
export const VAULT_FAULT = 2;

/** Takes the vault's result code or the back-end's error code. */
export const handleTokenizeCardError = (code: string | number) => {
  if (code === VAULT_FAULT) recordError(new Error('Tokenization problem'));
  return {
    key: 'TOKENIZATION',
    message: t(`${TEXTS}.${code}`, {
      defaults: [{ scope: `${TEXTS}.defaultError` }, { scope: 'errors.default' }],
    }),
    label: t(`${TEXTS}.label`),
  };
};
