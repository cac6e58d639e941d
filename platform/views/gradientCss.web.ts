import type { GradientProps } from './gradient.types';

const round = (value: number) => Math.round(value * 1000) / 1000;

/**
 * Colour stops may lie outside the box, as on devices. Exact for horizontal and vertical gradients;
 * a slanting one follows the box's diagonal.
 */
export const toGradientCss = ({
  colors,
  locations,
  start = { x: 0.5, y: 0 },
  end = { x: 0.5, y: 1 },
}: GradientProps) => {
  const across = end.x - start.x;
  const down = end.y - start.y;
  const stops = colors.map((color, index) => ({
    color,
    at: locations?.[index] ?? index / (colors.length - 1),
  }));
  const draw = (direction: string, toPercentage: (at: number) => number) =>
    `linear-gradient(${direction}, ${stops
      .map(({ color, at }) => `${color} ${round(toPercentage(at) * 100)}%`)
      .join(', ')})`;

  if (down === 0 && across !== 0) return draw('to right', at => start.x + at * across);
  if (across === 0) return draw('to bottom', at => start.y + at * down);
  return draw(`to ${down > 0 ? 'bottom' : 'top'} ${across > 0 ? 'right' : 'left'}`, at => at);
};
