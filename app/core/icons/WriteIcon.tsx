import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

type Props = { size?: number; color?: string };

export function WriteIcon({ size = 24, color = palette.black }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 16 16" fill="none">
      <Path
        d="M11.99 1.79l.8-.8a.3 .3 0 0 1 .42 0l1.8 1.8a.3 .3 0 0 1 0 .42l-.8 .8a.3 .3 0 0 1-.42 0l-1.8-1.8a.3 .3 0 0 1 0-.42ZM7.5 2.66h-5q-.35 0-.59 .25-.25 .24-.24 .59l-.01 10q0 .35 .25 .59 .24 .25 .59 .25h10q.35 0 .59-.25 .25-.24 .25-.59v-5a.66 .66 0 0 1 1.32 0v5q0 .9-.63 1.53-.63 .63-1.53 .63h-10q-.9 0-1.53-.63-.63-.63-.63-1.53v-10q0-.9 .63-1.53 .63-.63 1.53-.63h5a.67 .67 0 0 1 0 1.32ZM4.61 11.02l.7-2.5a.3 .3 0 0 1 .08-.13l5.2-5.2a.3 .3 0 0 1 .42 0l1.8 1.8a.3 .3 0 0 1 0 .42l-5.2 5.2a.3 .3 0 0 1-.13 .08l-2.5 .7a.3 .3 0 0 1-.37-.37Z"
        fill={color}
        fillRule="evenodd"
      />
    </Svg>
  );
}
