import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMCardIcon } from '#/core/icons/LMCardIcon';
import { MoneyTransferIcon } from '#/core/icons/MoneyTransferIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch } from '#/core/state/hooks';
import { clearMembershipCheckoutBillingUrl } from '../actions';
import { OutcomePage } from './OutcomePage';
import { Reason, Reasons } from './Reasons';

const INFORMATION = 'membership.billingError.information';

export const MembershipBillingError = () => {
  const dispatch = useAppDispatch();
  const tryAgain = () => {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_PAYMENT_DECLINE_TRY_AGAIN_CLICK);
    dispatch(clearMembershipCheckoutBillingUrl());
    NavigationService.navigate('membershipConfirmPurchase');
  };
  return (
    <OutcomePage group="membership.billingError" onButtonPress={tryAgain}>
      <Reasons titleId={`${INFORMATION}.title`}>
        <Reason
          icon={<LMCardIcon size={16} />}
          titleId={`${INFORMATION}.cardDetails.title`}
          description={`${INFORMATION}.cardDetails.description`}
        />
        <Reason
          icon={<MoneyTransferIcon size={16} />}
          titleId={`${INFORMATION}.sufficientFunds.title`}
          description={`${INFORMATION}.sufficientFunds.description`}
        />
      </Reasons>
    </OutcomePage>
  );
};
