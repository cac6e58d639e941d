/*
 * Lists the login settings: biometrics, the PIN switch and, if there are sessions, a row leading
 * to them. The switch reads its value from the store and dispatches the change, so it holds no
 * state of its own. Taps on the heading are counted by the secret menu hook, which decides when
 * the lazily loaded menu is rendered.
 */
import { lazy } from 'react';
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { togglePinCode } from '../../auth/actions';
import { getPinCodeEnabledForUser } from '../../auth/selectors';
import { BiometricsToggle } from '../../biometrics/components/BiometricsToggle';
import { getSessions } from '../../consumer/selectors';
import { NextArrowIcon } from '../../icons/NextArrowIcon';
import { NavigationService } from '../../navigation/NavigationService';
import { LMSuspense } from '../../sharedComponents/containers/LMSuspense';
import { LineSeparator } from '../../sharedComponents/rows/LineSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { SwitchRow } from '../components/SwitchRow';
import { useSecretMenu } from '../useSecretMenu';

/**
 * React's lazy expects a module with a default export, so the named one is wrapped as such. The
 * import starts when the component is first rendered, and until it resolves the component
 * suspends, which is why it stands inside LMSuspense.
 */
const ShowMeTheSecrets = lazy(() =>
  import('../../developerMenus/ShowMeTheSecrets').then(file => ({
    default: file.ShowMeTheSecrets,
  })),
);

const PinToggle = () => {
  const dispatch = useAppDispatch();
  // The switch follows this stored value rather than the tap, so it moves once the store has
  // changed.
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
  // With an empty list the row is left out entirely, though the separator above it stays.
  const hasSessions = useAppSelector(getSessions).length > 0;
  // The heading that counts the taps is kept out of accessibility and keyboard focus, so it is not
  // offered as a button.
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

/**
 * A minimum height rather than a fixed one lets a row grow when its text wraps or is enlarged.
 */
const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: 12, justifyContent: 'center' },
});
