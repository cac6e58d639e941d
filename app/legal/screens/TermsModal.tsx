/*
 * Asks the consumer to agree to the legal terms, either during a sign-up or within an identity
 * check. The presence of onContinue decides which of the two it is, and with it the analytics
 * events and the way the modal closes. For an identity check the modal calls back and closes
 * itself; for a sign-up it dispatches termsApproved and leaves the closing to the waiting flow.
 * The close button is hidden, so the two controls below the text give the answer.
 */
import { View } from 'react-native';

import { amplitudeClient, analyticsTracker } from '../../analytics/facade';
import { termsApproved } from '../../consumer/actions';
import { getCountryCode } from '../../consumer/selectors';
import { I18n } from '../../i18n/I18n';
import { useAnswerOnce } from '../../launch/useAnswerOnce';
import { getCRPEnabled } from '../../register/selectors';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMModalWrapper } from '../../sharedComponents/containers/LMModalWrapper';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMLogo } from '../../sharedComponents/logos/LMLogo';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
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
    // The identity check ends here: the return keeps the sign-up events and termsApproved from
    // going out for someone who is only confirming who they are.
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
  // Refusing only logs and goes back. Neither onContinue nor termsApproved is used, so a flow that
  // waits for approval gets no answer from here.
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
