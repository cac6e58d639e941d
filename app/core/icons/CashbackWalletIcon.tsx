/*
 * Draws a wallet with a coin sinking into it, on a 48 grid. The order of the shapes makes the
 * picture: coin, its sign, wallet, then the clasp and its stud.
 */
import { Circle, Path } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { IconBox, type IconProps } from './Glyph';

export function CashbackWalletIcon({ size = 48, ...props }: IconProps) {
  // The coin reaches down to y 23 and the wallet starts at y 17, so the wallet must follow the
  // coin to hide its lower edge. The wallet's notch runs from y 24 to 35 and the clasp from 25.5
  // to 33.5, which leaves a gap of 1.5 above and below.
  return (
    <IconBox {...props} size={size} grid={48}>
      <Circle cx={22} cy={13} r={10} fill="#FFB600" />
      <Path
        d="M22.95 6.05v-.31a.95 .95 0 0 0-1.9 0v.29q-.68 .14-1.2 .5-1.03 .73-1.03 2.01 0 1.27 1.08 1.94 .58 .36 1.89 .65 1 .22 1.32 .41 .17 .11 .17 .32 0 .7-1.28 .7-1 0-1.26-.79a.95 .95 0 0 0-1.8 .6q.36 1.1 1.28 1.64 .38 .23 .83 .34v.31a.95 .95 0 0 0 1.9 0v-.29q.68-.14 1.2-.5 1.03-.73 1.03-2.01 0-1.27-1.08-1.94-.58-.36-1.89-.65-1-.22-1.32-.41-.17-.11-.17-.32 0-.7 1.28-.7 1 0 1.26 .79a.95 .95 0 0 0 1.8-.6q-.36-1.1-1.28-1.64-.38-.23-.83-.34Z"
        fill={palette.black}
        fillRule="evenodd"
      />
      <Path
        d="M4 20v19a3 3 0 0 0 3 3h34a3 3 0 0 0 3-3v-4h-13a2.5 2.5 0 0 1-2.5-2.5v-6a2.5 2.5 0 0 1 2.5-2.5h13v-4a3 3 0 0 0-3-3h-34a3 3 0 0 0-3 3Z"
        fill={palette.black}
        fillRule="evenodd"
      />
      <Path
        d="M30.5 28v3a2.5 2.5 0 0 0 2.5 2.5h9.5a2.5 2.5 0 0 0 2.5-2.5v-3a2.5 2.5 0 0 0-2.5-2.5h-9.5a2.5 2.5 0 0 0-2.5 2.5Z"
        fill={palette.primary}
        fillRule="evenodd"
      />
      <Circle cx={34.5} cy={29.5} r={1.6} fill={palette.black} />
    </IconBox>
  );
}
