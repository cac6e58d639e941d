import { analyticsEventNames } from '../analytics/eventNames';
import { amplitudeClient } from '../analytics/facade';
import { navigateToShop } from '../navigation/actions';
import { closeButton } from '../navigation/closeButton';
import { NavigationService } from '../navigation/NavigationService';
import {
  fadeModal,
  type GetOptions,
  noGesture,
  profileCard,
  slide,
  slideWithHeader,
  whiteCard,
} from '../navigation/presets';
import { closedToLinks, mainRoute, unbuilt } from '../navigation/route';
import { slideUpTransition } from '../navigation/transitions';

/** The steps of the sign-up lead on by themselves. */
const step = { ...slide, ...noGesture, headerShown: false, cardStyle: whiteCard };
const risingPage = { ...step, ...slideUpTransition };
const celebration = { ...fadeModal, ...noGesture };

const withoutWayBack: GetOptions = props => ({
  ...slideWithHeader(props),
  ...noGesture,
  headerLeft: () => null,
});

const deadEnd =
  (onClose: () => void): GetOptions =>
  props => ({
    ...withoutWayBack(props),
    presentation: 'modal',
    headerRight: closeButton(onClose),
  });

const leaveToShop = () => NavigationService.dispatch(navigateToShop());

const closeBillingError = () => {
  amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_PAYMENT_DECLINE_CLOSE_BUTTON_CLICK);
  leaveToShop();
};

const openManagement = () => NavigationService.navigate('membershipManagement');

export const membershipRoutes = {
  membershipSignUpScreen: unbuilt(risingPage),
  membershipIneligibleScreen: unbuilt(risingPage),
  membershipFrozenCredit: closedToLinks(unbuilt(deadEnd(leaveToShop))),
  membershipConfirmPurchase: closedToLinks(unbuilt(step)),
  membershipBillingStatus: unbuilt(step),
  membershipBillingError: closedToLinks(unbuilt(deadEnd(closeBillingError))),
  membershipBillingTimeout: closedToLinks(unbuilt(withoutWayBack)),
  membershipConfirmation: closedToLinks(unbuilt(step)),
  membershipWelcome: closedToLinks(unbuilt(celebration)),
  membershipCardUpgrade: closedToLinks(unbuilt(celebration)),
  membershipManagement: mainRoute(profileCard, () =>
    import('./screens/MembershipManagement').then(file => file.MembershipManagement),
  ),
  membershipInvoices: closedToLinks(unbuilt(slideWithHeader)),
  membershipInvoice: closedToLinks(unbuilt(slideWithHeader)),
  membershipCancellation: closedToLinks(unbuilt(slideWithHeader)),
  membershipCancelled: closedToLinks(unbuilt(deadEnd(openManagement))),
};
