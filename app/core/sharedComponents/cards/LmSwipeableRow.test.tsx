import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LmSwipeableRow } from './LmSwipeableRow';

const touch = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });

it.each([
  ['to the left', [-30, 5], true],
  ['up or down', [-15, 40], false],
  ['hardly at all', [-5, 0], false],
])('takes a touch that moves %s: %j', (_, [across, down], taken) => {
  render(<LmSwipeableRow rowContent={<Text>Due</Text>} buttonContent={<Text>Delete</Text>} />);
  const row = screen.root;
  fireEvent(screen.getByText('Delete'), 'layout', { nativeEvent: { layout: { width: 90 } } });
  row.props.onStartShouldSetResponderCapture(touch(200, 100));
  expect(row.props.onMoveShouldSetResponderCapture(touch(200 + across, 100 + down))).toBe(taken);
});
