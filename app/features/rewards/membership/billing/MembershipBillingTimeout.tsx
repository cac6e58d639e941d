import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { MembershipErrorImage } from '#/core/images/membership/error';
import { navigateToShop } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { clearMembershipCheckoutBillingUrl } from '../actions';
import { OutcomePage } from './OutcomePage';

/** A message tells the consumer once the payment is known. */
export const MembershipBillingTimeout = () => {
  const dispatch = useAppDispatch();
  const leave = () => {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_PAYMENT_TIMEOUT_BACK_TO_SHOP_CLICK);
    dispatch(clearMembershipCheckoutBillingUrl());
    NavigationService.dispatch(navigateToShop());
  };
  return (
    <OutcomePage group="membership.billingTimeout" onButtonPress={leave}>
      <LMText I18nId="membership.billingTimeout.information" style={[s.f5, s.b, s.mt3]} />
      <MembershipErrorImage style={[s.asc, s.mv5]} />
    </OutcomePage>
  );
};
