import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { isAndroid } from '#/core/helpers/platform';
import { palette } from '#/core/styles/palette';
import { FACE, FACE_ID, FINGERPRINT, TOUCH_ID } from './biometricsShapes';

type Colors = { color: string; backgroundColor: string; borderColor: string };

type Props = Partial<Colors> & {
  biometryType?: string;
  hasShadow?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
  noText?: boolean;
};

const FACE_TYPES = ['Face', 'FaceID', 'Iris'];

/** The round badge of biometric login. Only iOS names its sensors in a caption. */
export function BiometricsIcon({
  biometryType = 'Fingerprint',
  color = palette.black,
  backgroundColor = palette.primary,
  borderColor = palette.white,
  hasShadow = false,
  size,
  style,
  noText = false,
}: Props) {
  const colors = { color, backgroundColor, borderColor };
  const hasCaption = !noText && !isAndroid;
  const draw = FACE_TYPES.includes(biometryType)
    ? hasCaption
      ? faceIdWithText
      : faceId
    : hasCaption
      ? touchIdWithText
      : fingerPrint;
  return (
    <View style={[{ aspectRatio: 1, width: size, height: size }, style]}>
      <View style={[styles.disc, hasShadow ? styles.shadow : null]}>{draw(colors)}</View>
    </View>
  );
}

const faceId = ({ color, backgroundColor }: Colors) => (
  <Svg width="100%" height="100%" viewBox="0 0 202 202" fill="none">
    <Circle cx={101} cy={101} r={96} fill={backgroundColor} />
    <Rect x={5} y={5} width={192} height={192} rx={96} fill={backgroundColor} />
    <Path d={FACE} fill={color} fillRule="evenodd" transform="translate(59 59)" />
  </Svg>
);

type Mark = { shape: string; at: string; caption?: string };

const ringed = ({ color, backgroundColor, borderColor }: Colors, { shape, at, caption }: Mark) => (
  <Svg width="100%" height="100%" viewBox="0 0 192 192" fill="none">
    <Circle cx={96} cy={96} r={96} fill={borderColor} />
    <Circle cx={96} cy={96} r={90} fill={backgroundColor} />
    <Path d={shape} fill={color} fillRule="evenodd" transform={`translate(${at})`} />
    {caption ? <Path d={caption} fill={color} fillRule="evenodd" /> : null}
  </Svg>
);

const faceIdWithText = (colors: Colors) =>
  ringed(colors, { shape: FACE, at: '54 41', caption: FACE_ID });
const fingerPrint = (colors: Colors) => ringed(colors, { shape: FINGERPRINT, at: '53 44' });
const touchIdWithText = (colors: Colors) =>
  ringed(colors, { shape: FINGERPRINT, at: '52 27', caption: TOUCH_ID });

const styles = StyleSheet.create({
  disc: { width: '100%', height: '100%', borderRadius: 300 },
  shadow: {
    shadowRadius: 4,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 4 },
    elevation: 2,
  },
});
