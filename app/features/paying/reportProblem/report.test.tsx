/*
 * Follows a report from the amount through the photos to its sending, with real screens and state
 * and a fake back end. The first two groups draw a single screen and read what it leaves in the
 * form. The last group fills the form by actions, presses Submit on the description screen, and
 * checks the parts sent, the screens left on the stack and how success or failure is told. The
 * photo picker is replaced, so each test decides what is picked.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { comment, disputesOf } from '#/backend/state/orders/disputes';
import { seededOrderId } from '#/backend/state/orders/seeds/kinds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import { action } from '#/core/state/actions';
import type { OrderRecord } from '#/features/paying/orders/types';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { pickPhotos } from '#/platform/system/photoPicker';
import { refuse } from '#/test/fakeBackEnd';
import { anOrder } from '#/test/orderFixtures';
import { type RunningApp, startApp } from '#/test/startApp';
import type { ReasonType } from './actions';
import { ChooseAmount } from './screens/ChooseAmount';
import { DescribeProblem } from './screens/DescribeProblem';
import { ReportFailure } from './screens/ReportFailure';
import { UploadContainer } from './screens/UploadContainer';

// Only pickPhotos is replaced; the rest of the module stays real. Jest lifts this call above the
// imports, so the screens get the mock too.
jest.mock('#/platform/system/photoPicker.web', () => ({
  ...jest.requireActual('#/platform/system/photoPicker.web'),
  pickPhotos: jest.fn(),
}));

const REPORT = 'POST orders/*/create-dispute';
const MB = 1024 * 1024;
const TOO_LARGE = "Photos larger than 5 MB couldn't be attached.";
const TOO_MANY = "Can't attach more than 3 photos.";

/**
 * Passing undefined as the size brings in the default of 1 MB, so a photo of unknown size has to
 * be made by overwriting the field afterwards.
 */
const aPhoto = (fileName: string, fileSize: number | undefined = MB) => ({
  uri: `file:///${fileName}`,
  fileName,
  type: 'image/png',
  fileSize,
  file: new Blob([fileName], { type: 'image/png' }),
});

let app: RunningApp;
let order: OrderRecord;
const form = () => app.getState().reportProblem;
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await app.settle();
};

beforeEach(async () => {
  app = await startApp('jordan');
  const base = anOrder({ id: seededOrderId(app.consumer, 'plain') });
  // What is left to dispute after refunds; the amounts typed below are measured against these 120.
  const orderAmountAfterRefund = { amount: 120, currency: 'USD' };
  order = { ...base, orderSummary: { ...base.orderSummary!, orderAmountAfterRefund } };
});

describe('the amount', () => {
  const enter = async (typed: string) => {
    await app.show(<ChooseAmount order={order} />);
    // Ticking the box comes first, as it brings up the field for an amount of one's own.
    fireEvent.press(screen.getByRole('checkbox'));
    fireEvent.changeText(screen.getByLabelText('How much are you disputing?'), typed);
  };

  // A comma counts as the decimal sign. Refused are the full 120, zero, a third decimal, a missing
  // leading digit, more than one comma and an empty field; the form's amount then stays null.
  test.each([
    ['12,5', '12.5'],
    ['119.99', '119.99'],
    ...['120', '0', '0.00', '12.345', '.5', '1,000,5', ''].map(typed => [typed, null]),
  ])('typed as "%s" gives %s', async (typed, amount) => {
    await enter(typed!);
    await press('Continue');
    expect(form().amount).toBe(amount);
    // A valid amount leads on to the photos; an invalid one keeps the screen and shows the
    // message.
    expect(app.navigator.current() === 'uploadContainer').toBe(!!amount);
    expect(!screen.queryByText('The amount is invalid')).toBe(!!amount);
  });

  // The 999 typed before must be forgotten and not refused: the whole 120 is taken, which can't be
  // typed as an amount of one's own.
  test('is the order’s once the box is unticked again', async () => {
    await enter('999');
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Continue');
    expect(form()).toMatchObject({ amount: '120', expectedDate: '' });
  });
});

describe('the photos', () => {
  const choose = (photos: ReturnType<typeof aPhoto>[]) => {
    // Answers a single opening of the picker, so each choice needs its own call, made before the
    // press.
    jest.mocked(pickPhotos).mockResolvedValueOnce(photos);
    return press('Choose photo');
  };
  const names = () => form().photos?.map(({ fileName }) => fileName);
  // Gives the warnings in the order of this list, whatever the order in which they were
  // dispatched.
  const toasts = () =>
    [TOO_LARGE, TOO_MANY].filter(text => JSON.stringify(app.actions).includes(text));

  // Two photos are there already, so one place is left. In the last case the empty photo is
  // dropped as unfit, then 2 + 2 exceeds 3: "d" takes the last place, "e" is cut, and both
  // warnings appear. Exactly 5 MB still fits; one byte more doesn't.
  test.each([
    ['nothing', [], ['a', 'b'], []],
    ['one at the limit', [aPhoto('c', 5 * MB)], ['a', 'b', 'c'], []],
    [
      'a large one and a small one',
      [aPhoto('c', 5 * MB + 1), aPhoto('d')],
      ['a', 'b', 'd'],
      [TOO_LARGE],
    ],
    ['one of unknown size', [{ ...aPhoto('c'), fileSize: undefined! }], ['a', 'b'], [TOO_LARGE]],
    [
      'an empty one and two more',
      [aPhoto('c', 0), aPhoto('d'), aPhoto('e')],
      ['a', 'b', 'd'],
      [TOO_LARGE, TOO_MANY],
    ],
  ])('two, then %s', async (_name, picked, kept, told) => {
    await app.show(<UploadContainer order={order} />);
    await choose([aPhoto('a'), aPhoto('b')]);
    await choose(picked);
    expect(names()).toEqual(kept);
    expect(toasts()).toEqual(told);
  });

  test('one is needed to go on, and none outlives the screen', async () => {
    await app.show(<UploadContainer order={order} />);
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
    await choose([aPhoto('a'), aPhoto('b'), aPhoto('c')]);
    // The second photo stands at position 1, so "b" goes and "c" moves up.
    fireEvent.press(screen.getByLabelText('Remove Receipt Image #2'));
    expect(names()).toEqual(['a', 'c']);
    await press('Next');
    expect(app.navigator.current()).toBe('describeProblem');
    // Going on to the next screen keeps the photos; it is the unmounting that clears them.
    screen.unmount();
    expect(form().photos).toBeNull();
  });
});

describe('sending', () => {
  const fillIn = async (reason: ReasonType = 'NON_RECEIPT_REASON_1', expectedDate = '') => {
    // The reason under test is sent last because each reason overwrites the one before it. The
    // order of the other actions doesn't matter, as they set different fields.
    await app.send(
      { type: 'NOT_RECEIVED_GOODS' },
      action('UPDATE_AMOUNT_AND_DATE', { amount: '12.5', expectedDate }),
      action('SELECT_PHOTO_RESPONSE', { data: [aPhoto('a.png'), aPhoto('b.png')] }),
      { type: reason },
    );
    NavigationService.navigate('describeProblem', { order });
    await app.show(<DescribeProblem order={order} />);
    await app.pass(100);
    fireEvent.changeText(screen.getByLabelText('Describe the problem'), 'Nothing came');
  };
  // Reads the form data of the first request as pairs of name and value, with each file reduced to
  // its name so that the parts can be compared.
  const sentParts = () =>
    [...(app.backEnd.callsOf(REPORT)[0].body as [string, string | File][])].map(([name, value]) => [
      name,
      typeof value === 'string' ? value : value.name,
    ]);

  test.each<[ReasonType, string, string]>([
    ['OUT_OF_STOCK', 'SINGLE_USE_CARD', 'OUT_OF_STOCK'],
    ['MERCHANT_CANCELLED', 'SINGLE_USE_CARD', 'MERCHANT_CANCELLED'],
    ['NON_RECEIPT_REASON_2', 'PRODUCT_NOT_RECEIVED', 'ORDER_CANCELED'],
    ['NON_RECEIPT_REASON_3', 'PRODUCT_NOT_RECEIVED', 'CHARGED_NOT_FINALIZED'],
  ])('%s goes out once, however often it is pressed', async (type, reason, reasonDetail) => {
    await fillIn(type);
    // While the answer is held, the second press meets a request still under way.
    const release = app.backEnd.hold(REPORT);
    await press('Submit');
    await press('Submit');
    release();
    await app.settle();

    expect(app.backEnd.callsOf(REPORT)).toHaveLength(1);
    // The order of the parts counts. No date was given, so there is no expectItemDate between the
    // subject and the files.
    expect(sentParts()).toEqual([
      ['reason', reason],
      ['reasonDetail', reasonDetail],
      ['amount', '12.5'],
      ['subject', 'Nothing came'],
      ['files', 'a.png'],
      ['files', 'b.png'],
    ]);
    // After a success the steps of the report are gone from the stack, so going back can't lead
    // into a form already sent.
    expect(app.navigator.stack()).toEqual(['tabRoot', 'reportResult']);
    expect(JSON.stringify(recordedCalls())).toContain(`Order - Report Problem ${reason} submit`);
  });

  // Dates are read day first: 5/7/2024 is 5 July, and Date.UTC counts months from 0, hence the 6.
  // The date follows reason, detail, amount and subject as the fifth part. Where the text isn't
  // taken as a date, the part is left out and the first file moves up into its place.
  test.each([
    ['5/7/2024', ['expectItemDate', String(Date.UTC(2024, 6, 5))]],
    ['05/07/2024', ['files', 'a.png']],
    ['31/2/2024', ['files', 'a.png']],
  ])('with goods expected on %s, the fifth part is %p', async (date, part) => {
    // Undefined selects the default reason, so that only the date varies.
    await fillIn(undefined, date);
    await press('Submit');
    expect(sentParts()[4]).toEqual(part);
  });

  test('an order takes one report at a time, and two in all', async () => {
    await fillIn();
    const report = async () => {
      await press('Submit');
      // A refused report gives its error code, an accepted one the name of the screen reached.
      return Object(app.navigator.params()).errorCode ?? app.navigator.current();
    };
    const cancel = () =>
      app.send(action('CANCEL_DISPUTE_REQUEST', { id: disputesOf(app.consumer)[0].id }));

    // The elements are awaited from left to right, so the second report starts after the first has
    // been answered. It conflicts with the open dispute. Once that is cancelled another report is
    // accepted, but after a second cancelling the third is refused for the number of reports.
    expect([await report(), await report()]).toEqual(['reportResult', 'conflict']);
    await cancel();
    expect(await report()).toBe('reportResult');
    await cancel();
    expect(await report()).toBe('too_many_requests');
  });

  test('is told as sent where only the answer was lost', async () => {
    await fillIn();
    app.backEnd.fail(REPORT, 'lost after accepted');
    await press('Submit');
    expect(app.navigator.current()).toBe('reportResult');
  });

  // Success removes the description screen from beneath the profile, while failure keeps it there
  // so that the report can be sent again. In both cases the profile stays in front.
  test.each([
    [undefined, 'SUCCESS'],
    [refuse(409, 'conflict'), 'FAILURE'],
  ])('who has gone on meanwhile is told by a toast (%#)', async (answer, type) => {
    await fillIn();
    if (answer) app.backEnd.answers[REPORT] = answer;
    const release = app.backEnd.hold(REPORT);
    await press('Submit');
    NavigationService.navigate('profile');
    release();
    await app.settle();
    const kept = type === 'FAILURE' ? ['describeProblem'] : [];
    expect(app.navigator.stack()).toEqual(['tabRoot', ...kept, 'profile']);
    expect(app.find(QUEUE_TOAST)?.message).toMatchObject({ type });
  });

  // The order has a dispute already, but not from this report, which never arrived. Finding it
  // there must not be taken as a sign that the report was received.
  test.each(['withShop', 'cancelled'] as const)(
    'is told as failed where the order had an older report (%s)',
    async state => {
      await fillIn();
      const older = comment('CONSUMER', 'It came broken');
      const [dispute] = disputesOf(app.consumer);
      // The copy takes over the order's id, so that it counts as an earlier dispute of the very
      // order being reported.
      disputesOf(app.consumer).push({ ...dispute, orderId: order.id, state, comments: [older] });
      app.backEnd.fail(REPORT, 'no connection');
      await press('Submit');
      expect(app.navigator.current()).toBe('reportFailure');
    },
  );

  test('a description of spaces can’t be sent', async () => {
    await fillIn();
    // Spaces and line breaks alone count as empty.
    fireEvent.changeText(screen.getByLabelText('Describe the problem'), ' \n ');
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  });

  // Conflict and too many requests have explanations of their own; a lost connection gets the
  // general one.
  test.each([
    [refuse(409, 'conflict'), /Only one active dispute/],
    [refuse(429, 'too_many_requests'), /Too many requests/],
    [undefined, /visit our Help Center/],
  ])('a failure is explained, and the report kept (%#)', async (answer, text) => {
    await fillIn();
    if (answer) app.backEnd.answers[REPORT] = answer;
    else app.backEnd.fail(REPORT, 'no connection');
    await press('Submit');
    expect(app.navigator.stack().slice(-2)).toEqual(['describeProblem', 'reportFailure']);
    // The text and both photos survive the failure, so nothing has to be entered again.
    expect(form()).toMatchObject({ subject: 'Nothing came', photos: { length: 2 } });

    screen.unmount();
    // Draws the failure screen with the very params the app navigated with, so the explanation
    // shown comes from the real outcome.
    await app.show(<ReportFailure orderId={order.id} {...app.navigator.params()} />);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });
});
