/** The gauge is open at the bottom: it runs from 140 degrees left of the top to 140 degrees right of it. */
const GAUGE_ANGLE = 280;
const START = -140;

const toPoint = (centreX: number, centreY: number, radius: number, degrees: number) => {
  const radians = (degrees * Math.PI) / 180;
  return `${centreX + radius * Math.sin(radians)} ${centreY - radius * Math.cos(radians)}`;
};

interface Arc {
  centreX: number;
  centreY: number;
  /** Of the middle line of the band. */
  radius: number;
  thickness: number;
  /** From 0 to 1. */
  share: number;
}

/** The middle line of a band with round ends that starts at the gauge's left end. Empty for no share. */
export const getArcPath = ({ centreX, centreY, radius, thickness, share }: Arc) => {
  if (share <= 0) return '';
  const roundEnd = (thickness / 2 / radius) * (180 / Math.PI);
  const from = START + roundEnd;
  const to = Math.max(START + share * GAUGE_ANGLE - roundEnd, from + 0.01);
  const isLong = to - from > 180 ? 1 : 0;
  const start = toPoint(centreX, centreY, radius, from);
  return `M${start}A${radius} ${radius} 0 ${isLong} 1 ${toPoint(centreX, centreY, radius, to)}`;
};

/** How far a value has come from min to max, from 0 to 1. */
export const getShare = (value: number, min: number, max: number) => {
  const share = (value - min) / (max - min);
  return Number.isFinite(share) ? Math.min(Math.max(share, 0), 1) : 0;
};
