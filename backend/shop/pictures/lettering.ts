/*
 * Sets a line of text as stroked paths, using a table of letter shapes. Letters are laid out from
 * left to right, then the whole line is centred, stretched and slanted. The width returned with
 * the drawing lets a caller scale the line to fit its space.
 */
import { moved, stroke } from './shapes';

/** Capitals as single lines, 10 high: a picture can load no font. */
const LETTERS: Record<string, [width: number, line: string]> = {
  A: [8, 'M0 10 4 0l4 10M1.3 7h5.4'],
  B: [6.2, 'M0 4.7h3a2.35 2.35 0 0 0 0-4.7H0v10h3.5a2.65 2.65 0 0 0 0-5.3z'],
  C: [8.2, 'M8.2 1.2a5 5 0 1 0 0 7.6'],
  D: [7.6, 'M0 0h2.6a5 5 0 0 1 0 10H0z'],
  E: [5.6, 'M5.6 0H0v10h5.6M0 5h4.6'],
  F: [5.4, 'M5.4 0H0v10M0 5h4.4'],
  G: [9.4, 'M8.2 1.2A5 5 0 1 0 9.4 7.4V5.3H5.6'],
  H: [7, 'M0 0v10M7 0v10M0 5h7'],
  I: [0, 'M0 0v10'],
  J: [5, 'M5 0v7.5a2.5 2.5 0 0 1-5 0'],
  K: [6.4, 'M0 0v10M6 0 0 6M2.2 3.9 6.4 10'],
  L: [5, 'M0 0v10h5.2'],
  M: [9.4, 'M0 10V0l4.7 7.5L9.4 0v10'],
  N: [7.2, 'M0 10V0l7.2 10V0'],
  O: [10, 'M5 0a5 5 0 1 0 .01 0z'],
  P: [6, 'M0 10V0h3a3 3 0 0 1 0 6H0'],
  Q: [10, 'M5 0a5 5 0 1 0 .01 0zM6.5 6.5l3.5 3.7'],
  R: [6.3, 'M0 10V0h3a2.9 2.9 0 0 1 0 5.8H0M3.2 5.8 6.3 10'],
  S: [6.2, 'M5.8 1.2C4-1 .3 0 .3 2.5c0 3.2 5.9 1.7 5.9 5C6.2 10.3 1.6 11 0 8.4'],
  T: [7, 'M0 0h7M3.5 0v10'],
  U: [7, 'M0 0v6.5a3.5 3.5 0 0 0 7 0V0'],
  V: [8, 'M0 0l4 10L8 0'],
  W: [12, 'M0 0l3 10L6 1l3 9 3-10'],
  X: [7, 'M0 0l7 10M7 0 0 10'],
  Y: [7.4, 'M0 0l3.7 5.5L7.4 0M3.7 5.5V10'],
  Z: [6.6, 'M0 0h6.6L0 10h6.6'],
  '&': [8, 'M8 10 2 3.4C0 1 2 0 3.2 0 5 0 6 2.2 3.6 3.9L1.4 5.6C-1.4 8.4 1.4 10 3 10q3 0 4.6-4.4'],
  ' ': [2, ''],
};

export interface Hand {
  weight: number;
  spacing: number;
  /** Below 1 is condensed. */
  stretch: number;
  slant: number;
}

/** A line of capitals whose middle is the origin. */
export const letter = (text: string, ink: string, { weight, spacing, stretch, slant }: Hand) => {
  // Letter widths run between the centres of strokes, so the weight is added to keep `spacing`
  // clear between the inked edges: 2.6 + 1 moves on by 3.6 and leaves 1 visible.
  const gap = weight + spacing;
  let end = 0;
  const letters = Array.from(text.toUpperCase(), sign => {
    // A sign without an entry, such as a digit or a hyphen, becomes a blank.
    const [width, line] = LETTERS[sign] ?? LETTERS[' '];
    const start = end;
    end += width + gap;
    return moved(`translate(${start.toFixed(1)})`, stroke(line, ink, weight));
  });
  const width = end - gap;
  // Transforms apply from right to left: centre, stretch, then skew, so the slant leans about the
  // middle. The width adds half a stroke at either end, and `slant / 5` for the lean: 12 degrees
  // over a height of 10 shifts about 2.1, and 2.4 is allowed.
  return {
    width: (width + weight) * stretch + slant / 5,
    drawn: moved(`skewX(${-slant}) scale(${stretch} 1) translate(${-width / 2} -5)`, ...letters),
  };
};
