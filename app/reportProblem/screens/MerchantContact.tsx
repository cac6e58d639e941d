/*
 * Asks whether the merchant has been contacted before a report of missing goods goes on.
 * Continuing logs the confirmation and opens the reason step; cancelling goes back without
 * logging.
 */
import { amplitudeClient } from '../../analytics/facade';
import { NavigationService } from '../../navigation/NavigationService';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { StepButton } from '../../sharedComponents/buttons/StepButton';
import { StepPage } from '../../sharedComponents/containers/StepPage';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
import type { ReportStepProps } from '../types';

export const MerchantContact = ({ order }: ReportStepProps) => {
  const goBack = useGoBack();
  // Runs on continue only, so the event stands for a consumer who said yes.
  const confirm = () => {
    amplitudeClient.logEvent(
      'Order - Report Problem PRODUCT_NOT_RECEIVED Confirmed contact merchant',
    );
    // The order travels as a route parameter, and the next step depends on getting it from here,
    // as nothing is put in the store.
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
