import { View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { isShortPhone } from '#/core/helpers/screen';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const COLUMNS = [124, 147, 170, 193, 216];
const ROWS = [66, 88, 110];

/** A calendar with one day ticked. */
export const PayDayBanner = () => (
  <View aria-hidden style={[s.bg_tertiary, s.br4, { height: isShortPhone ? 72 : 150 }]}>
    <Svg height="100%" viewBox="0 0 340 150" width="100%">
      <Circle cx={82} cy={100} fill={palette.accessory1} r={30} />
      <Circle cx={262} cy={52} fill={palette.deprecated_secondary} r={24} />
      <Rect fill={palette.white} height={108} rx={14} width={132} x={104} y={22} />
      <Path d="M104 50V36a14 14 0 0 1 14-14h104a14 14 0 0 1 14 14v14Z" fill={palette.primaryDark} />
      <Path d="M136 15v15M204 15v15" stroke={palette.black} strokeLinecap="round" strokeWidth={6} />
      {ROWS.flatMap(y =>
        COLUMNS.map(x => <Circle key={`${x} ${y}`} cx={x} cy={y} fill={palette.gray90} r={5} />),
      )}
      <Circle cx={193} cy={88} fill={palette.primary} r={14} />
      <Path
        d="m186.5 88 4.5 4.5 8.5-9"
        fill="none"
        stroke={palette.black}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={3}
      />
      <Path
        d="m62 30 3 8 8 3-8 3-3 8-3-8-8-3 8-3ZM276 98l2.5 6.5 6.5 2.5-6.5 2.5-2.5 6.5-2.5-6.5-6.5-2.5 6.5-2.5Z"
        fill={palette.accessory2}
      />
    </Svg>
  </View>
);
