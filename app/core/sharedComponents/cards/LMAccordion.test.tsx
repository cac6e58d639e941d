import { fireEvent, render, screen } from '@testing-library/react-native';

import { LMAccordion } from './LMAccordion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps at most one section open, and tells the section', () => {
  const onPress = jest.fn();
  render(
    <LMAccordion>
      <LMAccordion.Section title="When" onPress={onPress} />
      <LMAccordion.Section title="How" />
    </LMAccordion>,
  );
  const open = () =>
    screen.getAllByRole('button').map(({ props }) => props.accessibilityState.expanded as boolean);

  fireEvent.press(screen.getByText('When'));
  expect(open()).toEqual([true, false]);
  fireEvent.press(screen.getByText('How'));
  expect(open()).toEqual([false, true]);
  fireEvent.press(screen.getByText('How'));
  expect(open()).toEqual([false, false]);
  expect(onPress).toHaveBeenCalledTimes(1);
});
