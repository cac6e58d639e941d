import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

const frame: ViewStyle = { width: '100%', aspectRatio: 390 / 193 };

export const UpsideDownIceCream = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[frame, style]}>
    <Svg width="100%" height="100%" viewBox="0 0 390 193">
      <Rect width={390} height={193} rx={20} fill={palette.tertiary} />
      <Circle cx={322} cy={46} r={20} fill={palette.white} />
      <Ellipse cx={195} cy={166} rx={128} ry={13} fill={palette.accessory3} />
      <G stroke={palette.black} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
        <Path d="M166 112 220 22l14 104z" fill={palette.accessory1} />
        <Path
          d="m178 92 38 30m-26-50 42 36m-30-56 26 24m-42 39 42-33m-20 37 23-18m-47-15 40-26"
          fill="none"
          strokeWidth={1.5}
        />
        <Path
          d="M152 152c-4-28 14-48 46-44 30 3 48 22 44 45 14 0 30 3 29 9-1 7-24 4-36 6-16 3-26 6-46 4-16-2-26-2-44-3-16-1-27-4-25-9 2-6 18-7 32-8z"
          fill={palette.deprecated_secondary}
        />
        <Circle cx={296} cy={156} r={9} fill={palette.fireRed} />
        <Path d="M297 147c1-8 5-13 12-15M132 122l-12-8m22-8-7-12m128 26 11-9" fill="none" />
      </G>
      <Path
        d="M166 140c1-9 6-16 14-19"
        stroke={palette.white}
        strokeWidth={4}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  </View>
);
