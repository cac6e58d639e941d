import { s } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from './LMText';

/** A link that flows with the words of a paragraph. */
export const InlineLink = ({ style, ...rest }: LMTextProps) => (
  <LMText accessibilityRole="link" {...rest} style={[s.f5, s.underline, style]} />
);
