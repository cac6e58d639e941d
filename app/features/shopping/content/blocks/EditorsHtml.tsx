import { View } from 'react-native';

import type { HtmlViewProps } from '#/core/sharedComponents/text/HtmlView';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { s } from '#/core/styles/tachyons';

export const EMPTY_TEXT = '<p><br></p>';

/** Whatever its inline styles say, the text stays inside its block. */
export const EditorsHtml = (props: HtmlViewProps) => (
  <View style={[s.mt2, s.ph2, s.of_hidden]}>
    <LMHtmlText {...props} />
  </View>
);
