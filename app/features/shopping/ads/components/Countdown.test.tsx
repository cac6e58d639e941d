import { act, render, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { palette } from '#/core/styles/palette';
import { Countdown } from './Countdown';

beforeAll(() => setLocale('en-US'));
beforeEach(() => jest.useFakeTimers({ now: new Date('2030-01-01T00:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2030-02-10T03:05:00', '40d3h5m', palette.white],
  ['2030-01-01T12:00:00', '12h0m0s', palette.white],
  ['2030-01-01T11:59:30', '11h59m30s', palette.accessory5],
  ['2029-01-01T00:00:00', '0h0m0s', palette.accessory5],
])('until %s it shows %s', (endTime, text, color) => {
  render(<Countdown endTime={endTime} testID="timer" />);
  expect(screen.getByTestId('timer')).toHaveTextContent(text);
  expect(screen.getByText(/m$/)).toHaveStyle({ color });
});

test.each([
  ['2030-01-01T00:00:02Z', 2],
  ['soon', 0],
])('in four seconds, an end at "%s" is told %i times', (endTime, times) => {
  const onTimeEnd = jest.fn();
  render(<Countdown endTime={endTime} onTimeEnd={onTimeEnd} />);
  for (let tick = 0; tick < 4; tick += 1) act(() => jest.advanceTimersByTime(1000));
  expect(onTimeEnd).toHaveBeenCalledTimes(times);
  expect(screen.queryByText(/NaN/)).toBeNull();
});
