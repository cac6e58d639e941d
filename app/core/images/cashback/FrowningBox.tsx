import { Ellipse, Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** An open, empty box that is sorry to see the consumer go. */
export const FrowningBox = () => (
  <Svg aria-hidden height="100%" viewBox="0 0 250 200" width="100%">
    <Ellipse cx={125} cy={178} rx={112} ry={16} fill="#B2FCE4" />
    <Path d="M60 74l65-20 65 20-65 18Z" fill="#8A5A12" />
    <Path d="M60 74l-30-24 62-18 33 22ZM190 74l30-24-62-18-33 22Z" fill="#FFD36B" />
    <Path d="M60 74l65 18v90l-58-12a8 8 0 0 1-7-8Z" fill="#FFB600" />
    <Path d="M190 74l-65 18v90l58-12a8 8 0 0 0 7-8Z" fill="#F0A500" />
    <Path d="M60 74l-22 30 64 19 23-31ZM190 74l22 30-64 19-23-31Z" fill="#FFC93D" />
    <Path
      d="M88 138v8M162 138v8M108 164q17-16 34 0"
      fill="none"
      stroke={palette.black}
      strokeLinecap="round"
      strokeWidth={6}
    />
    <Path d="M172 150q8 11 0 15-8-4 0-15Z" fill="#7CC7FF" />
  </Svg>
);
