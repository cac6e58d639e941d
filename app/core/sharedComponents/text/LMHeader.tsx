import type { ReactNode } from 'react';
import { type StyleProp, type TextProps, type TextStyle, View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMErrorText } from './LMErrorText';
import { LMSeparator } from './LMSeparator';
import { LMText } from './LMText';
import { LMTitleText } from './LMTitleText';

interface Props {
  /** The title. */
  children?: ReactNode;
  subheader?: ReactNode;
  isError?: boolean;
  /** Draws a short rule under the texts. */
  split?: boolean;
  style?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<TextStyle>;
  subheaderStyle?: StyleProp<TextStyle>;
  onTextLayout?: TextProps['onTextLayout'];
  onTitleLayout?: TextProps['onLayout'];
}

export const LMHeader = ({
  children,
  subheader,
  isError = false,
  split,
  style,
  headerStyle,
  subheaderStyle,
  onTextLayout,
  onTitleLayout,
}: Props) => {
  const Subheader = isError ? LMErrorText : LMText;
  return (
    <View>
      <LMTitleText
        style={[style, headerStyle]}
        onTextLayout={onTextLayout}
        onLayout={onTitleLayout}
      >
        {children}
      </LMTitleText>
      {subheader ? (
        <Subheader style={[s.f5, s.mt3, s.bg_trans, style, subheaderStyle]}>{subheader}</Subheader>
      ) : null}
      {split ? <LMSeparator width="15%" height={2} style={s.mv3} /> : null}
    </View>
  );
};
