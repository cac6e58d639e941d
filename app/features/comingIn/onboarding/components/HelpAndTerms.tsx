import { StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { showHelpCenter } from '#/features/service/helpCentre/actions';

export const openTerms = () => {
  amplitudeClient.logEvent('Onboarding - Terms - Clicked');
  NavigationService.navigate('termsWebView');
};

/** The links at the foot of the screens before a login. */
export const HelpAndTerms = ({ color = palette.black }: { color?: string }) => {
  const dispatch = useAppDispatch();
  const openHelp = () => {
    amplitudeClient.logEvent('Onboarding - Help - Clicked');
    dispatch(showHelpCenter());
  };
  return (
    <View style={[s.flx_row, s.jcc, s.aic]}>
      <LMText
        I18nId="launch.help"
        accessibilityRole="link"
        onPress={openHelp}
        style={[s.f6, s.ph3, s.pv2, { color }]}
      />
      <View style={[styles.divider, { backgroundColor: color }]} />
      <LMText
        I18nId="launch.terms"
        accessibilityRole="link"
        onPress={openTerms}
        style={[s.f6, s.ph3, s.pv2, { color }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ divider: { width: 1, height: 14 } });
