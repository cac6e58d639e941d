import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

/** The Crest card waves from an open door. */
export const MembershipCancellationImage = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={style}>
    <Svg width={220} height={190} viewBox="0 0 220 190">
      <Circle cx={110} cy={95} r={92} fill={palette.tertiary} />
      <G stroke={palette.black} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
        <Path d="M118 160V34h56v126" fill={palette.white} />
        <Path d="m118 34 34 16v124l-34-14z" fill={palette.primary} />
        <Circle cx={143} cy={112} r={3.5} fill={palette.black} />
        <Path d="M36 160h158" />
        <G transform="rotate(-9 76 104)">
          <Rect x={34} y={80} width={82} height={52} rx={8} fill={palette.black} />
          <Path d="M86 80h22q8 0 8 8v16a26 26 0 0 1-30-24z" fill={palette.accessory2} />
        </G>
        <Path
          d="m62 134-4 25m-8 0h8m32-29 4 29m0 0h9M37 108 20 90m-6 10-2-14m12-4 2 10"
          fill="none"
        />
      </G>
      <G fill={palette.white}>
        <Circle cx={66} cy={104} r={3.5} />
        <Circle cx={84} cy={101} r={3.5} />
      </G>
      <Path
        d="M68 118q9-7 19-3"
        stroke={palette.white}
        strokeWidth={2.5}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  </View>
);
