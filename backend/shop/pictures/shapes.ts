/**
 * Writes the SVG elements that the drawings are made of, as plain strings. Shapes are joined by
 * concatenation, grouped under a transform by `moved`, and wrapped into a document by `svg`.
 * Nothing is measured or clipped here, so order and bounds are up to the caller.
 */
export const path = (line: string, fill: string) => `<path d="${line}" fill="${fill}"/>`;

/**
 * The round ends reach half the width beyond the line.
 */
export const stroke = (line: string, ink: string, width = 2) =>
  `<path d="${line}" fill="none" stroke="${ink}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const stitch = (line: string, ink: string) =>
  `<path d="${line}" fill="none" stroke="${ink}" stroke-dasharray="3 2.5"/>`;

/**
 * A radius of half the height gives fully round ends, as 10.5 does for a height of 21.
 */
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, across: number, down: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${down}" fill="${fill}"/>`;

export const dot = (x: number, y: number, radius: number, fill: string) =>
  oval(x, y, radius, radius, fill);

export const moved = (transform: string, ...parts: string[]) =>
  `<g transform="${transform}">${parts.join('')}</g>`;

/** The left half of a drawing, and its mirror image. */
export const pair = (...parts: string[]) =>
  parts.join('') + moved('matrix(-1 0 0 1 200 0)', ...parts);

/**
 * Indexes start at 0, and a count of 0 gives an empty string.
 */
export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * The view box equals the size, so one unit is one pixel until the picture is scaled.
 */
export const svg = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`;
