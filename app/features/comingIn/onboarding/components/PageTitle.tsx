import { isShortPhone } from '#/core/helpers/screen';
import type { LMTextProps } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

/** The pages can't scroll, so that their titles grow with the phone's text size only a little. */
export const PageTitle = ({ style, ...rest }: LMTextProps) => (
  <LMTitleText {...rest} maxFontSizeMultiplier={1.2} style={[isShortPhone ? s.f3 : s.f2, style]} />
);
