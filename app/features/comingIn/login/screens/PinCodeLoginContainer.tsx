import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMPinCodeContainer } from '#/core/sharedComponents/codes/LMPinCodeContainer';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { pinCodeLogin } from '#/features/comingIn/auth/actions';
import { getIsFetchingAuth } from '#/features/comingIn/auth/selectors';
import { BiometricsIconButtonSmall } from '#/features/comingIn/biometrics/components/BiometricsIconButtonSmall';
import { useBiometricsStatus } from '#/features/comingIn/biometrics/useBiometricsStatus';

interface Props {
  heading?: string;
  subHeading?: string;
}

/** The login with a PIN. A wrong one brings it back under another heading. */
export const PinCodeLoginContainer = ({
  heading = t('login.header'),
  subHeading = t('login.pinCodeLoginContainer.subHeading'),
}: Props) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(getIsFetchingAuth);
  const { isBiometricsLoginAvailable } = useBiometricsStatus();
  // The launch screen underneath has the other ways to log in.
  const leave = () => {
    NavigationService.goBack();
    amplitudeClient.logEvent('Forgot Password - ForgotCode - Clicked');
  };
  return (
    <LMPinCodeContainer
      heading={heading}
      subHeading={subHeading}
      isLoading={isLoading}
      isWrongPin={heading === t('login.pinCodeLoginContainer.incorrectPin')}
      isWelcomeBack={heading === t('login.header')}
      onPinFilled={pin => dispatch(pinCodeLogin(pin))}
      backComponent={
        <View style={[s.flx_row, s.aic, s.jcc, s.pv3]}>
          <LMText
            I18nId="login.pinCodeLoginContainer.forgotCode"
            accessibilityRole="button"
            onPress={leave}
            style={[s.f5, s.b, s.flx_i, s.pv2, isBiometricsLoginAvailable ? [s.tr, s.pr3] : s.tc]}
          />
          <BiometricsIconButtonSmall originScreen="pinCodeLogin" />
        </View>
      }
    />
  );
};
