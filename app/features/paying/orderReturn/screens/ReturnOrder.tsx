import { amplitudeClient } from '#/core/analytics/facade';
import { useViewEvent } from '#/core/analytics/useViewEvent';
import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { ChoiceRow } from '#/core/sharedComponents/rows/ChoiceRow';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { isGhostCardOrder } from '#/features/paying/orders/orderHelpers';
import type { ReturnStepProps } from '../types';

export const ReturnOrder = ({ order }: ReturnStepProps) => {
  useViewEvent('Viewed Returning an order - V2');
  const hasCard = useAppSelector(getLumoraCardEnabled);
  const offersInStore = hasCard && !isGhostCardOrder(order);

  const byMail = () => {
    NavigationService.navigate('returnByMail', { order });
    amplitudeClient.logEvent('Order - Returning by mail - V2');
  };
  const inStore = () => {
    NavigationService.navigate('lumoraCardReturnOrderModal', { orderId: order.id });
    amplitudeClient.logEventWithProps('Order - Returning in-store - V2', {
      context: 'returnOrder',
    });
  };

  return (
    <StepPage
      titleId="orders.return.title"
      button={hasCard ? null : <StepButton I18nId="orders.return.continue" onPress={byMail} />}
    >
      <LMText I18nId="orders.return.text1" style={s.f5} />
      {offersInStore ? <LMText I18nId="orders.return.text2" style={[s.f5, s.mt3]} /> : null}
      {hasCard ? (
        <>
          <LMText
            I18nId="orders.return.question"
            accessibilityRole="header"
            style={[s.f4, s.b, s.mt4, s.mb3]}
          />
          <ChoiceRow I18nId="orders.return.returningByMail" onPress={byMail} />
        </>
      ) : null}
      {offersInStore ? (
        <ChoiceRow I18nId="orders.return.returningInStore" onPress={inStore} />
      ) : null}
    </StepPage>
  );
};
