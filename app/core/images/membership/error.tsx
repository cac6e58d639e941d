import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** An identity card with a warning on its corner. */
export const MembershipErrorImage = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={style}>
    <Svg width={240} height={200} viewBox="0 0 240 200">
      <Circle cx={120} cy={100} r={96} fill={palette.tertiary} />
      <G stroke={palette.black} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
        <G transform="rotate(-6 116 100)">
          <Rect x={36} y={50} width={160} height={102} rx={12} fill={palette.white} />
          <Rect x={50} y={68} width={52} height={64} rx={8} fill={palette.primary} />
          <Circle cx={76} cy={92} r={11} fill={palette.accessory1} />
          <Path d="M57 132c0-26 38-26 38 0z" fill={palette.secondary} />
          <Path d="M118 78h60m-60 20h44m-44 20h26" />
        </G>
        <Circle cx={190} cy={144} r={26} fill={palette.accessory2} />
        <Path d="M190 131v15m0 11v.1" strokeWidth={5} />
      </G>
    </Svg>
  </View>
);
