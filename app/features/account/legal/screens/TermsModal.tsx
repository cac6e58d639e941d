import { View } from 'react-native';

import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { I18n } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMModalWrapper } from '#/core/sharedComponents/containers/LMModalWrapper';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { termsApproved } from '#/features/account/consumer/actions';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { getCRPEnabled } from '#/features/comingIn/register/selectors';
import { styleLegalBlurb } from '../components/styleLegalBlurb';
import { getLegalBlurb } from '../getLegalBlurb';

interface Props {
  /** Of an identity check. Without it, the terms are those of a sign-up. */
  onContinue?: () => void;
}

export const TermsModal = ({ onContinue }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const countryCode = useAppSelector(getCountryCode);
  const crpEnabled = useAppSelector(getCRPEnabled);

  const agree = useAnswerOnce(() => {
    amplitudeClient.logEventWithProps('Terms - Agree - Clicked', {
      terms: onContinue ? 'id check' : 'reg',
    });
    if (onContinue) {
      analyticsTracker.trackEvent('id_check_terms_accepted');
      onContinue();
      goBack();
      return;
    }
    analyticsTracker.fbTrackEvent('reg_terms_accepted');
    analyticsTracker.fbTrackEvent('gtag_reg_terms_accepted');
    // The flow that waits for this closes the modal.
    dispatch(termsApproved());
  });
  const disagree = () => {
    amplitudeClient.logEvent('Terms - Disagree - Clicked');
    goBack();
  };

  return (
    <LMModalWrapper showCloseButton={false}>
      <View style={[s.bg_primary, s.pa4]}>
        <LMLogo style={[s.asc, s.w_60, s.mb4]} />
        <LMText style={[s.f5, s.mb4]}>
          {getLegalBlurb(styleLegalBlurb(), countryCode, I18n.currentLocale(), crpEnabled)}
        </LMText>
        <LMButton
          semiRounded
          type="transparent-dark"
          I18nId="sharedComponents.termsAgree"
          testID="agreeToTerms"
          onPress={agree}
        />
        <LMBlueLink
          I18nId="sharedComponents.termsDisagree"
          onPress={disagree}
          style={[s.tc, s.black, s.pt3]}
        />
      </View>
    </LMModalWrapper>
  );
};
