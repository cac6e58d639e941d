import { s } from '../../styles/tachyons';
import { LMText, type LMTextProps } from './LMText';

export const LMErrorText = ({ style, ...rest }: LMTextProps) => (
  <LMText {...rest} style={[s.f5, s.accessory5, s.b, s.bg_trans, s.mb2, style]} />
);
