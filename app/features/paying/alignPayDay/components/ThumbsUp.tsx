import { View } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

import { isShortPhone } from '#/core/helpers/screen';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const SIZE = isShortPhone ? 80 : 120;

export const ThumbsUp = () => (
  <View aria-hidden style={s.asc}>
    <Svg height={SIZE} viewBox="0 0 120 120" width={SIZE}>
      <Circle cx={60} cy={60} fill={palette.tertiary} r={60} />
      <G stroke={palette.black} strokeLinecap="round" strokeLinejoin="round" strokeWidth={2.5}>
        <Path
          d="M44 58c8-5 13-14 14-25a6 6 0 0 1 11-1c2 6 1 14-2 21h19a7 7 0 0 1 7 8l-4 22a9 9 0 0 1-9 7H56c-4 0-8-2-12-4Z"
          fill={palette.accessory1}
        />
        <Rect fill={palette.primaryDark} height={38} rx={4} width={16} x={28} y={53} />
        <Path d="M81 65h11M80 77h10M80 33l5-5M83 42h8M47 32l-5-5" fill="none" />
      </G>
    </Svg>
  </View>
);
