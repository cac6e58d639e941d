import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet } from 'react-native';

import { setLocale } from '#/core/i18n/locale';
import { palette } from '#/core/styles/palette';
import { LMMobileInput } from './LMMobileInput';
import { LMMobileInputGroup } from './LMMobileInputGroup';
import { LMMobileTextInputGroup } from './LMMobileTextInputGroup';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true, isWeb: false }));

beforeAll(() => setLocale('en-US'));

const AUSTRALIA = { countryCode: 'AU', onCountryCodeChange: () => {} } as const;
const BOTH = { ...AUSTRALIA, enabledCountryCodes: ['AU', 'NZ'] } as const;

it('reports the chosen country once its list has closed', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  render(<LMMobileInputGroup {...BOTH} onCountryCodeChange={onChange} />);
  fireEvent.press(screen.getByTestId('picker'));
  expect(screen.getByText('Australia (+61)')).toBeTruthy();
  fireEvent.press(screen.getByText('New Zealand (+64)'));
  expect(onChange).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(onChange.mock.calls).toEqual([['NZ']]);
  jest.useRealTimers();
});

it('leaves no choice to consumers of one country', () => {
  render(<LMMobileInputGroup {...AUSTRALIA} enabledCountryCodes={['AU']} />);
  expect(screen.queryByTestId('picker')).toBeNull();
  expect(screen.getByText('+61')).toBeTruthy();
});

test.each([
  ['', false],
  ['4', false],
  ['41', true],
  ['41a', false],
  ['jane', false],
])('%j shows the country: %s', (value, isShown) => {
  render(<LMMobileTextInputGroup {...BOTH} value={value} />);
  expect(screen.queryByText('+61') !== null).toBe(isShown);
});

it('validates on every blur and whenever Android closes the keyboard', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const validate = jest.fn();
  const clearInput = jest.fn();
  render(<LMMobileInputGroup {...BOTH} frontendValidation={validate} clearInput={clearInput} />);
  const field = screen.getByLabelText('Mobile number');
  fireEvent(field, 'focus');
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent(field, 'blur');
  expect(validate).toHaveBeenCalledTimes(1);

  const [, onHide] = listen.mock.calls.find(([event]) => event === 'keyboardDidHide')!;
  act(() => onHide({} as never));
  expect(validate).toHaveBeenCalledTimes(2);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

it('shows an error in place of the hint, and keeps a theme that it is given', () => {
  const { rerender } = render(<LMMobileInputGroup {...BOTH} showHint />);
  const hint = "We'll send you an SMS to confirm";
  expect(screen.getByText(hint)).toBeTruthy();

  const frameColour = () =>
    StyleSheet.flatten(screen.getByLabelText('Mobile number').parent?.parent?.props.style)
      ?.borderColor;
  rerender(<LMMobileInputGroup {...BOTH} showHint error="Taken" />);
  expect(screen.queryByText(hint)).toBeNull();
  expect(frameColour()).toBe(palette.accessory5);
  rerender(<LMMobileInputGroup {...BOTH} showHint error="Taken" theme="default" />);
  expect(screen.getByText('Taken')).toBeTruthy();
  expect(frameColour()).toBe(palette.gray80);
});

it('always shows the hint under the line', () => {
  render(<LMMobileInput {...BOTH} error="Taken" />);
  expect(screen.getByText('Taken')).toBeTruthy();
  expect(screen.getByText("We'll send you an SMS to confirm")).toBeTruthy();
});
