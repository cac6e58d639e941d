import { Path } from 'react-native-svg';

import { IconBox, type IconProps } from '#/core/icons/Glyph';
import { palette } from '#/core/styles/palette';

/** Two bands over a disc, out of which a star is cut. */
export const MedalIcon = (props: IconProps) => (
  <IconBox {...props} grid={16}>
    <Path
      d="M3 0h3.6l2 4.2-2.2 .5ZM13 0h-3.6l-1.2 2.5 1.4 2.2ZM8 5a5.5 5.5 0 1 0 0 11a5.5 5.5 0 0 0 0-11ZM8 7.1l1 2.2 2.4 .3-1.8 1.6 .5 2.4-2.1-1.2-2.1 1.2 .5-2.4-1.8-1.6 2.4-.3Z"
      fill={palette.black}
      fillRule="evenodd"
    />
  </IconBox>
);
