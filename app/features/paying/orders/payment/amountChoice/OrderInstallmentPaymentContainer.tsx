import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCountryCode } from '#/core/requests/context';
import { AmountPage } from '../components/AmountPage';
import { type AmountChoiceProps, confirmText, openConfirmation, totalOf } from './chosenTotal';
import { CustomPayment } from './CustomPayment';
import { InstallmentPaymentV1 } from './InstallmentPaymentV1';
import { defaultSelected, isCheckedInstallmentsValid } from './ticks';
import { useChoiceAmong } from './useChoiceAmong';

/** What to pay of a pay-in-four order, as instalments to tick. */
export const OrderInstallmentPaymentContainer = ({ order, paymentSchedule }: AmountChoiceProps) => {
  const [lastChoice, setLastChoice] = useChoiceAmong(
    paymentSchedule,
    defaultSelected(paymentSchedule),
  );
  const [isCustomPaymentSheetOpen, setIsCustomPaymentSheetOpen] = useState(false);
  useFocusEffect(useCallback(() => setIsCustomPaymentSheetOpen(false), []));

  const ticks = lastChoice.map(isTicked => isTicked && !isCustomPaymentSheetOpen);
  const isValid = isCheckedInstallmentsValid(paymentSchedule, ticks);
  const chosen = paymentSchedule.filter((_, position) => ticks[position]);
  const total = totalOf(chosen);

  const openCustomPayment = () => {
    setIsCustomPaymentSheetOpen(true);
    NavigationService.navigate('customPaymentBottomSheet', { order });
    amplitudeClient.logEvent('Custom Payment - custom amount entered');
  };

  const confirm = () => {
    openConfirmation(order, chosen);
    amplitudeClient.logEventWithProps('Custom payment made', {
      numberOfInstalments: chosen.length,
    });
  };

  return (
    <AmountPage
      buttonText={
        isValid && total > 0 ? confirmText(order, total) : t('orders.orderContainer.makeAPayment')
      }
      disabled={!isValid}
      onConfirm={confirm}
    >
      <InstallmentPaymentV1
        title={t('orders.selectPaymentAmount')}
        order={order}
        countryCode={getCountryCode()}
        unpaidPaymentSchedules={paymentSchedule}
        ticks={ticks}
        onToggle={position =>
          setLastChoice(ticks.map((isTicked, at) => (at === position ? !isTicked : isTicked)))
        }
        hasInstallmentError={!isValid && !isCustomPaymentSheetOpen && ticks.length > 0}
      />
      <CustomPayment
        label={t('orders.installmentPayment.orMakeACustomPayment')}
        onPress={openCustomPayment}
      />
    </AmountPage>
  );
};
