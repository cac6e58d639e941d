/*
 * Checks when the wallet rows count as chosen and when they show the preferred label, with a row
 * of another wallet for comparison.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { TindlePayListItem } from '#/features/paying/tindlePay/components/TindlePayListItem';
import { ApplePayListItem } from './ApplePayListItem';
import { ApplePayListItemNew } from './ApplePayListItemNew';

// The tests look for the English word "Preferred", so the locale must be fixed first.
beforeAll(() => setLocale('en-US'));

test('a disabled compact row is not chosen and takes no press, but keeps its label', async () => {
  const onPress = jest.fn();
  render(<ApplePayListItem selectable selected showPreferredLabel disabled onPress={onPress} />);
  await userEvent.press(screen.getByRole('radio', { checked: false }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByText('Preferred')).toBeOnTheScreen();
});

// The compact wallet row never shows the label here because it isn't selected. The last case shows
// that the other wallet's row has a different rule: it is marked even when unselected.
test.each([
  [ApplePayListItem, false, false],
  [ApplePayListItemNew, false, false],
  [ApplePayListItemNew, true, true],
  [TindlePayListItem, false, true],
])('%p, selected %s, is marked as preferred: %s', (Row, selected, isMarked) => {
  render(<Row selected={selected} showPreferredLabel />);
  expect(screen.queryByText('Preferred') !== null).toBe(isMarked);
});
