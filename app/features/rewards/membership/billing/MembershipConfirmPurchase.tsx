import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getMembershipSignupBypass } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMStatusBar } from '#/core/sharedComponents/progress/LMStatusBar';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { openLinkingURL } from '#/features/service/links/openUrl';
import * as actions from '../actions';
import { MEMBERSHIP_STATUS } from '../constants';
import {
  getBillingCheckoutFormURL,
  getMembershipEligiblePlan,
  getMembershipPrice,
  getMembershipStatus,
} from '../selectors';
import type { MembershipPlan } from '../types';
import { MembershipDottedLine } from './Reasons';

const Link = {
  AccountDisclosure: 0,
  BankAgreement: 1,
  TermsOfService: 2,
  CardAgreement: 3,
};

const REQUESTS = [
  actions.GET_MEMBERSHIP_BILLING_CHECKOUT_URL_REQUEST,
  actions.POST_MEMBERSHIP_STATUS_REQUEST,
  actions.GET_MEMBERSHIP_STATUS_REQUEST,
];

const openLegalLink = (target: string) => {
  const { navigate } = NavigationService;
  switch (Number(target)) {
    case Link.AccountDisclosure:
      return navigate('accountDisclosureWebView');
    case Link.BankAgreement:
      return navigate('bankAgreementWebView');
    case Link.CardAgreement:
      return navigate('cardAgreementWebView', { plus: false });
    default:
      return navigate('termsWebView');
  }
};

/** Unlike the sign-up, this is also where who has cancelled joins again. */
const useRouting = () => {
  const status = useAppSelector(getMembershipStatus);
  const route = () => {
    const { navigate, navigateReplace } = NavigationService;
    switch (status) {
      case MEMBERSHIP_STATUS.ACTIVE:
        return navigate('walletTab');
      case MEMBERSHIP_STATUS.ACTIVE_PENDING_CONFIRMATION:
        return navigate('membershipConfirmation');
      case MEMBERSHIP_STATUS.PAYMENT_OVERDUE:
      case MEMBERSHIP_STATUS.PENDING_CANCELLATION:
        // Who goes back from there would be led there again.
        return navigateReplace({ routeName: 'membershipManagement', params: undefined });
      case MEMBERSHIP_STATUS.INELIGIBLE:
      case MEMBERSHIP_STATUS.ADMIN_CANCELLED:
        return navigate('stores');
      default:
        return undefined;
    }
  };
  useWhileFocused(route, status);
};

const Terms = ({ plan }: { plan: MembershipPlan }) => {
  const price = useAppSelector(getMembershipPrice);
  return (
    <>
      <LMText
        I18nId="membership.confirmPurchase.subtitle"
        interpolationValues={{ appName: plan.name, price: plan.price }}
        style={[s.f4, s.b, s.mt3]}
      />
      <MembershipDottedLine />
      <SmallPrint
        html={t('membership.confirmPurchase.termsAndConditions', {
          price: formatMoney(price),
          priceDescription: plan.price,
          accountDisclosureLink: Link.AccountDisclosure,
          bankAgreementLink: Link.BankAgreement,
          termsAndConditionsLink: Link.TermsOfService,
          cardAgreementLink: Link.CardAgreement,
        })}
        onLinkPress={openLegalLink}
      />
    </>
  );
};

export const MembershipConfirmPurchase = () => {
  const dispatch = useAppDispatch();
  const plan = useAppSelector(getMembershipEligiblePlan);
  const url = useAppSelector(getBillingCheckoutFormURL);
  const isBypassed = useAppSelector(getMembershipSignupBypass);
  const isPriceKnown = parseFloat(plan?.priceValue?.amount ?? '') >= 0;
  const isLoading = useIsLoading(REQUESTS, true);
  useBackButton();
  useRouting();

  useEffect(() => {
    if (!url) dispatch(actions.getMembershipCheckoutBillingUrl());
  }, [dispatch, url]);

  const pay = () => {
    if (isBypassed) {
      dispatch(actions.postMembershipStatus({ original_transaction_id: '' }));
      return;
    }
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_PAY_NOW_BUTTON_CLICK);
    openLinkingURL({
      url: url ?? '',
      hideBrowserMenuAndControls: true,
      // The page may have been paid on, and closed before it led back.
      onBrowserClose: () => void dispatch(actions.getMembershipStatus()),
    });
  };

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
      <LMStatusBar barStyle="dark-content" />
      <View style={s.ph3}>
        <LMProgressHeader
          totalSteps={6}
          currentStep={2}
          shrinkTitle
          title=""
          onCloseButton={leaveToShop}
        />
      </View>
      <ScrollView contentContainerStyle={s.pa3} style={s.flx_i}>
        <LMTitleText I18nId="membership.confirmPurchase.title" />
        <LMText I18nId="membership.confirmPurchase.description" style={[s.f4, s.mt3]} />
        {plan ? <Terms plan={plan} /> : null}
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          buttonV2
          I18nId="membership.confirmPurchase.cta"
          // Nobody agrees to a price that isn't known.
          disabled={!url || !isPriceKnown}
          loading={isLoading}
          onPress={pay}
          testID="confirmBtn"
          textStyle={s.f6}
        />
      </View>
    </SafeAreaView>
  );
};
