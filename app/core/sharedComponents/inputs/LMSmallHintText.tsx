import { s } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from '../text/LMText';

/** The small line of text under a field. */
export const LMSmallHintText = ({ style, ...rest }: LMTextProps) => (
  <LMText {...rest} style={[s.f7, s.darkGray, s.mt2, style]} />
);
