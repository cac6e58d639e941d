import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Switch } from '../../../platform/switch';
import { togglePinCode } from '../../auth/actions';
import { getPinCodeEnabledForUser } from '../../auth/selectors';
import { BiometricsToggle } from '../../biometrics/components/BiometricsToggle';
import { getSessions } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { NextArrowIcon } from '../../icons/NextArrowIcon';
import { NavigationService } from '../../navigation/NavigationService';
import { LineSeparator } from '../../sharedComponents/rows/LineSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

const TRACK = { true: palette.secondary, false: palette.gray70 };

const PinToggle = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getPinCodeEnabledForUser);
  const change = () => {
    dispatch(togglePinCode(!isEnabled));
  };
  return (
    <View style={[s.flx_row, s.aic, styles.row]}>
      <View style={[s.flx_i, s.mr3]}>
        <LMText I18nId="consumer.settings.usePinCode" />
      </View>
      <Switch
        accessibilityLabel={t('consumer.settings.usePinCode')}
        onValueChange={change}
        testID="pinCodeToggle"
        thumbColor={palette.white}
        trackColor={TRACK}
        value={isEnabled}
      />
    </View>
  );
};

const SessionsRow = () => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => NavigationService.navigate('manageLogin')}
    style={[s.flx_row, s.aic, styles.row]}
  >
    <View style={[s.flx_i, s.mr3]}>
      <LMText I18nId="consumer.settings.session.header" />
    </View>
    <NextArrowIcon color={palette.gray60} />
  </TouchableOpacity>
);

/** How to log in on this device. The developer menu will unfold at its foot. */
export const LoginSettingsContainer = () => {
  const hasSessions = useAppSelector(getSessions).length > 0;
  return (
    <ScrollView style={[s.flx_i, s.bg_white]} contentContainerStyle={[s.ph3, s.pb4]}>
      <LMTitleText I18nId="consumer.settings.header" style={s.mb3} />
      <View style={styles.row}>
        <BiometricsToggle />
      </View>
      <LineSeparator />
      <PinToggle />
      <LineSeparator />
      {hasSessions ? <SessionsRow /> : null}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: 12, justifyContent: 'center' },
});
