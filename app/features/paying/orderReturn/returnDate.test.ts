import { isOutOfRange, toReturnDate } from './returnDate';

const ORDERED = new Date(2024, 2, 5, 14);

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 2, 12, 0, 30) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['04/03/2024', true, '2024-03-04'],
  ['05/03/2024', false, '2024-03-05'],
  ['12/03/2024', false, '2024-03-12'],
  ['13/03/2024', true, '2024-03-13'],
  ['1/03/2024', true, '2024-03-01'],
  ['05/03/20', false, ''],
  ['31/02/2024', false, ''],
  ['//', false, ''],
  [null, false, ''],
])('%s is refused: %s, and sent as "%s"', (typed, isRefused, sent) => {
  expect(isOutOfRange(typed, ORDERED)).toBe(isRefused);
  expect(toReturnDate(typed)).toBe(sent);
});
