/*
 * Paints a flat magnifying glass with an eye in its lens, from a list of filled outlines.
 */
import { type ShapeList, Shapes } from './Shapes';
import { type DrawingSize, SizedDrawing } from './SizedDrawing';

/**
 * Order matters: the handle comes first so that the rim covers its upper end. The black eye
 * outline holds a second contour that even-odd filling leaves open, so the white beneath shows
 * through.
 */
const SHAPES: ShapeList = [
  ['black', 'M111.3 100.7l-30-30a7.5 7.5 0 0 0-10.6 10.6l30 30a7.5 7.5 0 0 0 10.6-10.6Z'],
  ['#FFB600', 'M109.2 102.8l-22-22a4.5 4.5 0 0 0-6.4 6.4l22 22a4.5 4.5 0 0 0 6.4-6.4Z'],
  ['black', 'M5 48a43 43 0 1 0 43-43 43 43 0 0 0-43 43Z'],
  ['#9AFFE2', 'M13 48a35 35 0 1 0 35-35 35 35 0 0 0-35 35Z'],
  ['white', 'M19 48q29-28 58 0-29 28-58 0Z'],
  [
    'black',
    'M48 32q-15.3 0-30.4 14.6a2 2 0 0 0 0 2.8q15.1 14.6 30.4 14.6 15.3 0 30.4-14.6a2 2 0 0 0 0-2.8q-15.1-14.6-30.4-14.6ZM77 48q-29-28-58 0 29 28 58 0Z',
  ],
  ['black', 'M33 48a11 11 0 1 0 11-11 11 11 0 0 0-11 11Z'],
  ['white', 'M37.3 44a3.2 3.2 0 1 0 3.2-3.2 3.2 3.2 0 0 0-3.2 3.2Z'],
];

/** An eye that searches through a glass. */
export function MagnifyingEyeGlassIcon({ width = 120, height = 120, style }: DrawingSize) {
  return (
    <SizedDrawing width={width} height={height} viewBox="0 0 120 120" style={style}>
      <Shapes shapes={SHAPES} />
    </SizedDrawing>
  );
}
