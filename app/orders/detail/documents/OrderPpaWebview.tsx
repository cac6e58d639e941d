import { View } from 'react-native';

import { LMWebView } from '../../../inAppBrowser/LMWebView';
import { s } from '../../../styles/tachyons';

const TABS = [{ name: 'Purchase Agreement' }];

export const OrderPpaWebview = ({ renderedHtml }: { renderedHtml: string }) => (
  <View style={[s.flx_i, s.bg_white]}>
    <LMWebView hideBack showClose options={TABS} htmlToRender={renderedHtml} />
  </View>
);
