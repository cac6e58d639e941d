/*
 * Runs two sweepstakes blocks on one page of a started app, to check that they don't mix up their
 * results although they share one slice of state. Taps go through the real screen, while the fake
 * back end counts the requests and can be made to fail.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { blocks, eventsNamed } from '#/test/content';
import { startApp } from '#/test/startApp';

const ENTER = 'POST sweepstakes/opt-in';

const show = async () => {
  const app = await startApp('jordan');
  await app.show(
    blocks(
      ['Sweepstakes', { sweepstakesId: '7', text: 'Enter' }],
      ['Sweepstakes', { sweepstakesId: '99', text: 'Join' }],
    ),
  );
  const press = async (name: string) => {
    fireEvent.press(screen.getByLabelText(name));
    await app.settle();
  };
  return { app, press };
};

test('a double tap enters once, and is told as a success', async () => {
  const { app, press } = await show();
  // Not awaited, so the second press comes while the first request is still under way.
  fireEvent.press(screen.getByLabelText('Enter'));
  await press('Enter');
  expect(screen.getByText(/successfully entered/)).toBeTruthy();
  expect(app.backEnd.callsOf(ENTER)).toHaveLength(1);
});

test('each block tells only of its own entry, which is sent once', async () => {
  const { app, press } = await show();
  await press('Enter');
  expect(screen.getByText(/successfully entered/)).toBeTruthy();
  expect(screen.queryByText(/waitlist/)).toBeNull();
  // The repeated entry is answered without a request: the text changes, but the count below stays
  // at one.
  await press('Enter');
  expect(screen.getByText(/already entered/)).toBeTruthy();
  expect(app.backEnd.callsOf(ENTER)).toHaveLength(1);
  expect(eventsNamed('App Native Landing Page - Successful Sweepstakes Entry')).toEqual([
    { sweepstakesID: '7', pageSlug: 'summer', pageTitle: 'Summer' },
  ]);
});

test("a failed entry isn't told as a success after another that worked, and can be repeated", async () => {
  const { app, press } = await show();
  await press('Enter');
  // Fails only after 7 has succeeded, so an earlier success is in the state when 99 goes wrong.
  app.backEnd.fail(ENTER, '500');
  await press('Join');
  expect(screen.queryByText(/waitlist/)).toBeNull();
  expect(screen.getByText(app.getState().sweepstakes.errorMessage!)).toBeTruthy();
  app.backEnd.mend();
  await press('Join');
  expect(screen.getByText(/added to the waitlist/)).toBeTruthy();
});
