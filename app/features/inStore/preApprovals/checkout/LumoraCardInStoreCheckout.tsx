import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { useFontScale } from '#/core/styles/fontScale';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { hasCards } from '#/features/paying/cards/selectors';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import { FineDots } from '../FineDots';
import { getContractOnShow } from './getContractOnShow';
import { InStoreNoPayment } from './InStoreNoPayment';
import { InStorePayArea } from './InStorePayArea';
import { InStorePayment } from './InStorePayment';
import { PaymentSchedule, RepaymentDetails } from './PaymentSchedule';
import { useCheckout } from './useCheckout';

export const LumoraCardInStoreCheckout = () => {
  // Large words would leave no room above it.
  const isPinned = useFontScale() < 1.4;
  const { isCardAdded, loading } = useCheckout();
  const isGB = useAppSelector(getCountryCode) === 'GB';
  const hasPaymentMethod = useAppSelector(state => isTindlePayAvailable(state) || hasCards(state));
  const repaymentContract = useAppSelector(getContractOnShow);

  if (!isCardAdded) return <LMLoadingContainer isLoading />;

  const openPaymentCalculator = () => {
    amplitudeClient.logEvent(analyticsEventNames.CALCULATOR_CARD_CLICK);
    NavigationService.navigate('paymentCalculatorScreen', { repaymentContract });
  };

  const canPay = hasPaymentMethod || loading;
  const payArea = canPay ? <InStorePayArea loading={loading} /> : null;
  return (
    <StepPage button={isPinned ? payArea : null}>
      <LMTitleText I18nId="POS.card.inStore.checkout.title" style={s.mt2} />
      {isGB ? null : <LMText I18nId="POS.card.inStore.checkout.description" style={s.mt1} />}
      <FineDots style={s.mv3} />
      <PaymentSchedule loading={loading} onPress={openPaymentCalculator} />
      <RepaymentDetails loading={loading} />
      {canPay ? <InStorePayment loading={loading} /> : <InStoreNoPayment />}
      {isPinned ? null : <View style={s.mt3}>{payArea}</View>}
    </StepPage>
  );
};
