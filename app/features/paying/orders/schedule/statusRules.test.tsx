/*
 * Runs one set of schedules through the list, the timeline and the sheet, and compares the
 * amounts, texts, icons and colours they give. The cases are shared, so a new one needs a row in
 * the text table and an entry in the table of looks. The timeline helper is called outside a
 * component here, which works only as long as it calls no React hook itself.
 */
import { I18n } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';
import { aSchedule, type ScheduleFields } from '#/test/orderFixtures';
import { startApp } from '#/test/startApp';
import { renderLabelText, renderMoney } from './list/rowStatus';
import { useTimeLineHelper as timeLineHelper } from './timeline/useTimeLineHelper';

/**
 * Fields laid over the fixture's defaults, which stand for an instalment of $25.00 still owed.
 * satisfies checks the fields but keeps the names, so that Case is the union of the keys.
 */
const CASES = {
  owed: {},
  partlyPaid: { paid: 10 },
  paid: { paid: 25 },
  pending: { pending: 25 },
  partlyPending: { pending: 10 },
  overdue: { overdue: true },
  overdueWithFee: { overdue: true, owed: 33, owedLateFee: 8 },
  partlyRefunded: { paid: 25, refundedInstallment: 10 },
  refunded: { paid: 25, refundedInstallment: 25 },
  cancelled: { owed: 0 },
} satisfies Record<string, ScheduleFields>;

type Case = keyof typeof CASES;

const WITH_FEE = 'Overdue\n+Inc. $8.00 late fee';

// After the name come the amount, then the texts of list, timeline and sheet. A payment of 10
// leaves $15.00 of 25, still "Owing" in the list, empty in the timeline and "Partial payment" in
// the sheet.
test.each<[Case, string, string, string, string]>([
  ['owed', '$25.00', 'Owing', '', ''],
  ['partlyPaid', '$15.00', 'Owing', '', 'Partial payment'],
  ['paid', '$25.00', 'Paid', 'Paid', 'Paid'],
  ['pending', '$25.00', 'Pending', 'Pending', 'Pending'],
  ['partlyPending', '$15.00', 'Owing', '', ''],
  ['overdue', '$25.00', 'Overdue', 'Overdue', 'Overdue'],
  ['overdueWithFee', '$33.00', 'Overdue inc. $8.00 late fee', WITH_FEE, WITH_FEE],
  ['partlyRefunded', '$25.00', 'Partial refund', 'Partial refund', 'Partial refund'],
  ['refunded', '$25.00', 'Refunded', 'Refunded', 'Refunded'],
  ['cancelled', '$0.00', 'Cancelled', 'Cancelled', 'Cancelled'],
])('%s: %s in the list, the timeline and the sheet', async (name, ...told) => {
  await startApp('jordan');
  const schedule = aSchedule(CASES[name]);
  expect([
    renderMoney(schedule),
    renderLabelText(schedule),
    timeLineHelper(I18n).getStatus(schedule),
    timeLineHelper(I18n, true).getStatus(schedule),
  ]).toEqual(told);
});

test.each(['refundedInstallment', 'owedLateFee'])('without %s there is no status', field => {
  // An overdue schedule would otherwise have a text, so the empty string shows that the missing
  // amount decides.
  const overdue = aSchedule(CASES.overdue);
  const schedule = { ...overdue, summary: { ...overdue.summary, [field]: undefined } };
  expect(renderLabelText(schedule)).toBe('');
  expect(timeLineHelper(I18n).getStatus(schedule)).toBe('');
});

test('each status has its own icon and colour', () => {
  const { getIcon, getTextColor } = timeLineHelper(I18n, true);
  // The icon is not rendered: its test ID is read from the props of the returned element.
  const lookOf = (fields: ScheduleFields, isNextDue = false) => {
    const schedule = { ...aSchedule(fields), isNextDue };
    return [getIcon(schedule).props.testID, getTextColor(schedule)];
  };
  const { black, gray40, accessoryFire } = palette;
  const looks = Object.entries(CASES).map(([kind, fields]) => [kind, lookOf(fields)]);
  expect(Object.fromEntries(looks)).toEqual({
    owed: ['circleIcon', gray40],
    partlyPaid: ['circleIcon', black],
    paid: ['checkIcon', black],
    pending: ['circleIcon', gray40],
    partlyPending: ['circleIcon', gray40],
    overdue: ['overdueIcon', accessoryFire],
    overdueWithFee: ['overdueIcon', accessoryFire],
    partlyRefunded: ['checkIcon', black],
    refunded: ['undoIcon', black],
    cancelled: ['cancelledIcon', gray40],
  });
  // Being next due turns an owed instalment from gray to black, but leaves an overdue one as it
  // was.
  expect(lookOf({}, true)).toEqual(['circleIcon', black]);
  expect(lookOf(CASES.overdue, true)).toEqual(['overdueIcon', accessoryFire]);
});
