import { fireEvent, screen } from '@testing-library/react-native';

import { PreApprovedSpendPromptContainer } from '#/features/comingIn/register/prompts/PreApprovedSpendPromptContainer';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);

const open = async (isOffered = true) => {
  const flags = {
    'loyalty-onboarding-opt-in': isOffered,
    'registration-success-screen-card-setup-CTA': { setupCardCTA: true },
  };
  const app = await startApp('rewards', { flags });
  await app.show(<PreApprovedSpendPromptContainer />);
  return app;
};

test.each([
  ['as it stands', true, 0, 1],
  ['switched off', true, 1, 0],
  ['switched off and on again', true, 2, 1],
  ['where it is not offered', false, 0, 0],
])('%s, the switch joins as it says', async (_how, isOffered, switches, joins) => {
  const app = await open(isOffered);
  for (let count = 0; count < switches; count += 1) {
    fireEvent(screen.getByRole('switch'), 'valueChange');
  }
  fireEvent.press(screen.getByTestId('startShopping'));
  await app.settle();
  expect(app.backEnd.callsOf('PUT change-enrollment')).toHaveLength(joins);
  expect(eventsNamed('Loyalty V2 - Join Nuvra Rewards - Pressed')).toHaveLength(switches);
  expect(screen.queryAllByRole('switch')).toHaveLength(isOffered ? 1 : 0);
});

test.each([
  ['joins once', 0, [true]],
  ['leaves again once switched off', 1, [true, false]],
])("who comes back from the card's set-up %s", async (_how, switches, choices) => {
  const app = await open();
  fireEvent.press(screen.getByText('Set up the Lumora Card'));
  await app.settle();
  if (switches) fireEvent(screen.getByRole('switch'), 'valueChange');
  fireEvent.press(screen.getByTestId('startShopping'));
  await app.settle();
  const sent = app.backEnd.callsOf('PUT change-enrollment').map(({ body }) => body);
  expect(sent).toEqual(choices.map(isEnrolled => ({ isEnrolled })));
});

test('"Learn More" explains the program', async () => {
  await open();
  const explanation = () => screen.queryByText(/Earn points, get rewards/);
  expect(explanation()).toBeNull();
  fireEvent.press(await screen.findByText('Learn More'));
  expect(explanation()).not.toBeNull();
});
