import { startApp } from '#/test/startApp';
import { getSweepstakesIdStatus } from './actions';

const INVITATION = 'loyaltyOptInBottomSheet';

test.each([
  { name: 'rewards', id: '7', invitations: 2 },
  { name: 'rewards', id: '99', invitations: 0 },
  { name: 'jordan', id: '7', invitations: 0 },
])('$name enters $id twice, and is invited to the program $invitations times', async row => {
  const app = await startApp(row.name);
  for (const isDuplicateEntry of [false, true]) {
    await app.send(getSweepstakesIdStatus(row.id));
    expect(app.getState().sweepstakes).toMatchObject({ sweepstakesOptIn: true, isDuplicateEntry });
  }
  const invitations = app.navigator.screens.filter(screen => screen === INVITATION);
  expect(invitations).toHaveLength(row.invitations);
});
