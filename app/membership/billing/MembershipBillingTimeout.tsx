import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { MembershipErrorImage } from '../../images/membership/error';
import { navigateToShop } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch } from '../../state/hooks';
import { s } from '../../styles/tachyons';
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
