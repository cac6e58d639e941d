import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { hasCards } from '#/features/paying/cards/selectors';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import { FineDots } from '../FineDots';
import { getContractOnShow } from './getContractOnShow';
import { InStoreNoPayment } from './InStoreNoPayment';
import { InStorePayment } from './InStorePayment';
import { PaymentSchedule, RepaymentDetails } from './PaymentSchedule';
import { useCheckout } from './useCheckout';

export const LumoraCardInStoreCheckout = () => {
  const { isCardAdded, loading } = useCheckout();
  const isGB = useAppSelector(getCountryCode) === 'GB';
  const hasPaymentMethod = useAppSelector(state => isTindlePayAvailable(state) || hasCards(state));
  const repaymentContract = useAppSelector(getContractOnShow);

  if (!isCardAdded) return <LMLoadingContainer isLoading />;

  const openPaymentCalculator = () => {
    amplitudeClient.logEvent(analyticsEventNames.CALCULATOR_CARD_CLICK);
    NavigationService.navigate('paymentCalculatorScreen', { repaymentContract });
  };

  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3, { flexGrow: 1 }]}>
        <LMTitleText I18nId="POS.card.inStore.checkout.title" style={s.mt2} />
        {isGB ? null : <LMText I18nId="POS.card.inStore.checkout.description" style={s.mt1} />}
        <FineDots style={s.mv3} />
        <PaymentSchedule loading={loading} onPress={openPaymentCalculator} />
        <RepaymentDetails loading={loading} />
        {hasPaymentMethod || loading ? <InStorePayment loading={loading} /> : <InStoreNoPayment />}
      </ScrollView>
    </SafeAreaView>
  );
};
