import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { requestCamera } from '#/features/service/device/permissionHelpers';
import { recordError } from '#/platform/measuring/crashLog';
import { isCardScanSupported, scanCard } from '#/platform/paying/cardScanner';
import type { CardFormValues } from './cardFormState';
import { readScannedCard } from './readScannedCard';

/** Reads a card with the camera. A scan that fails leaves the form as it was. */
export const scanIntoForm = async (
  isNumberNeeded: boolean,
  onCard: (card: CardFormValues) => void,
) => {
  amplitudeClient.logEvent('Scan card - Clicked');
  const rationale = {
    title: t('cards.cardForm.handleScanCard.title'),
    message: t('cards.cardForm.handleScanCard.message'),
    buttonPositive: t('cards.cardForm.handleScanCard.button'),
  };
  if (!(await requestCamera(rationale))) return;
  try {
    if (!(await isCardScanSupported())) return;
    const { action, payload = {} } = await scanCard();
    if (action === 'scanned') onCard(readScannedCard(payload, isNumberNeeded));
  } catch (error) {
    recordError(error);
    amplitudeClient.logEventWithProps('Scan card - Error', { e: String(error) });
  }
};
