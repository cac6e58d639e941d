import type { StyleProp, TextStyle } from 'react-native';

import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';

interface Props {
  html: string;
  /** Gets the address as the text has it. */
  onLinkPress: (href: string) => void;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const lineHeight = { lineHeight: 16.3 };

export const SmallPrint = ({ html, onLinkPress, style, testID }: Props) => (
  <LMHtmlText
    html={html}
    fontSize={10.3}
    lineHeight={lineHeight}
    color={palette.copyGray}
    containerStyle={style}
    testID={testID}
    onLinkPress={(_event, _resolved, { href }) => onLinkPress(href)}
  />
);
