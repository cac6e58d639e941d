import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { BackIcon } from './BackIcon';
import { EllipsisIcon } from './EllipsisIcon';
import { InboxNotificationsIcon } from './InboxNotificationsIcon';
import { LumoraIcon } from './LumoraIcon';
import { MedalIcon } from './MedalIcon';
import { TindlePayIcon } from './TindlePayIcon';
import { WarningIcon } from './WarningIcon';

type Json = { props: Record<string, unknown>; children: (Json | string)[] | null };

const outermost = (icon: ReactElement) => {
  render(icon);
  return screen.toJSON() as unknown as Json;
};
const boxOf = (icon: ReactElement): ViewStyle =>
  StyleSheet.flatten(outermost(icon).props.style as ViewStyle);

test("the caller's style has the last word on an icon's size", () => {
  expect(boxOf(<BackIcon size={20} style={{ width: 14 }} />)).toMatchObject({
    width: 14,
    height: 20,
  });
  expect(boxOf(<EllipsisIcon size={24} style={{ width: 60 }} />)).toMatchObject({
    width: 24,
    height: 24,
  });
});

test('an icon sized by one length keeps its proportion', () => {
  const tall = boxOf(<LumoraIcon style={{ height: 30 }} />);
  expect(tall).toMatchObject({ height: 30, aspectRatio: 34 / 30 });
  expect(tall.width).toBeUndefined();
  expect(boxOf(<LumoraIcon />).width).toBe(34);
  expect(boxOf(<TindlePayIcon style={{ width: 26 }} />)).toEqual({ aspectRatio: 1, width: 26 });
});

test('the test id stands on the outermost element', () => {
  expect(outermost(<LumoraIcon testID="mark" />).props.testID).toBe('mark');
  expect(outermost(<MedalIcon testID="medal" />).props.testID).toBe('medal');
  expect(outermost(<WarningIcon testID="sign" onPress={jest.fn()} />).props.testID).toBe('sign');
});

test('a pressable warning sign runs its handler', () => {
  const onPress = jest.fn();
  render(<WarningIcon testID="sign" onPress={onPress} />);
  fireEvent.press(screen.getByTestId('sign'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([undefined, 0, -1])('the bell stands alone with %p unread messages', unreadNumber => {
  const bell = outermost(<InboxNotificationsIcon unreadNumber={unreadNumber} />);
  expect(bell.children).toHaveLength(1);
});

test.each([
  [9, '9', { width: 20, right: -10 }],
  [10, '9+', { width: 26, right: -16 }],
])('with %p unread messages the bell shows %p', (unreadNumber, label, ring) => {
  const bell = outermost(<InboxNotificationsIcon unreadNumber={unreadNumber} />);
  expect(screen.getByText(label)).toBeTruthy();
  const badge = bell.children?.[1] as Json;
  expect(StyleSheet.flatten(badge.props.style as ViewStyle)).toMatchObject(ring);
});
