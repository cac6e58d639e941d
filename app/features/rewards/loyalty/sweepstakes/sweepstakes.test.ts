import { startApp } from '#/test/startApp';
import { getSixtyDayQuestSweepstakesOptIn, getSweepstakesIdStatus } from './actions';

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

describe('an entry whose answer was lost', () => {
  const lose = async (name: string) => {
    const app = await startApp(name);
    app.backEnd.fail('POST sweepstakes/opt-in', 'lost after accepted');
    return app;
  };

  test('is found, and is no second one', async () => {
    const app = await lose('jordan');
    await app.send(getSweepstakesIdStatus('7'));
    await app.waitOut();
    expect(app.getState().sweepstakes).toMatchObject({
      isOptedIn: true,
      isDuplicateEntry: false,
      errorMessage: null,
    });
  });

  test('leads on from the quest, too', async () => {
    const app = await lose('quest-done');
    await app.send(getSixtyDayQuestSweepstakesOptIn());
    await app.waitOut();
    expect(app.navigator.current()).toBe('questSuccessScreen');
  });
});
