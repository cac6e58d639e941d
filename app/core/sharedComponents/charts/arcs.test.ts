import { getShare } from './arcs';
import { getChartScale } from './chartScale';
import { getPageCount } from './LMPagedLineChart';

test.each([
  [50, 0, 100, 0.5],
  [15, 10, 20, 0.5],
  [130, 0, 100, 1],
  [-5, 0, 100, 0],
  [5, 5, 5, 0],
])('%d between %d and %d', (value, min, max, share) => {
  expect(getShare(value, min, max)).toBe(share);
});

it('draws a flat series in the middle, and no NaN', () => {
  const { toY } = getChartScale([{ x: 1, y: 0 }], { width: 100, height: 132 });
  expect(toY(0)).toBe(70);
});

it('has six points a page, and at least one page', () => {
  expect([0, 6, 13].map(getPageCount)).toEqual([1, 1, 3]);
});
