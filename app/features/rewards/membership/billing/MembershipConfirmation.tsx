import { ScrollView, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getFriendlyPlatformName } from '#/core/helpers/platform';
import { sentenceCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { MembershipThumbsUpImage } from '#/core/images/membership/thumbsUp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { useAppDispatch } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import {
  CONFIRM_MEMBERSHIP_REQUEST,
  confirmMembership,
  GET_MEMBERSHIP_STATUS_REQUEST,
} from '../actions';
import { useServiceCard } from '../useServiceCard';

/** After a failure the status is read back. */
const REQUESTS = [CONFIRM_MEMBERSHIP_REQUEST, GET_MEMBERSHIP_STATUS_REQUEST];

const Link = { CardAgreement: 0, PaymentAuthorisation: 1, TermsOfService: 2 };

const openLegalLink = (target: string) => {
  const link = Number(target);
  const { navigate } = NavigationService;
  if (link === Link.TermsOfService) navigate('termsWebView');
  else if (link === Link.CardAgreement) navigate('cardAgreementWebView', { plus: true });
  else navigate('cardAgreementWebView', { plus: true, anchor: 'payment-authorization' });
};

const loader: ViewStyle = { marginTop: -20, marginBottom: -4 };

const Approval = ({ hasWalletToken }: { hasWalletToken: boolean }) => {
  const dispatch = useAppDispatch();
  const isConfirming = useIsLoading(REQUESTS, true);
  const buttonText = t('membership.confirmation.cta');

  const submit = () => {
    amplitudeClient.logEvent(analyticsEventNames.MEMBERSHIP_CONFIRM_JOIN_NOW_BUTTON_CLICK);
    dispatch(confirmMembership());
  };
  return (
    <>
      <ScrollView contentContainerStyle={[s.ph3, s.pv3]} style={s.flx_i}>
        <LMTitleText I18nId="membership.confirmation.title" />
        <LMText
          I18nId={`membership.confirmation.description.${hasWalletToken ? 'card' : 'noCard'}`}
          interpolationValues={{ platform: getFriendlyPlatformName(), buttonText }}
          style={[s.f5, s.mt3]}
        />
        <MembershipThumbsUpImage style={[s.asfe, s.mt4]} />
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          buttonV2
          I18nId="membership.confirmation.cta"
          disabled={isConfirming}
          loading={isConfirming}
          onPress={submit}
          style={s.mb3}
          textStyle={s.f6}
        />
        <SmallPrint
          html={t('membership.confirmation.termsAndConditions', {
            cardAgreementLink: Link.CardAgreement,
            paymentAuthorisationLink: Link.PaymentAuthorisation,
            termsAndConditionsLink: Link.TermsOfService,
            repayment: sentenceCase(t('repayment')),
            buttonText,
          })}
          onLinkPress={openLegalLink}
        />
      </View>
    </>
  );
};

/** The fee is paid: the consumer accepts the card. */
export const MembershipConfirmation = () => {
  const hasWalletToken = useServiceCard();
  const isLoading = useIsLoading(getLumoraCardRoutine.REQUEST);
  useBackButton();
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
      <View style={s.ph3}>
        <LMProgressHeader totalSteps={6} currentStep={3} shrinkTitle title="" />
      </View>
      {isLoading ? (
        <View aria-busy style={[s.aic, s.pt5]}>
          <LMLoadingLogo width={24} style={loader} />
        </View>
      ) : (
        <Approval hasWalletToken={hasWalletToken} />
      )}
    </SafeAreaView>
  );
};
