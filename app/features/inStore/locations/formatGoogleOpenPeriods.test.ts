import { formatGoogleOpenPeriods, formatTimeStr } from './formatGoogleOpenPeriods';

test.each([
  ['0930', '09:30', '9:30 AM'],
  ['0000', '00:00', '12:00 AM'],
  ['1200', '12:00', '12:00 PM'],
  ['1730', '17:30', '5:30 PM'],
])('%s reads %s or %s', (time, long, short) => {
  expect([formatTimeStr(time), formatTimeStr(time, true)]).toEqual([long, short]);
});

test('periods stand in the order of the days on which they close', () => {
  const periods = [
    { open: { day: 2, time: '1800' }, close: { day: 3, time: '0100' } },
    { open: { day: 0, time: '0000' } },
    { close: { day: 1, time: '1730' } },
  ];
  expect(formatGoogleOpenPeriods(periods, true)).toEqual([
    { day: 1, open: null, close: '5:30 PM' },
    { day: 3, open: '6:00 PM', close: '1:00 AM' },
    { open: '12:00 AM', close: null },
  ]);
});
