import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { MethodSheet, type SheetProps } from './MethodSheet';

/** A consumer with a checking account has to keep a card. */
export const KeepOneCardBottomSheet = ({ navigation }: SheetProps) => {
  // The sheet gives way: once a card is added, it would ask for one again.
  const handleBack = () => {
    if (navigation.isFocused()) NavigationService.replace('addCard', {});
  };
  return (
    <MethodSheet
      navigation={navigation}
      title={t('payments.removePaymentFailureCard.title')}
      textIds={['payments.removePaymentFailureCard.description']}
      button={{ I18nId: 'payments.removePaymentFailureCard.cta', onPress: handleBack }}
    />
  );
};
