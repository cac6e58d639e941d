const around = (distance: number) => ({
  top: distance,
  right: distance,
  bottom: distance,
  left: distance,
});

/** Lets a thumb miss a small control by a little. */
export const HIT_SLOP = around(10);
export const WIDE_HIT_SLOP = around(20);

/** What a thumb needs, in points. */
const TOUCH_TARGET = 44;

/** Lets a low control be pressed above and below it, as if it were high enough for a thumb. */
export const reachFromHeight = (height: number) => {
  const missing = Math.max(TOUCH_TARGET - height, 0);
  return { top: missing / 2, bottom: missing / 2 };
};
