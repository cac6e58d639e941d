import { StyleSheet, View } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { showHelpCenter } from '../../helpCentre/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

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
