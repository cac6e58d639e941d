import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

interface Props {
  /** The drawing fills the whole width at this height, and is cut where it must be. */
  height: number;
  style?: StyleProp<ViewStyle>;
}

const sand = palette.accessory1;

/** A phone with the Crest card, held to a shop's reader. */
export const MembershipSignUpImage = ({ height, style }: Props) => (
  <View aria-hidden style={[{ height }, style]}>
    <Svg width="100%" height={height} viewBox="0 0 390 300" preserveAspectRatio="xMidYMid slice">
      <Rect x={-400} y={-200} width={1200} height={800} fill={palette.secondary} />
      <Circle cx={196} cy={150} r={190} fill={palette.primaryDark} />
      <Circle cx={196} cy={150} r={128} fill={palette.primary} />
      <G stroke={palette.black} strokeWidth={2.5} strokeLinejoin="round" strokeLinecap="round">
        <G transform="translate(22 128)">
          <Path d="M4 22h62l6 74H-2z" fill={palette.accessory2} />
          <Path d="M20 36V14c0-20 30-20 30 0v22" fill="none" />
        </G>
        <G transform="rotate(-14 168 152)">
          <Rect x={116} y={50} width={104} height={204} rx={18} fill={palette.offBlack} />
          <Rect x={123} y={57} width={90} height={190} rx={12} fill={palette.white} />
          <Rect x={129} y={88} width={78} height={50} rx={7} fill={palette.black} />
          <Path d="M180 88h20q7 0 7 7v16a24 24 0 0 1-27-23z" fill={palette.accessory2} />
          <Rect x={136} y={106} width={13} height={10} rx={2} fill={sand} strokeWidth={1.5} />
          <Path d="M136 129h22" stroke={palette.accessory2} />
          <Circle cx={168} cy={178} r={19} fill={palette.tertiary} />
          <Path d="m160 178 6 6 11-12" fill="none" />
          <Path d="M148 212h40m-30 12h20" stroke={palette.gray80} strokeWidth={4} />
        </G>
        <G transform="rotate(8 300 160)">
          <Rect x={262} y={92} width={82} height={132} rx={14} fill={palette.white} />
          <Rect x={273} y={104} width={60} height={36} rx={6} fill={palette.tertiary} />
          <Path d="M286 122h34" />
          <Path
            d="M280 158h.1m22.9 0h.1m22.9 0h.1M280 178h.1m22.9 0h.1m22.9 0h.1M280 198h.1m22.9 0h.1m22.9 0h.1"
            strokeWidth={9}
          />
        </G>
        <Path
          d="M233 118q10 14 6 32m8-42q17 22 9 51"
          fill="none"
          stroke={palette.white}
          strokeWidth={5}
        />
        <Path d="m62 74 4-12 4 12 12 4-12 4-4 12-4-12-12-4z" fill={palette.white} />
        <Path d="m246 62 3-9 3 9 9 3-9 3-3 9-3-9-9-3z" fill={palette.accessory2} />
      </G>
    </Svg>
  </View>
);
