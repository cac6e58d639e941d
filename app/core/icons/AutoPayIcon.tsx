import { Path } from 'react-native-svg';

import { IconBox, type IconProps } from './Glyph';

const COIN = 'M20.5 11a9.5 9.5 0 1 1 0 19 9.5 9.5 0 0 1 0-19Z';

/** A gold coin inside an arrow that goes round. */
export function AutoPayIcon({ size = 40, ...props }: IconProps) {
  return (
    <IconBox {...props} size={size} grid={40}>
      <Path d={COIN} fill="#FFB600" />
      <Path d={COIN} fill="#FFB600" transform="translate(-1 -1)" />
      <Path
        d="M20.45 14.27v-.66a.95 .95 0 0 0-1.9 0v.64q-.99 .16-1.71 .66-1.23 .87-1.23 2.41 0 1.5 1.28 2.29 .72 .44 2.4 .82 1.37 .3 1.83 .58 .38 .23 .38 .68 0 .54-.43 .85-.55 .38-1.57 .38-1.53 0-1.95-1.25a.95 .95 0 0 0-1.8 .6q.45 1.34 1.55 2 .56 .33 1.25 .46v.66a.95 .95 0 0 0 1.9 0v-.64q.99-.16 1.71-.66 1.24-.87 1.24-2.4 0-1.51-1.29-2.3-.72-.44-2.4-.82-1.37-.3-1.83-.58-.37-.23-.37-.67 0-.55 .42-.86 .55-.38 1.57-.38 1.53 0 1.95 1.25a.95 .95 0 0 0 1.8-.6q-.45-1.34-1.55-2-.56-.33-1.25-.46Z"
        fill="#FFF9D9"
        fillRule="evenodd"
      />
      <Path
        d="M18.95 28.98a9.5 9.5 0 1 0 0-18.96 9.5 9.5 0 0 1 0 18.96Z"
        fill="#000"
        fillRule="evenodd"
      />
      <Path
        d="M20 3.2A16.8 16.8 0 0 1 36.26 15.79A16.8 16.8 0 0 1 28.14 34.69A16.8 16.8 0 0 1 7.81 31.56A16.8 16.8 0 0 1 5.75 11.1M1.33 12.37L5.75 11.1L6.55 15.63"
        stroke="#000"
        strokeWidth={1.61}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconBox>
  );
}
