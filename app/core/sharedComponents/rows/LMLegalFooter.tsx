import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { s } from '#/core/styles/tachyons';
import { LMBlueLink } from '../buttons/LMBlueLink';
import { LMText } from '../text/LMText';

type LegalRoute = 'termsWebView' | 'privacyWebView';

export const LMLegalFooter = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const open = (route: LegalRoute) => () => {
    Keyboard.dismiss();
    NavigationService.navigate(route);
  };
  return (
    <View style={[s.flx_row, s.aic, style]}>
      <LMBlueLink I18nId="sharedComponents.terms" onPress={open('termsWebView')} />
      <LMText> | </LMText>
      <LMBlueLink I18nId="sharedComponents.privacy" onPress={open('privacyWebView')} />
    </View>
  );
};
