/** A heart of this width around a centre. */
const heart = (width: number, centreX: number, centreY: number) => {
  // The outline is drawn 18 units wide around 0, 0, then scaled and moved. For a width of 21
  // around 12, 12 the bottom tip at 0, 8.1 becomes 12 + 8.1 * 21 / 18, giving '12.00 21.45'.
  const at = (x: number, y: number) =>
    `${(centreX + (x * width) / 18).toFixed(2)} ${(centreY + (y * width) / 18).toFixed(2)}`;
  return [
    `M${at(0, 8.1)}`,
    `C${at(-4.5, 4.9)} ${at(-9, 1.2)} ${at(-9, -3.2)}`,
    `C${at(-9, -5.9)} ${at(-6.8, -8.1)} ${at(-4.1, -8.1)}`,
    `C${at(-2.4, -8.1)} ${at(-0.9, -7.2)} ${at(0, -5.8)}`,
    `C${at(0.9, -7.2)} ${at(2.4, -8.1)} ${at(4.1, -8.1)}`,
    `C${at(6.8, -8.1)} ${at(9, -5.9)} ${at(9, -3.2)}`,
    `C${at(9, 1.2)} ${at(4.5, 4.9)} ${at(0, 8.1)}Z`,
  ].join('');
};

export const CLASSIC_BOX = '0 0 24 24';
export const CLASSIC_HEART = heart(21, 12, 12);
export const HOLLOW_HEART = heart(20, 12, 12);

export const BADGE_BOX = '0 0 32 32';
export const BADGE_FILLED_HEART = heart(15, 16, 16.5);
export const BADGE_OUTLINED_HEART = heart(12.7, 16, 16.5);

/**
 * The box starts at -9 and is 32 high, so its middle lies at 7, close to the heart's centre at
 * 7.8.
 */
export const V2_BOX = '0 -9 16 32';
export const V2_HEART = heart(12.7, 8, 7.8);
