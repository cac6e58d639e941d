import type { ChartDomain, LineChartPoint } from './LineChart.types';

/** Leaves room for the labels above the highest point. */
const TOP_SPACE = 20;
export const BOTTOM_SPACE = 12;

const HALF_STEP = 0.5;

type Range = [number, number];

/** Maps one range onto another. An empty range lands in the middle. */
const getScale =
  ([from, to]: Range, [start, end]: Range) =>
  (value: number) =>
    to === from ? (start + end) / 2 : start + ((value - from) / (to - from)) * (end - start);

export const getChartScale = (
  data: LineChartPoint[],
  { width, height, domain }: { width: number; height: number; domain?: ChartDomain },
) => {
  const xs = data.map(({ x }) => x);
  const ys = data.map(({ y }) => y);
  const xRange = domain?.x ?? [Math.min(...xs) - HALF_STEP, Math.max(...xs) + HALF_STEP];
  const yRange = domain?.y ?? [Math.min(0, ...ys), Math.max(...ys)];
  return {
    xRange,
    yRange,
    toX: getScale(xRange, [0, width]),
    toY: getScale(yRange, [height - BOTTOM_SPACE, TOP_SPACE]),
  };
};
