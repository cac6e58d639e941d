import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { ReportStepProps } from '../types';

export const MerchantContact = ({ order }: ReportStepProps) => {
  const goBack = useGoBack();
  const confirm = () => {
    amplitudeClient.logEvent(
      'Order - Report Problem PRODUCT_NOT_RECEIVED Confirmed contact merchant',
    );
    NavigationService.navigate('nonReceiptReason', { order });
  };
  return (
    <StepPage
      titleId="orders.reportProblem.merchantQuestion"
      button={
        <>
          <StepButton I18nId="orders.reportProblem.continue" onPress={confirm} style={s.mb3} />
          <LMBlueLink I18nId="orders.reportProblem.cancel" onPress={goBack} style={s.tc} />
        </>
      }
    >
      <LMText I18nId="orders.reportProblem.merchantHint" style={s.f5} />
    </StepPage>
  );
};
