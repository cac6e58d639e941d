/** `Solid` sits on pictures, `Hollow` is a plain outline. */
export const FillStyle = { Solid: 0, Hollow: 1 } as const;
export type FillStyle = (typeof FillStyle)[keyof typeof FillStyle];
