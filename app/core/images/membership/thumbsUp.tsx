import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

interface Props {
  width?: number;
  style?: StyleProp<ViewStyle>;
}

export const MembershipThumbsUpImage = ({ width = 200, style }: Props) => (
  <View aria-hidden style={style}>
    <Svg width={width} height={width * 0.9} viewBox="0 0 200 180">
      <Circle cx={104} cy={92} r={80} fill={palette.tertiary} />
      <G stroke={palette.black} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
        <Rect x={34} y={84} width={34} height={72} rx={6} fill={palette.secondary} />
        <Circle cx={51} cy={142} r={4} fill={palette.white} />
        <Path
          d="M68 92c18-6 28-26 30-52 1-14 26-14 27 8 1 12-3 22-7 30h42c20 0 20 22 5 24 13 3 12 22-3 23 10 4 8 20-6 20 6 6 2 15-10 15H96c-12 0-18-6-28-8z"
          fill={palette.accessory1}
        />
        <Path d="M165 102h-22m19 23h-22m16 20h-18" fill="none" />
        <Path d="M150 34l8-14m8 24 15-6M74 38 64 26" fill="none" />
      </G>
    </Svg>
  </View>
);
