import { toGradientCss } from './gradientCss.web';

const colors = ['white', 'black'] as const;

test.each([
  ['downwards', {}, 'to bottom, white 0%, black 100%'],
  [
    'beyond the box',
    { start: { x: -0.5, y: 0 }, end: { x: 1.5, y: 0 } },
    'to right, white -50%, black 150%',
  ],
  [
    'between its stops',
    { locations: [0, 0.5] as const, start: { x: 0, y: 0.5 }, end: { x: 0, y: 1 } },
    'to bottom, white 50%, black 75%',
  ],
  [
    'slanting',
    { start: { x: 1, y: 0 }, end: { x: 0, y: 1 } },
    'to bottom left, white 0%, black 100%',
  ],
])('draws a gradient %s', (_, props, css) => {
  expect(toGradientCss({ colors, ...props })).toBe(`linear-gradient(${css})`);
});
