import { Pressable, StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { BiometricsIcon } from '#/core/icons/BiometricsIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LOGIN_WITH_BIOMETRICS, loginWithBiometrics } from '../actions';
import { getBiometricInputBlurb } from '../texts';
import { useBiometricsStatus } from '../useBiometricsStatus';

interface Props {
  originScreen: string;
}

const ICON_SIZE = 80;
const styles = StyleSheet.create({ gap: { height: 100 } });

/** Also says why the last biometric login failed. */
export const BiometricsIconButton = ({ originScreen }: Props) => {
  const dispatch = useAppDispatch();
  const { isBiometricsLoginAvailable, supportedBiometryType } = useBiometricsStatus();
  const error = useRequestStatus(LOGIN_WITH_BIOMETRICS.baseType)?.error;

  if (!isBiometricsLoginAvailable) return <View style={styles.gap} />;

  const logIn = () => {
    amplitudeClient.logEvent('Onboarding - Login with biometrics - Clicked');
    dispatch(loginWithBiometrics.request(originScreen));
  };

  return (
    <View style={s.aic}>
      <LMText style={[s.tc, s.f6, s.mb2]}>{error instanceof Error ? error.message : ''}</LMText>
      <Pressable accessibilityRole="button" onPress={logIn} style={s.aic} testID="biometricsLogin">
        <BiometricsIcon
          biometryType={supportedBiometryType}
          size={ICON_SIZE}
          noText
          backgroundColor={palette.blackTransparent4}
          borderColor={palette.transparent}
        />
        <LMText
          I18nId="biometrics.iconText"
          interpolationValues={{
            inputTypeBlurb: getBiometricInputBlurb(supportedBiometryType),
          }}
          semibold
          style={s.mt2}
        />
      </Pressable>
    </View>
  );
};
