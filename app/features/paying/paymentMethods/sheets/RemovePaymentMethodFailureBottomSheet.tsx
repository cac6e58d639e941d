import { t } from '#/core/i18n/I18n';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { MethodSheet, type SheetProps } from './MethodSheet';

/** The method still pays an order. */
export const RemovePaymentMethodFailureBottomSheet = ({ navigation }: SheetProps) => {
  const handleBack = useGoBack();
  return (
    <MethodSheet
      navigation={navigation}
      title={t('payments.removePaymentFailure.title')}
      textIds={['payments.removePaymentFailure.description']}
      button={{ I18nId: 'payments.removePaymentFailure.cta', onPress: handleBack }}
    />
  );
};
