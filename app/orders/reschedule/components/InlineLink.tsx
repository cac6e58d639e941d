import { LMText, type LMTextProps } from '../../../sharedComponents/text/LMText';
import { s } from '../../../styles/tachyons';

/** A link that flows with the words of a paragraph. */
export const InlineLink = ({ style, ...rest }: LMTextProps) => (
  <LMText accessibilityRole="link" {...rest} style={[s.f5, s.underline, style]} />
);
