import * as icons from './iconsIndex';

test('offers 120 different icons', () => {
  expect(Object.keys(icons)).toHaveLength(120);
  expect(new Set(Object.values(icons)).size).toBe(120);
});
