import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { isLargePhone } from '#/core/helpers/screen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCountryCode } from '#/core/requests/context';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { HelpAndTerms, openTerms } from './HelpAndTerms';

interface Props {
  /** Some pages promise what the terms limit. */
  showsEligibility: boolean;
  onLeave: () => void;
}

/** The ways on from the carousel. */
export const CarouselPanel = ({ showsEligibility, onLeave }: Props) => {
  const registrationRedesignEnabled = useAppSelector(getRegistrationRedesignV1Enabled);
  const register = () => {
    onLeave();
    NavigationService.navigate('launch', {
      screen: 'register',
      params: { registrationRedesignEnabled },
    });
    amplitudeClient.logEvent('Tapped "Create an account"');
  };
  const logIn = () => {
    onLeave();
    NavigationService.navigate('launch', { screen: 'login' });
    amplitudeClient.logEvent('Tapped "log in"');
  };
  return (
    <SafeAreaView
      edges={['bottom']}
      style={[s.bg_white, s.ph3, isLargePhone ? s.pt4 : s.pt3, s.pb2, styles.panel]}
    >
      <LMButton
        type="primary-dark"
        semiRounded
        buttonV2
        I18nId="launch.createAnAccount"
        testID="register"
        onPress={register}
      />
      <LMText
        I18nId="launch.loginInstead"
        accessibilityRole="button"
        testID="logIn"
        onPress={logIn}
        style={[s.f5, s.b, s.tc, s.underline, s.asc, s.pv3]}
      />
      {getCountryCode() === 'GB' ? (
        <View
          aria-hidden={!showsEligibility}
          style={[showsEligibility ? s.o_100 : s.o_0, styles.terms]}
        >
          <LMText
            I18nId="launch.taglines.onboardingTaC"
            onPress={showsEligibility ? openTerms : undefined}
            style={[s.f7, s.tc, s.copyGray]}
          />
        </View>
      ) : null}
      <HelpAndTerms color={palette.copyGray} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  terms: { paddingBottom: 4 },
});
