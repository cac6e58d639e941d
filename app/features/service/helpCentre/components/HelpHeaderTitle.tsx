import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** An article's title is a whole question, and may need a second line. */
export const HelpHeaderTitle = ({ children }: { children?: string }) =>
  children ? (
    <LMText
      accessibilityRole="header"
      maxFontSizeMultiplier={1.2}
      numberOfLines={2}
      style={[s.f6, s.b, s.tc, s.black, s.mh3]}
    >
      {children}
    </LMText>
  ) : null;
