import { fireEvent, render, screen } from '@testing-library/react-native';

import { hexToUnitColour } from './hexToUnitColour';
import { LMStoreLogo } from './LMStoreLogo';

test.each([
  ['#FFF', [1, 1, 1, 1]],
  ['#000000', [0, 0, 0, 1]],
  ['#3366FF', [0.2, 0.4, 1, 1]],
])('reads %s', (color, channels) => {
  expect(hexToUnitColour(color)).toEqual(channels);
});

test.each([['FFFFFF'], ['#FFFFFF00'], [undefined]])('refuses %s', color => {
  expect(() => hexToUnitColour(color)).toThrow(`Invalid Hex Color: '${color}'`);
});

it.each([
  [true, 1],
  [false, 0],
])('shows the name of a store whose logo fails: %s', (displayError, count) => {
  const onError = jest.fn();
  render(
    <LMStoreLogo imageUri="x" storeName="Blocks" displayError={displayError} onError={onError} />,
  );
  fireEvent(screen.getByLabelText('Blocks'), 'error', {});
  expect(onError).toHaveBeenCalledWith('Merchant logo');
  expect(screen.queryAllByText('Blocks')).toHaveLength(count);
});
