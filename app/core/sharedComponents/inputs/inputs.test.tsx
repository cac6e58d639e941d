import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { createRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInput } from 'react-native';

import { I18n } from '#/core/i18n/I18n';
import { setLocale } from '#/core/i18n/locale';
import { palette } from '#/core/styles/palette';
import { LMCodeInput } from '../codes/LMCodeInput';
import { LMLoadingContainer } from '../containers/LMLoadingContainer';
import { LMInput } from './LMInput';
import { LMPasswordInput } from './LMPasswordInput';
import { LMPasswordStrengthMeter } from './LMPasswordStrengthMeter';
import { LMSearchBar } from './LMSearchBar';
import { LMSecuredInput } from './LMSecuredInput';
import { LMTextInput } from './LMTextInput';
import { LMValidatedInput } from './LMValidatedInput';
import { LMValidatedTextInput } from './LMValidatedTextInput';
import { getPasswordStrength, mapToLocale } from './passwordStrength';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true, isWeb: false }));

beforeAll(() => setLocale('en-US'));

const styleOf = (label: string) => StyleSheet.flatten(screen.getByLabelText(label).props.style);

test.each([
  ['on a line', () => <LMInput placeholder="Code" />],
  ['in a box', () => <LMTextInput placeholder="Code" />],
  ['of a code', () => <LMCodeInput handleChange={() => {}} />],
])('Android can fill in a field %s: it is seen, and laid out anew for the focus', (_, draw) => {
  const getMeasures = () => {
    const { opacity, borderWidth, paddingRight } = styleOf('Code');
    expect(opacity).not.toBe(0);
    return { borderWidth, paddingRight };
  };
  render(draw());
  const before = getMeasures();
  fireEvent(screen.getByLabelText('Code'), 'focus', {});
  expect(getMeasures()).not.toEqual(before);
});

type Tell = (text: string) => void;

test.each<[string, (tell: Tell) => ReactElement, string, string]>([
  [
    'on a line',
    tell => <LMInput placeholder="Code" keyboardType="numeric" onChangeText={tell} />,
    '٤٢',
    '42',
  ],
  [
    'in a box',
    tell => <LMTextInput placeholder="Code" keyboardType="decimal-pad" onChangeText={tell} />,
    '۴۲٫५',
    '42.5',
  ],
  ['of a code', tell => <LMCodeInput handleChange={tell} />, '४২', '42'],
  [
    'for any text',
    tell => <LMInput placeholder="Code" secureTextEntry onChangeText={tell} />,
    '٤٢',
    '٤٢',
  ],
])('a field %s takes the digits of the phone’s language', (_, draw, typed, told) => {
  const tell = jest.fn();
  render(draw(tell));
  fireEvent.changeText(screen.getByLabelText('Code'), typed);
  expect(tell).toHaveBeenLastCalledWith(told);
});

describe('underlined fields', () => {
  it('shows the error in place of the hint, and takes its size from no `style`', () => {
    const { rerender } = render(<LMValidatedInput placeholder="Email" helper="Hint" />);
    expect(screen.getByText('Hint')).toBeTruthy();

    const ignored = { style: { fontSize: 99 } };
    rerender(<LMValidatedInput placeholder="Email" helper="Hint" error={404} {...ignored} />);
    expect(screen.queryByText('Hint')).toBeNull();
    expect(screen.getByText('404')).toHaveStyle({ color: palette.accessory5 });
    expect(styleOf('Email').fontSize).toBe(20);
  });

  it('leaves the field when Android closes the keyboard', () => {
    const listen = jest.spyOn(Keyboard, 'addListener');
    const field = createRef<TextInput>();
    render(<LMInput ref={field} placeholder="Email" />);
    const blur = jest.spyOn(field.current!, 'blur');
    const [, onHide] = listen.mock.calls.find(([event]) => event === 'keyboardDidHide')!;
    onHide({} as never);
    expect(blur).toHaveBeenCalled();
  });

  it('takes the focus from its raised label', () => {
    const field = createRef<TextInput>();
    render(<LMInput ref={field} placeholder="Email" value="a" />);
    const focus = jest.spyOn(field.current!, 'focus');
    fireEvent.press(screen.getByText('Email', { includeHiddenElements: true }));
    expect(focus).toHaveBeenCalled();
  });

  it('offers to show a password once there is one', () => {
    const { rerender } = render(<LMSecuredInput placeholder="Password" value="" />);
    expect(screen.queryByText('SHOW')).toBeNull();

    rerender(<LMSecuredInput placeholder="Password" value="a" />);
    expect(screen.getByTestId('passwordStrength').props.secureTextEntry).toBe(true);
    fireEvent.press(screen.getByText('SHOW'));
    expect(screen.getByText('HIDE')).toBeTruthy();
    expect(screen.getByTestId('passwordStrength').props.secureTextEntry).toBe(false);
  });
});

describe('boxed fields', () => {
  it('validates before it tells of the blur, and offers to clear while it has the focus', () => {
    const calls: string[] = [];
    render(
      <LMTextInput
        placeholder="Email"
        value="a"
        frontendValidation={() => calls.push('validate')}
        onBlur={() => calls.push('blur')}
        clearInput={() => calls.push('clear')}
      />,
    );
    expect(screen.queryByRole('button')).toBeNull();
    fireEvent(screen.getByLabelText('Email'), 'focus', {});
    fireEvent.press(screen.getByRole('button'));
    fireEvent(screen.getByLabelText('Email'), 'blur', {});
    expect(calls).toEqual(['clear', 'validate', 'blur']);
    expect(screen.queryByRole('button')).toBeNull();
  });

  it('keeps the look of an error while it has the focus', () => {
    const { rerender } = render(<LMValidatedTextInput placeholder="Email" error="Taken" />);
    const red = { borderColor: palette.accessory5, borderWidth: 0.5 };
    expect(styleOf('Email')).toMatchObject(red);
    fireEvent(screen.getByLabelText('Email'), 'focus', {});
    expect(styleOf('Email')).toMatchObject(red);
    expect(screen.getByText('Taken')).toBeTruthy();

    rerender(<LMValidatedTextInput placeholder="Email" error="Taken" isNewDateInput />);
    expect(screen.queryByText('Taken')).toBeNull();
  });

  it('offers to show a password even before there is one', () => {
    render(<LMPasswordInput placeholder="Password" value="" />);
    fireEvent.press(screen.getByRole('button'));
    expect(screen.getByLabelText('Password').props.secureTextEntry).toBe(false);
  });
});

describe('password strength', () => {
  test.each([
    ['password', 1, 'This is a top-10 common password'],
    ['qwmzp4k', 2, 'Add another word or two. Uncommon words are better.'],
    ['seventeen quiet harbours', 3, ' '],
  ])('%s', async (password, rating, hint) => {
    expect(await getPasswordStrength(password)).toEqual({ rating, hint });
  });

  it('shows the words of the estimator where the tables have none', () => {
    const translate = jest.spyOn(I18n, 'translate');
    expect(mapToLocale('warning', 'Don\'t use "abc", ever.')).toBe('Don\'t use "abc", ever.');
    expect(translate.mock.calls[0][0]).toBe(
      "register.passwordStrengthFeedback.warning.don't_use_abc_ever",
    );
  });

  it('judges the password that stands when the typing pauses', async () => {
    jest.useFakeTimers();
    const { rerender } = render(<LMPasswordStrengthMeter password="p" />);
    rerender(<LMPasswordStrengthMeter password="seventeen quiet harbours" />);
    await act(() => jest.advanceTimersByTimeAsync(400));
    expect(screen.getByText('Great')).toBeTruthy();
    rerender(<LMPasswordStrengthMeter password="" />);
    expect(screen.toJSON()).toBeNull();
    jest.useRealTimers();
  });
});

it('leaves the first tap on a page to its buttons while the keyboard is up', () => {
  render(
    <LMLoadingContainer scroll>
      <LMInput placeholder="Email" />
    </LMLoadingContainer>,
  );
  const page = screen.UNSAFE_getByType(ScrollView);
  expect(page.props.keyboardShouldPersistTaps).toBe('handled');
});

it('reports every text of the search bar, the first one too', () => {
  const onChangeText = jest.fn();
  const onSubmitEditing = jest.fn();
  const props = { placeholderText: 'Search', onChangeText, onSubmitEditing };
  render(<LMSearchBar {...props} />);
  fireEvent.changeText(screen.getByLabelText('Search'), 'refund');
  fireEvent(screen.getByLabelText('Search'), 'submitEditing', {});
  fireEvent.press(screen.getByRole('button'));
  expect(onChangeText.mock.calls).toEqual([[''], ['refund'], ['']]);
  expect(onSubmitEditing).toHaveBeenCalledWith('refund');
  expect(screen.queryByRole('button')).toBeNull();
});
