import { lazy } from 'react';
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { NextArrowIcon } from '#/core/icons/NextArrowIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getSessions } from '#/features/account/consumer/selectors';
import { togglePinCode } from '#/features/comingIn/auth/actions';
import { getPinCodeEnabledForUser } from '#/features/comingIn/auth/selectors';
import { BiometricsToggle } from '#/features/comingIn/biometrics/components/BiometricsToggle';
import { SwitchRow } from '../components/SwitchRow';
import { useSecretMenu } from '../useSecretMenu';

const ShowMeTheSecrets = lazy(() =>
  import('#/features/service/developerMenus/ShowMeTheSecrets').then(file => ({
    default: file.ShowMeTheSecrets,
  })),
);

const PinToggle = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getPinCodeEnabledForUser);
  return (
    <SwitchRow
      titleId="consumer.settings.usePinCode"
      value={isEnabled}
      onChange={isOn => dispatch(togglePinCode(isOn))}
      style={styles.row}
      testID="pinCodeToggle"
    />
  );
};

const SessionsRow = () => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => NavigationService.navigate('manageLogin')}
    style={[s.flx_row, s.aic, styles.row]}
  >
    <View style={[s.flx_i, s.mr3]}>
      <LMText I18nId="consumer.settings.session.header" style={s.f5} />
    </View>
    <NextArrowIcon color={palette.gray60} />
  </TouchableOpacity>
);

/** How to log in on this device. Taps on its heading unfold the developer menu at its foot. */
export const LoginSettingsContainer = () => {
  const hasSessions = useAppSelector(getSessions).length > 0;
  const secretMenu = useSecretMenu();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[s.flx_i, s.bg_white]}
      contentContainerStyle={[s.ph3, s.pb4]}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={secretMenu.countTap}>
        <LMTitleText I18nId="consumer.settings.header" style={s.mb3} />
      </Pressable>
      <View style={styles.row}>
        <BiometricsToggle />
      </View>
      <LineSeparator />
      <PinToggle />
      <LineSeparator />
      {hasSessions ? <SessionsRow /> : null}
      <LMSuspense>{secretMenu.isShown ? <ShowMeTheSecrets /> : null}</LMSuspense>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: 12, justifyContent: 'center' },
});
