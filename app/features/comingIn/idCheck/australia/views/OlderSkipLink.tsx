import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { showAlert } from '#/platform/system/alert';

/** For a page's corner. Asks first. */
export const OlderSkipLink = ({ onSkip }: { onSkip: () => void }) => {
  const onAlert = () =>
    showAlert(t('idCheck.auCreditHeader.alert.title'), t('idCheck.auCreditHeader.alert.message'), [
      { text: t('idCheck.auCreditHeader.alert.cancel'), style: 'cancel' },
      { text: t('idCheck.auCreditHeader.alert.skip'), onPress: onSkip },
    ]);
  return <LMBlueLink onPress={onAlert}>{t('idCheck.biometric.skip').toUpperCase()}</LMBlueLink>;
};
