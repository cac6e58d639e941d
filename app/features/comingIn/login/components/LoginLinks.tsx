import { type StyleProp, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** What was typed to log in with. */
  identifier: string;
  style?: StyleProp<ViewStyle>;
}

/** The ways on for who can't log in. */
export const LoginLinks = ({ identifier, style }: Props) => {
  const registrationRedesignEnabled = useAppSelector(getRegistrationRedesignV1Enabled);
  const resetPassword = () => {
    NavigationService.navigate('resetPasswordEmailEntry', { resetEmail: identifier });
    amplitudeClient.logEvent('Forgot Password - ForgotPassword - Clicked');
  };
  const register = () =>
    NavigationService.navigate('launch', {
      screen: 'register',
      params: { registrationRedesignEnabled, fromLogin: true },
    });
  return (
    <View style={[s.aifs, style]}>
      <LMBlueLink I18nId="login.passwordReset" onPress={resetPassword} style={s.pv2} />
      <LMBlueLink I18nId="login.register" onPress={register} style={s.pv2} />
    </View>
  );
};
