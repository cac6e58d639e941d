import { isShortPhone } from '../../helpers/screen';
import type { LMTextProps } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { s } from '../../styles/tachyons';

/** The pages can't scroll, so that their titles grow with the phone's text size only a little. */
export const PageTitle = ({ style, ...rest }: LMTextProps) => (
  <LMTitleText {...rest} maxFontSizeMultiplier={1.2} style={[isShortPhone ? s.f3 : s.f2, style]} />
);
