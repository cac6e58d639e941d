/*
 * Assigns main routes to shared looks, so that changing one preset or helper changes its whole
 * group. The helpers call a preset with the screen's props and then override single fields.
 * profileCard is the base of profileCardNamed and profileForm, and a change to it reaches the
 * routes of all three. Most entries only name a look; the few written out in place add a title, a
 * button or other options. Helpers that translate text do so inside the options function, when the
 * navigator asks for options, not when this module loads.
 */
import { StackActions } from '@react-navigation/native';

import { NewTicketButton } from '../../helpCentre/components/NewTicketButton';
import { t } from '../../i18n/I18n';
import { getBackButton } from '../../navigation/backButtons';
import { closeButton } from '../../navigation/closeButton';
import { headerConfig, onboardingNavigationOptions } from '../../navigation/headerConfig';
import { NavigationService } from '../../navigation/NavigationService';
import {
  cardWithHeader,
  fadeModal,
  type GetOptions,
  headerCard,
  legalPage,
  noGesture,
  type RouteOptions,
  slideWithCloseButton,
  slideWithHeader,
  timedSheet,
} from '../../navigation/presets';
import type { MainRouteName } from '../../navigation/routeParams';
import { backLabel } from './backLabel';

/**
 * The animation follows the spread, so it wins over any that cardWithHeader or the stack's
 * fadeModal sets. The picker and confirm steps of the pay-day group use it.
 */
const alwaysAnimatedCard: RouteOptions = props => ({
  ...cardWithHeader(props),
  animation: 'default',
});

/** The header holds the way back alone; a title names this screen in the next one's back button. */
const profileCard: GetOptions = props => ({ ...headerCard(props), headerTitle: () => null });

/**
 * Called with a title id while the table is built, it returns the function that the navigator
 * calls later with props. For updateProfile the title becomes the text of
 * 'consumer.profileTab.details': its own header shows no title, but a screen opened on top of it
 * can show that text in its back button.
 */
const profileCardNamed =
  (titleId: string): RouteOptions =>
  props => ({ ...profileCard(props), ...backLabel(titleId) });

/**
 * Differs from profileCard only in headerLeft, which is made from this screen's navigation object
 * and must follow the spread to take effect.
 */
const profileForm: RouteOptions = props => ({
  ...profileCard(props),
  headerLeft: getBackButton(props.navigation),
});

/**
 * Rebuilds the stack so that going back from updateProfile leads to profile. With tabRoot, a form
 * and the success screen on the stack, popToTop leaves tabRoot, and the two calls then add profile
 * and updateProfile in that order. Without the first step the form would stay underneath; with the
 * last two swapped, profile would end on top.
 */
const toProfileDetails = () => {
  NavigationService.dispatch(StackActions.popToTop());
  NavigationService.navigate('profile');
  NavigationService.navigate('updateProfile');
};

/**
 * headerConfig is spread after headerCard, so its fields win where both set one. The type is
 * GetOptions because zendeskHelpCenter calls this function, while RouteOptions also allows a plain
 * object that can't be called.
 */
const helpPage: GetOptions = props => ({
  ...headerCard(props),
  ...headerConfig(props),
  headerTitleAlign: 'center',
});

/** How the main tree opens the screens that come in groups: each group shares one look. */
export const groupOptions = {
  // Order detail, payments and returns
  orderPpaWebview: cardWithHeader,
  orderPaymentMain: cardWithHeader,
  orderConsumerLendingPayment: cardWithHeader,
  orderChangePaymentMethod: cardWithHeader,
  agreementChangePaymentMethod: cardWithHeader,
  orderInstallmentPayment: cardWithHeader,
  orderInstallmentConsumerLendingPayment: cardWithHeader,
  refundsOrphanRefund: cardWithHeader,
  refundsOrphanOrder: cardWithHeader,
  refundsOrphanResult: cardWithHeader,
  recurringPaymentsList: cardWithHeader,
  recurringPaymentsDetails: cardWithHeader,
  orderMain: cardWithHeader,
  paymentReschedulerConsumerLending: cardWithHeader,
  purchaseAgreementMain: cardWithHeader,
  selectReason: cardWithHeader,
  disputeDetails: cardWithHeader,
  merchantContact: cardWithHeader,
  nonReceiptReason: cardWithHeader,
  chooseAmount: cardWithHeader,
  uploadContainer: cardWithHeader,
  describeProblem: cardWithHeader,
  reportResult: cardWithHeader,
  reportFailure: cardWithHeader,
  disputeResult: cardWithHeader,
  rejectReason: cardWithHeader,
  returnOrder: cardWithHeader,
  returnMoneyOrder: cardWithHeader,
  returnByMail: cardWithHeader,
  returnResult: cardWithHeader,
  returnDetails: cardWithHeader,
  paymentReschedulingUnavailableNew: cardWithHeader,
  paymentReschedulerNew: cardWithHeader,

  // Pay-day alignment
  alignPayDayDrawer: timedSheet,
  alignPayDayDeleteDrawer: timedSheet,
  alignPayDayDone: timedSheet,
  alignPayDayError: timedSheet,
  alignPayDayPicker: alwaysAnimatedCard,
  alignPayDayConfirm: alwaysAnimatedCard,

  // Profile and settings
  inboxNotifications: profileCard,
  updateProfile: profileCardNamed('consumer.profileTab.details'),
  // The swipe and the header's back button are both taken away, since either would return to the
  // screen beneath. The close button is the way on that the header offers, and it runs
  // toProfileDetails.
  reactivationSuccessContainer: props => ({
    ...profileCard(props),
    ...noGesture,
    // A function that returns null is needed here: with headerLeft undefined, the navigator would
    // draw its default back button.
    headerLeft: () => null,
    headerRight: closeButton(toProfileDetails),
  }),
  reactivationFormVerify: profileCard,
  deactivationFormVerify: profileCard,
  deactivationFormContainer: profileCard,
  deactivationContactUsContainer: profileCard,
  deactivationErrorUpcomingOrder: profileCard,
  deactivationErrorOutstandingBalance: profileCard,
  membershipManagement: profileCard,
  loginSettings: profileCardNamed('consumer.profileTab.loginSettings'),
  privacySettings: profileCard,
  privacyPolicy: profileCard,
  legal: profileCard,
  cookiesPolicy: legalPage,
  communicationPreference: profileCardNamed('consumer.profileTab.communicationSettings'),
  // profileCard's headerTitle still draws nothing, so this title is not seen in the screen's own
  // header. It only names the screen for the back button of the next one.
  debugFeatureFlags: props => ({ ...profileCard(props), title: 'Set overrides' }),
  paymentMethods: profileCardNamed('consumer.profileTab.payments'),
  paymentDetails: profileCard,
  addCard: profileCard,
  reportCardContainer: profileCard,
  bankAccountErrorEligibility: profileCard,
  addBankAccount: profileCard,
  bankAccountErrorAddBank: profileCard,
  updateEmailV2: profileCard,
  updateMobileV2: profileCard,
  flightEligibilityCriteria: profileCard,
  codepush: profileCard,
  favorites: profileCard,
  updateVerificationStepV2: profileCard,
  manageLogin: profileCard,
  // The onboarding options come last and win over the profile look. The route opens the same
  // component as pinCodeRegistration.
  pinCodeEnable: props => ({ ...profileCard(props), ...onboardingNavigationOptions }),
  updateAddressV2: profileForm,
  addDeliveryAddressForm: profileForm,
  addDeliveryAddress: profileForm,
  updateDeliveryAddress: profileForm,
  updateFrequentFlyer: profileForm,
  inStoreSettingsScreen: profileForm,
  // Takes the whole helpPage look, centred title included, and adds its own title and button. The
  // text is translated each time the options are worked out.
  zendeskHelpCenter: props => ({
    ...helpPage(props),
    title: t('helpSupport.title'),
    headerRight: () => <NewTicketButton />,
  }),
  zendeskHelpArticle: helpPage,

  // Legal pages
  termsWebView: legalPage,
  loyaltyTermsWebView: legalPage,
  privacyWebView: legalPage,
  crpWebView: legalPage,
  optOutWebView: legalPage,
  installmentAgreementWebView: legalPage,
  reduceLimitArticleWebView: legalPage,
  changeNameArticleWebView: legalPage,
  cardAgreementWebView: legalPage,
  accountDisclosureWebView: legalPage,
  bankAgreementWebView: legalPage,
  termsModal: legalPage,
  cardSolicitationDisclosureWebView: legalPage,
  cashbackTermsWebView: legalPage,

  // Service card
  lumoraCardTutorial: fadeModal,
  lumoraCardAddToWallet: fadeModal,
  lumoraCardSMSVerification: fadeModal,
  cardProvisionScanFailure: fadeModal,
  lumoraCardHowItWorks: fadeModal,
  cashbackHowItWorks: fadeModal,
  lumoraCardSearchModal: fadeModal,
  shopModalStack: fadeModal,
  lumoraCardInStoreMerchant: fadeModal,
  lumoraCardCategoryScreen: fadeModal,
  lumoraCardInStoreCheckout: fadeModal,
  lumoraCardPaymentList: fadeModal,
  lumoraCardAddNewCard: fadeModal,
  lumoraCardPPAContainer: fadeModal,
  lumoraCardPPAContainerWithHook: fadeModal,
  lumoraCardPinNativeContainer: fadeModal,
  lumoraCardPinWebViewContainer: fadeModal,
  lumoraCardAddCardSuccessModal: fadeModal,
  lumoraCardPaymentSuccessModal: fadeModal,
  lumoraCardCVV: fadeModal,
  lumoraCardRemoveCardModal: fadeModal,
  lumoraCardLocationScreen: fadeModal,
  cashbackOfferDetailScreen: fadeModal,
  cashbackOptInModal: fadeModal,
  cashbackOffersListScreen: fadeModal,
  cashbackOptOutBottomSheet: fadeModal,
  cashbackOptOutConfirmed: fadeModal,
  cashbackLocationsBottomSheet: fadeModal,
  lumoraCardAddCardForMembershipError: fadeModal,
  lumoraCardServicesBottomSheet: fadeModal,

  // Bank accounts
  bankAccountErrorAccountSelectGeneric: slideWithCloseButton,
  bankAccountErrorAccountSelectNoAccounts: slideWithCloseButton,
  selectBankAccount: slideWithCloseButton,
  bankAccountSuccessAccountSelect: slideWithCloseButton,
  bankAccountPaymentSuccessPending: slideWithCloseButton,

  // Membership
  membershipSignUpScreen: slideWithHeader,
  membershipFrozenCredit: slideWithHeader,
  membershipConfirmPurchase: slideWithHeader,
  membershipConfirmation: slideWithHeader,
  membershipCancellation: slideWithHeader,
  membershipCancelled: slideWithHeader,
  membershipBillingStatus: slideWithHeader,
  membershipBillingError: slideWithHeader,
  membershipBillingTimeout: slideWithHeader,
  membershipInvoices: slideWithHeader,
  membershipInvoice: slideWithHeader,
  membershipIneligibleScreen: slideWithHeader,

  // Identity confirmation
  idvConfirmInfo: slideWithHeader,
  idvChangeDetails: slideWithHeader,
  idvWhyThis: slideWithHeader,
  idvResult: slideWithHeader,
  idvTryAgain: slideWithHeader,
  idvError: slideWithHeader,
} satisfies Partial<Record<MainRouteName, RouteOptions>>;
