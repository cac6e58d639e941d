import { useCallback } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import type { HtmlViewProps } from './HtmlView';
import { LMHtmlText } from './LMHtmlText';

interface Props {
  html: string;
  /** Gets the link's target as the text has it: a number or a name may stand for an address. */
  onLinkPress: (target: string) => void;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const lineHeight = { lineHeight: 16.3 };

/** What the law wants said. */
export const SmallPrint = ({ html, onLinkPress, style, testID }: Props) => {
  // The renderer makes an address of the target; the attribute still holds it as it was.
  const press = useCallback<NonNullable<HtmlViewProps['onLinkPress']>>(
    (_event, _address, { href }) => onLinkPress(href),
    [onLinkPress],
  );
  return (
    <LMHtmlText
      html={html}
      fontSize={10.3}
      lineHeight={lineHeight}
      color={palette.gray30}
      containerStyle={style}
      testID={testID}
      onLinkPress={press}
    />
  );
};
