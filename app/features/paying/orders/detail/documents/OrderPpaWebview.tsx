import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMWebView } from '#/features/shopping/inAppBrowser/LMWebView';

const TABS = [{ name: 'Purchase Agreement' }];

export const OrderPpaWebview = ({ renderedHtml }: { renderedHtml: string }) => (
  <View style={[s.flx_i, s.bg_white]}>
    <LMWebView hideBack showClose options={TABS} htmlToRender={renderedHtml} />
  </View>
);
