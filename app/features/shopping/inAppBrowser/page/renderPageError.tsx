import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** The web view's own notice is in English, with the system's error codes. */
export const renderPageError = () => (
  <View style={[s.absolute_fill, s.bg_white, s.aic, s.jcc, s.pa4]}>
    <LMText I18nId="inAppBrowser.pageError" style={[s.f5, s.tc, s.gray40]} />
  </View>
);
