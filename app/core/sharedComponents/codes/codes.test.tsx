import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { setLocale } from '#/core/i18n/locale';
import { LMCodeInput } from './LMCodeInput';
import { LMNumericKeypad } from './LMNumericKeypad';
import { LMNumericKeypadV2 } from './LMNumericKeypadV2';
import { LMPinCodeContainer } from './LMPinCodeContainer';
import { LMPinCodeEntries } from './LMPinCodeEntries';
import { LMVerificationStep } from './LMVerificationStep';

jest.mock('#/core/featureFlags/selectors', () => ({ getRegistrationRedesignV1Enabled: jest.fn() }));

beforeAll(() => setLocale('en-US'));

describe('LMNumericKeypad', () => {
  test.each([
    ['12', '3', '123'],
    ['1234', '5', '1234'],
    ['12', 'Delete', '1'],
    ['', 'Delete', ''],
  ])('%j and the key %s report %j', (value, key, result) => {
    const onValueChange = jest.fn();
    render(<LMNumericKeypad value={value} maxLength={4} onValueChange={onValueChange} />);
    fireEvent.press(screen.getByText(key));
    expect(onValueChange.mock.calls).toEqual([[result]]);
  });
});

it('leaves keys out of the amount keypad', () => {
  const onKeyPressed = jest.fn();
  const { rerender } = render(<LMNumericKeypadV2 onKeyPressed={onKeyPressed} />);
  fireEvent.press(screen.getByText('.'));
  fireEvent.press(screen.getByText('<'));
  expect(onKeyPressed.mock.calls).toEqual([['.'], ['<']]);

  rerender(<LMNumericKeypadV2 allowDecimal={false} showDelete={false} />);
  expect(screen.getAllByRole('button')).toHaveLength(10);
});

it('lets the dash after the last character blink', () => {
  jest.useFakeTimers();
  render(<LMCodeInput value="12" codeLength={4} handleChange={() => {}} />);
  const colours = () =>
    screen.root.children
      .slice(0, 4)
      .map(dash => typeof dash !== 'string' && StyleSheet.flatten(dash.props.style).borderColor);
  const [filled, , next, later] = colours();
  expect(next).toBe(filled);
  expect(later).not.toBe(filled);
  act(() => jest.advanceTimersByTime(500));
  expect(colours()).toEqual([filled, filled, later, later]);
  jest.useRealTimers();
});

describe('LMPinCodeEntries', () => {
  interface EntryProps {
    onComplete: (code: string) => void;
    isCodeValid?: boolean;
  }
  const Entry = ({ onComplete, isCodeValid }: EntryProps) => {
    const [code, setCode] = useState('');
    return (
      <LMPinCodeEntries
        codeLength={6}
        isCodeValid={isCodeValid}
        restrictToNumbers
        value={code}
        onTextChange={setCode}
        onPinEntryComplete={onComplete}
      />
    );
  };

  it('takes the digits of a pasted code, and reports a complete one once', () => {
    const onComplete = jest.fn();
    render(<Entry onComplete={onComplete} />);
    const field = screen.getByLabelText('Code');
    fireEvent.changeText(field, '12a');
    expect(field.props.value).toBe('12');
    fireEvent.changeText(field, '123 456');
    fireEvent.changeText(field, '123456');
    expect(onComplete.mock.calls).toEqual([['123456']]);
  });

  it('begins the next code behind a refused one, however late the phone empties its field', () => {
    const onComplete = jest.fn();
    const { rerender } = render(<Entry onComplete={onComplete} />);
    const field = screen.getByLabelText('Code');
    fireEvent.changeText(field, '000000');
    fireEvent.changeText(field, '0000001');
    expect(field.props.value).toBe('000000');

    rerender(<Entry onComplete={onComplete} isCodeValid={false} />);
    fireEvent.changeText(field, '0000001');
    rerender(<Entry onComplete={onComplete} />);
    fireEvent.changeText(field, '00000012');
    expect(field.props.value).toBe('12');
    expect(onComplete.mock.calls).toEqual([['000000']]);
  });

  it('takes a pasted code without its dash, also where it takes letters', () => {
    const onComplete = jest.fn();
    render(<LMPinCodeEntries codeLength={6} onPinEntryComplete={onComplete} />);
    const field = screen.getByLabelText('Code');
    expect(field.props.maxLength).toBeUndefined();
    fireEvent.changeText(field, '123-456');
    expect(onComplete.mock.calls).toEqual([['123456']]);
  });
});

describe('LMVerificationStep', () => {
  const field = () => screen.getByTestId('verificationCode_Input:email');
  const step = (isVerifying: boolean, submit: (code: string) => void) => (
    <LMVerificationStep
      verificationStep="email"
      isVerifying={isVerifying}
      doVerificationStep={submit}
    />
  );

  it('submits a complete code by itself, and starts anew after the check', () => {
    const submit = jest.fn();
    const { rerender } = render(step(false, submit));
    fireEvent.changeText(field(), '123456');
    expect(submit.mock.calls).toEqual([['123456']]);

    rerender(step(true, submit));
    fireEvent.changeText(field(), '9');
    rerender(step(false, submit));
    expect(field().props.value).toBe('');
  });
});

describe('LMPinCodeContainer', () => {
  const draw = (element: React.ReactElement) =>
    render(<Provider store={createStore(() => ({}))}>{element}</Provider>);

  test.each(['keypad', 'entries'])('reports a PIN, and empties a wrong one: %s', layout => {
    jest.mocked(getRegistrationRedesignV1Enabled).mockReturnValue(layout === 'entries');
    const onPinFilled = jest.fn();
    draw(<LMPinCodeContainer initialPin="123" isWrongPin onPinFilled={onPinFilled} />);
    if (layout === 'entries') {
      fireEvent.changeText(screen.getByTestId('pinCodeEntry'), '1234');
      fireEvent.changeText(screen.getByTestId('pinCodeEntry'), '1234');
    } else {
      for (const key of '41234') fireEvent.press(screen.getByText(key));
    }
    expect(onPinFilled.mock.calls).toEqual([['1234'], ['1234']]);
  });

  it('gives no screen reader the digits of a PIN', () => {
    jest.mocked(getRegistrationRedesignV1Enabled).mockReturnValue(true);
    draw(<LMPinCodeContainer initialPin="12" />);
    expect(screen.getByTestId('pinCodeEntry')).toHaveProp('secureTextEntry', true);
  });

  it('makes the heading smaller until it fits on a line, and no smaller than the scale goes', () => {
    jest
      .spyOn(Dimensions, 'get')
      .mockReturnValue({ width: 390, height: 844, scale: 3, fontScale: 1 });
    jest.mocked(getRegistrationRedesignV1Enabled).mockReturnValue(false);
    draw(<LMPinCodeContainer heading="Enter your PIN" />);
    const heading = () => screen.getByText('Enter your PIN');
    const layOut = (...widths: number[]) =>
      fireEvent(heading(), 'textLayout', {
        nativeEvent: { lines: widths.map(width => ({ width })) },
      });

    layOut(200);
    expect(heading()).toHaveStyle({ fontSize: 40 });
    layOut(300, 100);
    expect(heading()).toHaveStyle({ fontSize: 32 });
    for (let times = 0; times < 10; times++) layOut(300, 100);
    expect(heading()).toHaveStyle({ fontSize: 10 });
  });
});
