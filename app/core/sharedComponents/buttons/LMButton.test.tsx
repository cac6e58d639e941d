import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMButton, type LMButtonProps } from './LMButton';

const draw = (props: LMButtonProps) => {
  render(
    <LMButton testID="button" onPress={() => {}} {...props}>
      Pay
    </LMButton>,
  );
  return {
    button: StyleSheet.flatten(screen.getByTestId('button').props.style),
    label: StyleSheet.flatten(screen.getByText('Pay').props.style),
  };
};

test.each<[string, LMButtonProps, object, object]>([
  ['an unknown type', { type: 'tertiary' }, s.bg_primary, s.black],
  ['dark', { type: 'primary-dark' }, s.bg_black, s.white],
  ['disabled, of any type', { type: 'primary-dark', disabled: true }, s.bg_gray80, s.gray40],
  ['disabled, in its own colour', { disabled: true, textStyle: s.white }, s.bg_gray80, s.white],
  ['small and semi-rounded', { small: true, semiRounded: true }, { height: 34 }, s.f6],
  ['V2, whatever the text style', { buttonV2: true, textStyle: s.f8 }, {}, s.f5],
  ['its own style last', { disabled: true, style: s.bg_white }, s.bg_white, {}],
])('draws %s', (_, props, button, label) => {
  expect(draw(props)).toMatchObject({ button, label });
});

it('is round at any height', () => {
  draw({});
  fireEvent(screen.getByTestId('button'), 'layout', { nativeEvent: { layout: { height: 56 } } });
  expect(screen.getByTestId('button')).toHaveStyle({ borderRadius: 28 });
});

it('hands its margins to the shimmer, so that nothing moves', () => {
  const { button } = draw({ loading: true, style: [s.mt4, s.pa3] });
  expect(button.marginTop).toBe(0);
  expect(screen.getByTestId('horizontalLoader')).toHaveStyle({ marginTop: 32, paddingTop: 0 });
});

it('stays dark, with a spinner, while a dark button is busy', () => {
  const { button } = draw({ type: 'primary-dark', loading: true, disabled: true, style: s.mt4 });
  expect(button).toMatchObject({ ...s.bg_black, ...s.mt4 });
  screen.getByRole('button', { name: 'Pay', busy: true, disabled: true });
  screen.getByTestId('btnSpinner', { includeHiddenElements: true });
});

it.each([
  ['pressed', {}, 1],
  ['disabled', { disabled: true }, 0],
  ['loading only', { loading: true }, 1],
])('calls back when %s: %j', (_, props, times) => {
  const onPress = jest.fn();
  draw({ ...props, onPress });
  fireEvent.press(screen.getByTestId('button'));
  expect(onPress).toHaveBeenCalledTimes(times);
});

it('joins a text id and its children in one label, and draws elements as they are', () => {
  render(<LMButton I18nId="sharedComponents.terms">!</LMButton>);
  screen.getByText(/!$/);
  expect(palette.black).toBe(StyleSheet.flatten(screen.getByText(/!$/).props.style).color);
});

// A phone measures a pinned header where it was before the page scrolled.
it.each([
  ['moves a little', 600, 621, 1],
  ['moves a little, in a pinned header', -200, 621, 1],
  ['leaves', 600, 300, 0],
  ['leaves, in a pinned header', -200, 300, 0],
])('under a thumb that %s: measured at %d, moved to %d', (_, measuredAt, movedTo, times) => {
  const onPress = jest.fn();
  draw({ onPress });
  const touch = (pageY: number) => ({
    nativeEvent: { pageX: 100, pageY },
    dispatchConfig: {},
    persist: () => {},
    currentTarget: {
      measure: (tell: (...frame: number[]) => void) => tell(0, 0, 300, 48, 20, measuredAt),
    },
  });
  const button = screen.getByTestId('button');
  fireEvent(button, 'responderGrant', touch(620));
  fireEvent(button, 'responderMove', touch(movedTo));
  fireEvent(button, 'responderRelease', touch(movedTo));
  expect(onPress).toHaveBeenCalledTimes(times);
});
