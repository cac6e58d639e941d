import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { headerConfig } from './headerConfig';
import type { ScreenProps } from './lazyScreen';

const goBack = jest.fn();
const navigation = { goBack, isFocused: () => true };

const renderLeft = (name: string, options: Partial<Parameters<typeof headerConfig>[0]> = {}) => {
  const props = { navigation, route: { key: name, name } } as unknown as ScreenProps;
  const { headerLeft } = headerConfig({ ...props, ...options });
  render(<View>{headerLeft?.({ label: 'Shop' })}</View>);
};

const withBackTitle = { route: { key: 'a', name: 'a', params: { backTitle: 'Orders' } } };

it.each([
  ['its own text first', { ...withBackTitle, backTitle: 'Wallet' }, 'Wallet'],
  ['then the text of the route', { ...withBackTitle, dynamicBackTitle: true }, 'Orders'],
  ['then the screen before, when asked', { dynamicBackTitle: true }, 'Shop'],
])('names in the back button %s', (_name, options, text) => {
  renderLeft('a', options);
  fireEvent.press(screen.getByText(text));
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('shows the arrow alone otherwise', () => {
  renderLeft('a');
  expect(screen.getByTestId('backBtn')).toBeOnTheScreen();
  expect(screen.queryByText('Shop')).toBeNull();
});

it('leaves no way back from adding the first card', () => {
  renderLeft('registerAddCard', { backTitle: 'Back' });
  expect(screen.queryByTestId('backBtn')).toBeNull();
});
