import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { LMText, type LMTextProps } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** Above the heading, at the right: a way out. */
  corner?: ReactNode;
  headingId?: string;
  children?: ReactNode;
  /** In the middle of the room that is left. */
  picture?: ReactNode;
  /** The buttons. */
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const grows = { flexGrow: 1 };
const cornerRow = { minHeight: 56 };

/** Words at the top and buttons at the foot, for a frame that scrolls. */
export const CheckBody = ({ corner, headingId, children, picture, foot, style }: Props) => (
  <View style={[grows, s.ph3, s.pb4, style]}>
    {corner ? <View style={[s.aife, s.jcc, cornerRow]}>{corner}</View> : null}
    {headingId ? <LMTitleText I18nId={headingId} /> : null}
    {children}
    <View style={[grows, s.aic, s.jcc, s.pv3]}>{picture}</View>
    {foot}
  </View>
);

/** The same on its own. The heading stands at one height, with a corner or without. */
export const CheckPage = ({ corner = <View />, ...body }: Props) => (
  <ScrollView style={s.flx_i} contentContainerStyle={grows}>
    <CheckBody corner={corner} {...body} />
  </ScrollView>
);

export const Paragraph = ({ style, ...text }: LMTextProps) => (
  <LMText {...text} style={[s.f5, s.mt3, style]} />
);
