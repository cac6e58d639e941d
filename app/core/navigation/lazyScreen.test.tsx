import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text } from 'react-native';

import { lazyScreen } from './lazyScreen';

const Orders = () => <Text>orders</Text>;

test('a screen whose script is at hand is drawn at once', async () => {
  const getScreen = lazyScreen(async () => Orders);
  await getScreen.preload?.();
  render(createElement(getScreen()));
  expect(screen.getByText('orders')).toBeTruthy();
});

test('a drawn screen keeps its component when its script arrives', async () => {
  const getScreen = lazyScreen(async () => Orders);
  const drawn = getScreen();
  await getScreen.preload?.();
  expect(getScreen()).toBe(drawn);
});
