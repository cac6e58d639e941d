import { View } from 'react-native';

import { BiometricsIcon } from '#/core/icons/BiometricsIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { cancelBiometricsLogin } from '#/features/comingIn/biometrics/actions';
import { getBiometricInputType } from '#/features/comingIn/biometrics/texts';
import { useBiometricsStatus } from '#/features/comingIn/biometrics/useBiometricsStatus';
import { PromptPage } from '../components/PromptPage';

/** Older Android leaves it to the app to ask for the finger. */
export const BiometricsCompatLoginScreen = () => {
  const dispatch = useAppDispatch();
  const { supportedBiometryType } = useBiometricsStatus();
  const interpolationValues = {
    authenticationMethod: getBiometricInputType(supportedBiometryType),
  };
  const cancel = () => dispatch(cancelBiometricsLogin.request());
  return (
    <PromptPage
      onClose={cancel}
      picture={
        <>
          <LMTitleText I18nId="login.header" style={s.tc} />
          <LMText
            I18nId="login.androidFingerprintLoginScreen.description"
            interpolationValues={interpolationValues}
            style={[s.f5, s.tc, s.mt2]}
          />
          <View style={[s.flx_i, s.aic, s.jcc, s.pt4]}>
            <BiometricsIcon
              biometryType={supportedBiometryType}
              size={200}
              noText
              style={{ width: 'auto', flexShrink: 1 }}
            />
          </View>
        </>
      }
    >
      <LMText
        I18nId="login.androidFingerprintLoginScreen.touchSensor"
        interpolationValues={interpolationValues}
        style={[s.f5, s.tc, s.mb3]}
      />
      <LMText
        I18nId="login.androidFingerprintLoginScreen.onCancel"
        accessibilityRole="button"
        onPress={cancel}
        style={[s.f5, s.b, s.tc, s.pv3]}
      />
    </PromptPage>
  );
};
