import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { environment } from '#/core/config/environment';
import {
  getIsFlexEnabled,
  getIsOnboardingDisabled,
  getRegistrationRedesignV1Enabled,
} from '#/core/featureFlags/selectors';
import { showOnboardingModel } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHelpButton } from '#/core/sharedComponents/buttons/LMHelpButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { BiometricsIconButton } from '#/features/comingIn/biometrics/components/BiometricsIconButton';
import { getIsFetching, getLaunchError } from '#/features/comingIn/launch/selectors';
import { clearFirstLaunchPrompts } from '../clearFirstLaunchPrompts';
import { HelpAndTerms } from '../components/HelpAndTerms';
import { useDeviceInfoAlert } from '../useDeviceInfoAlert';

const testButtons = environment.isTest
  ? [{ text: 'Clear flags - First launch prompts', onPress: clearFirstLaunchPrompts }]
  : [];

const HelpButton = () => {
  const openCarousel = () => {
    amplitudeClient.logEvent('Onboarding - Question mark - Clicked');
    NavigationService.dispatch(showOnboardingModel());
  };
  return (
    <LMHelpButton
      type="outline"
      size={24}
      color={palette.black}
      onPress={openCarousel}
      style={s.asfe}
    />
  );
};

/** The first screen of who isn't signed in. */
export const LaunchContainer = () => {
  const isLoading = useAppSelector(getIsFetching);
  const errorMessage = useAppSelector(getLaunchError);
  const isFlexEnabled = useAppSelector(getIsFlexEnabled);
  const isOnboardingDisabled = useAppSelector(getIsOnboardingDisabled);
  const registrationRedesignEnabled = useAppSelector(getRegistrationRedesignV1Enabled);
  const pressLogo = useDeviceInfoAlert(testButtons);

  const logIn = () => {
    NavigationService.navigate('login');
    amplitudeClient.logEvent('Onboarding - Login - Clicked');
  };
  const register = () => {
    NavigationService.navigate('launch', {
      screen: 'register',
      params: { registrationRedesignEnabled },
    });
    amplitudeClient.logEventWithProps('Onboarding - CreateNewAccount - Clicked', {
      registrationRedesignEnabled,
    });
  };

  return (
    <SafeAreaView style={[s.flx_i, s.bg_primary]}>
      <LMLoadingContainer isLoading={isLoading} style={s.pa0}>
        <ScrollView contentContainerStyle={[s.flx_g1, s.ph4, s.pv3]} alwaysBounceVertical={false}>
          <View style={styles.top}>{isOnboardingDisabled ? null : <HelpButton />}</View>
          <View style={[s.flx_g1, s.jcc, s.pv4]}>
            <LMLogo onPress={pressLogo} style={[s.asc, s.w_80]} />
            <LMText I18nId="launch.tagline.1" style={[s.f4, s.b, s.tc, s.mt4]} />
            {isFlexEnabled ? null : (
              <LMText I18nId="launch.tagline.2" style={[s.f4, s.tc, s.mt1]} />
            )}
          </View>
          {errorMessage ? <LMText style={[s.f5, s.b, s.tc, s.mb3]}>{errorMessage}</LMText> : null}
          <LMButton
            semiRounded
            type="primary"
            I18nId="launch.login"
            testID="logIn"
            onPress={logIn}
            style={[s.bg_white, s.b__white]}
          />
          <LMButton
            semiRounded
            type="primary-dark"
            I18nId="launch.register"
            testID="register"
            onPress={register}
            style={s.mt3}
          />
          <View style={s.mv3}>
            <BiometricsIconButton originScreen="launch" />
          </View>
          <HelpAndTerms />
        </ScrollView>
      </LMLoadingContainer>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({ top: { minHeight: 24 } });
