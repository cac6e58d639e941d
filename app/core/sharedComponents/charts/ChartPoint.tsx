import { Circle, G, Line, Text } from 'react-native-svg';

import { fontFamilies } from '#/core/styles/fontFamilies';
import { palette } from '#/core/styles/palette';
import { getKitChartTheme } from './chartTheme';
import type { DrawnPoint } from './LineChart.types';

interface Props extends DrawnPoint {
  /** Height of the chart. */
  height: number;
}

const VALUE_ABOVE = 16;
const LABEL_ABOVE_FOOT = 3;

export const ChartPoint = ({ x, y, datum, height }: Props) => {
  const theme = getKitChartTheme();
  const { emphasize, hideValueLabel, verticalLine, dotStrokeColor, xLabel } = datum;
  const valueLook = emphasize
    ? { fill: palette.black, fontFamily: fontFamilies.bold, fontWeight: '800', fontSize: 16 }
    : { ...theme.label, fontWeight: '200', fontSize: 14 };
  return (
    <G>
      {verticalLine ? (
        <Line x1={x} x2={x} y1={y} y2={height} stroke={palette.gray90} strokeWidth={1.5} />
      ) : null}
      {emphasize ? (
        <>
          <Circle cx={x} cy={y + 3} r={12} fill={palette.black} opacity={0.12} />
          <Circle cx={x} cy={y} r={10} fill={palette.white} />
        </>
      ) : null}
      <Circle
        cx={x}
        cy={y}
        r={emphasize ? 10 : 8}
        fill={palette.white}
        stroke={dotStrokeColor ?? palette.primaryDark}
        strokeWidth={4}
      />
      {hideValueLabel ? null : (
        <Text {...valueLook} x={x} y={y - VALUE_ABOVE} textAnchor="middle">
          {Math.round(datum.y)}
        </Text>
      )}
      <Text
        x={x}
        y={height - LABEL_ABOVE_FOOT}
        fill={palette.black}
        fontFamily={theme.label.fontFamily}
        fontSize={14}
        textAnchor="middle"
      >
        {xLabel ?? ''}
      </Text>
    </G>
  );
};
