import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { closeButton } from '#/core/navigation/closeButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  fadeModal,
  type GetOptions,
  noGesture,
  profileCard,
  slide,
  slideWithHeader,
  whiteCard,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { slideUpTransition } from '#/core/navigation/transitions';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';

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

const closeBillingError = () => {
  amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_PAYMENT_DECLINE_CLOSE_BUTTON_CLICK);
  leaveToShop();
};

const openManagement = () => NavigationService.navigate('membershipManagement');

export const membershipRoutes = {
  membershipSignUpScreen: mainRoute(risingPage, () =>
    import('./signUp/MembershipSignUp').then(file => file.MembershipSignUp),
  ),
  membershipIneligibleScreen: mainRoute(risingPage, () =>
    import('./signUp/MembershipCrestCardIneligibleScreen').then(
      file => file.MembershipCrestCardIneligibleScreen,
    ),
  ),
  membershipFrozenCredit: closedToLinks(
    mainRoute(deadEnd(leaveToShop), () =>
      import('./billing/MembershipFrozenCredit').then(file => file.MembershipFrozenCredit),
    ),
  ),
  membershipConfirmPurchase: closedToLinks(
    mainRoute(step, () =>
      import('./billing/MembershipConfirmPurchase').then(file => file.MembershipConfirmPurchase),
    ),
  ),
  membershipBillingStatus: mainRoute(step, () =>
    import('./billing/MembershipBillingStatus').then(file => file.MembershipBillingStatus),
  ),
  membershipBillingError: closedToLinks(
    mainRoute(deadEnd(closeBillingError), () =>
      import('./billing/MembershipBillingError').then(file => file.MembershipBillingError),
    ),
  ),
  membershipBillingTimeout: closedToLinks(
    mainRoute(withoutWayBack, () =>
      import('./billing/MembershipBillingTimeout').then(file => file.MembershipBillingTimeout),
    ),
  ),
  membershipConfirmation: closedToLinks(
    mainRoute(step, () =>
      import('./billing/MembershipConfirmation').then(file => file.MembershipConfirmation),
    ),
  ),
  membershipWelcome: closedToLinks(
    mainRoute(celebration, () =>
      import('./signUp/MembershipWelcome').then(file => file.MembershipWelcome),
    ),
  ),
  membershipCardUpgrade: closedToLinks(
    mainRoute(celebration, () =>
      import('./signUp/MembershipCardUpgrade').then(file => file.MembershipCardUpgrade),
    ),
  ),
  membershipManagement: mainRoute(profileCard, () =>
    import('./screens/MembershipManagement').then(file => file.MembershipManagement),
  ),
  membershipInvoices: closedToLinks(
    mainRoute(slideWithHeader, () =>
      import('./leaving/MembershipInvoices').then(file => file.MembershipInvoices),
    ),
  ),
  membershipInvoice: closedToLinks(
    mainRoute(slideWithHeader, () =>
      import('./leaving/MembershipInvoice').then(file => file.MembershipInvoice),
    ),
  ),
  membershipCancellation: closedToLinks(
    mainRoute(slideWithHeader, () =>
      import('./leaving/MembershipCancellation').then(file => file.MembershipCancellation),
    ),
  ),
  membershipCancelled: closedToLinks(
    mainRoute(deadEnd(openManagement), () =>
      import('./leaving/MembershipCancelled').then(file => file.MembershipCancelled),
    ),
  ),
};
