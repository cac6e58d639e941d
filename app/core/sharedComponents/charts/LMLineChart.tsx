import { View } from 'react-native';
import { G, Line, LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { ChartPoint } from './ChartPoint';
import { BOTTOM_SPACE, getChartScale } from './chartScale';
import { getKitChartTheme } from './chartTheme';
import { ChartTooltip } from './ChartTooltip';
import type { DrawnPoint, LineChartProps } from './LineChart.types';

const HALF_STEP = 0.5;
const GRID_LINES = 4;

type Place = { x: number; y: number };

const Fade = ({ id, color }: { id: string; color: string }) => (
  <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
    <Stop offset={0} stopColor={color} />
    <Stop offset={1} stopColor={color} stopOpacity={0} />
  </LinearGradient>
);

interface AreaProps {
  places: Place[];
  foot: number;
  stroke: string;
  fill: string;
}

const Area = ({ places, foot, stroke, fill }: AreaProps) => {
  const top = places.map(({ x, y }) => `${x} ${y}`).join('L');
  const [first] = places;
  const last = places[places.length - 1];
  return (
    <G>
      <Path d={`M${first.x} ${foot}L${top}L${last.x} ${foot}Z`} fill={fill} />
      <Path d={`M${top}`} fill="none" stroke={stroke} strokeWidth={4} strokeLinejoin="round" />
    </G>
  );
};

export const LineChart = ({
  width,
  height,
  data,
  domain,
  showGrid,
  showPastIndicator,
  showFutureIndicator,
}: LineChartProps) => {
  if (data.length === 0) return <View style={{ width, height }} />;

  const { toX, toY, yRange } = getChartScale(data, { width, height, domain });
  const toPlace = ({ x, y }: Place) => ({ x: toX(x), y: toY(y) });
  const points: DrawnPoint[] = data.map(datum => ({ ...toPlace(datum), datum }));
  const foot = height - BOTTOM_SPACE;
  const [first] = data;
  const last = data[data.length - 1];
  const series = { foot, stroke: palette.primaryDark, fill: 'url(#lineChartFill)' };

  const gridValues = Array.from(
    { length: GRID_LINES + 1 },
    (_, index) => yRange[0] + ((yRange[1] - yRange[0]) * index) / GRID_LINES,
  );
  return (
    <View style={{ width }}>
      <Svg width={width} height={height}>
        <G>
          <Fade id="lineChartFill" color={palette.primary} />
          <Fade id="lineChartPast" color={palette.gray96} />
        </G>
        {showGrid
          ? gridValues.map(value => (
              <G key={value}>
                <Line x1={0} x2={width} y1={toY(value)} y2={toY(value)} stroke={palette.gray90} />
                <Text {...getKitChartTheme().label} x={2} y={toY(value) - 2} fontSize={10}>
                  {Math.round(value)}
                </Text>
              </G>
            ))
          : null}
        {showPastIndicator ? (
          <Area
            places={[toPlace({ x: first.x - HALF_STEP, y: first.y }), toPlace(first)]}
            foot={foot}
            stroke={palette.gray90}
            fill="url(#lineChartPast)"
          />
        ) : null}
        <Area {...series} places={points} />
        {showFutureIndicator ? (
          <Area
            {...series}
            places={[toPlace(last), toPlace({ x: last.x + HALF_STEP, y: last.y })]}
          />
        ) : null}
        {points.map(point => (
          <ChartPoint key={point.datum.x} {...point} height={height} />
        ))}
      </Svg>
      {points.map(point =>
        point.datum.renderTooltip ? <ChartTooltip key={point.datum.x} {...point} /> : null,
      )}
    </View>
  );
};
