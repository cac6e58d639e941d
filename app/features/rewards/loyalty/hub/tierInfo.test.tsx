import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { LoyaltyInfoBottomSheet } from './LoyaltyInfoBottomSheet';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

test('it explains the program, also after a failure', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail('GET tier-info', '500');
  await app.show(<LoyaltyInfoBottomSheet />);
  app.backEnd.mend();
  fireEvent.press(await screen.findByText('Try again'));
  await app.settle();

  const sections = () =>
    screen.getAllByRole('button').flatMap(({ props }) => props.accessibilityState?.expanded ?? []);
  expect(sections()).toEqual([true, false, false, false]);
  fireEvent.press(screen.getByText('Tiers'));
  expect(sections()).toEqual([true, true, false, false]);
});
