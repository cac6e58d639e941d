import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { VARNEL_ARTWORK } from '#/core/sharedComponents/logos/brandArtwork';
import { centredLettering } from '../drawing/lettering';

const Words = ({
  text,
  y,
  height,
  color = '#15181F',
}: {
  text: string;
  y: number;
  height: number;
  color?: string;
}) => (
  <Path
    d={centredLettering(text, { x: 120, y, height })}
    stroke={color}
    strokeWidth={height / 5.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

/** A locked phone on which a brand's message has arrived. */
export const notificationPicture = (brand: string, message: string) => (
  <Svg width={240} height={280} viewBox="0 0 240 280" fill="none">
    <Rect x={46} y={6} width={148} height={268} rx={26} fill="#15181F" />
    <Rect x={53} y={13} width={134} height={254} rx={20} fill="#3447C2" />
    <Rect x={102} y={20} width={36} height={7} rx={3.5} fill="#15181F" />
    <Circle cx={120} cy={66} r={19} stroke="#FFFFFF" strokeWidth={3} />
    <Path d="M120 55v11l8 5" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
    <Rect x={66} y={158} width={108} height={30} rx={10} fill="#FFFFFF" opacity={0.35} />
    <Rect x={98} y={255} width={44} height={4} rx={2} fill="#FFFFFF" />
    <Rect x={12} y={106} width={216} height={68} rx={16} fill="#FFFFFF" />
    <Words text={brand} y={133} height={12} color="#3447C2" />
    <Words text={message} y={156} height={9} />
    <Circle cx={221} cy={111} r={10} fill="#E9A23B" />
  </Svg>
);

/** The logo without its name. */
export const varnelMark = (
  <Svg width={32} height={28} viewBox="-7 0 228 200">
    <Path d={VARNEL_ARTWORK.shapes.slice(0, 3).join('')} fill="#15181F" />
  </Svg>
);
