import { s } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from './LMText';

export const LMTitleText = ({ style, ...rest }: LMTextProps) => (
  <LMText accessibilityRole="header" {...rest} style={[s.f2, s.black, s.b, s.bg_trans, style]} />
);
