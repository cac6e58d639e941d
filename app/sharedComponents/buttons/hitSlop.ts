const around = (distance: number) => ({
  top: distance,
  right: distance,
  bottom: distance,
  left: distance,
});

/** Lets a thumb miss a small control by a little. */
export const HIT_SLOP = around(10);
export const WIDE_HIT_SLOP = around(20);
