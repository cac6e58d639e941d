import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { centredLettering } from '../drawing/lettering';

const KEY_ROWS = [146, 176, 206, 236];
const KEY_COLUMNS = [72, 110, 148];

/** A phone that asks for a PIN in one language. */
export const pinCodePicture = (request: string) => (
  <Svg width={220} height={280} viewBox="0 0 220 280" fill="none">
    <Rect x={36} y={6} width={148} height={268} rx={26} fill="#15181F" />
    <Rect x={43} y={13} width={134} height={254} rx={20} fill="#FFFFFF" />
    <Rect x={92} y={20} width={36} height={7} rx={3.5} fill="#15181F" />
    <Path
      d={centredLettering(request, { x: 110, y: 66, height: 10 })}
      stroke="#15181F"
      strokeWidth={1.9}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    {[0, 1, 2, 3].map(place => (
      <Circle
        key={place}
        cx={77 + place * 22}
        cy={98}
        r={6.5}
        fill={place < 3 ? '#3447C2' : '#FFFFFF'}
        stroke="#3447C2"
        strokeWidth={2}
      />
    ))}
    {KEY_ROWS.flatMap((y, row) =>
      KEY_COLUMNS.filter((_, column) => row < 3 || column === 1).map(x => (
        <Rect
          key={`${x} ${y}`}
          x={x - 15}
          y={y - 11}
          width={30}
          height={22}
          rx={8}
          fill="#E6EEFF"
        />
      )),
    )}
    <Circle cx={178} cy={232} r={30} fill="#E9A23B" />
    <Path
      d="M168 230v-6a10 10 0 0 1 20 0v6"
      stroke="#15181F"
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Rect x={163} y={228} width={30} height={22} rx={5} fill="#15181F" />
    <Circle cx={178} cy={239} r={3.5} fill="#E9A23B" />
  </Svg>
);
