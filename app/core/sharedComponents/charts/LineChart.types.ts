import type { ReactNode } from 'react';

export interface LineChartPoint {
  /** Place in data units. The value label shows `y`. */
  x: number;
  y: number;
  xLabel?: string;
  emphasize?: boolean;
  hideValueLabel?: boolean;
  /** Draws a guide line from the point down to the foot of the chart. */
  verticalLine?: boolean;
  dotStrokeColor?: string;
  /** The content of a bubble above the point. */
  renderTooltip?: (drawn: DrawnPoint) => ReactNode;
}

export interface DrawnPoint {
  /** Place on the screen. */
  x: number;
  y: number;
  datum: LineChartPoint;
}

export interface ChartDomain {
  x?: [number, number];
  y?: [number, number];
}

export interface LineChartProps {
  width: number;
  height: number;
  data: LineChartPoint[];
  /** The ranges to show. Without them, all of the data. */
  domain?: ChartDomain;
  showGrid?: boolean;
  /** Lead the line in from before its first point, and out beyond its last. */
  showPastIndicator?: boolean;
  showFutureIndicator?: boolean;
}
