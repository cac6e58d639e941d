import { View } from 'react-native';

import { LMWebView } from '../../inAppBrowser/LMWebView';
import { s } from '../../styles/tachyons';

/** A document of the web site over the whole screen. */
export const LegalPage = ({ name, url }: { name: string; url: string | null }) => (
  <View style={[s.flx_i, s.bg_white]}>
    <LMWebView hideBack showClose options={[{ name, url }]} />
  </View>
);
