import { Pressable, StyleSheet, View } from 'react-native';

import { BiometricsIcon } from '#/core/icons/BiometricsIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { loginWithBiometrics } from '../actions';
import { getBiometricTypeBlurb } from '../texts';
import { useBiometricsStatus } from '../useBiometricsStatus';

interface Props {
  originScreen: string;
}

const ICON_SIZE = 40;

export const BiometricsIconButtonSmall = ({ originScreen }: Props) => {
  const dispatch = useAppDispatch();
  const { isBiometricsLoginAvailable, supportedBiometryType } = useBiometricsStatus();
  if (!isBiometricsLoginAvailable) return null;
  return (
    <>
      <View style={styles.divider} />
      <Pressable
        accessibilityRole="button"
        onPress={() => dispatch(loginWithBiometrics.request(originScreen))}
        style={styles.row}
        testID="biometricsLoginSmall"
      >
        <LMText
          I18nId="biometrics.smallButtonLabel"
          interpolationValues={{
            biometricTypeBlurb: getBiometricTypeBlurb(supportedBiometryType),
          }}
          semibold
          style={[s.f6, s.mr2, styles.label]}
        />
        <BiometricsIcon
          biometryType={supportedBiometryType}
          size={ICON_SIZE}
          noText
          backgroundColor={palette.primary}
        />
      </Pressable>
    </>
  );
};

const styles = StyleSheet.create({
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: palette.lightGray },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: 100 },
});
