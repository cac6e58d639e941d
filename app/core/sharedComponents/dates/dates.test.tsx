import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { LMCountdownTimer } from './LMCountdownTimer';
import { LMValidatedDateInput } from './LMValidatedDateInput';
import { LMValidatedNewDateInput } from './LMValidatedNewDateInput';

type Props = Partial<React.ComponentProps<typeof LMValidatedNewDateInput>>;

/** Draws one of the two inputs with an owner, and tells what the owner hears. */
const draw = (
  Input: typeof LMValidatedNewDateInput,
  start: string | undefined,
  props: Partial<Props> = {},
) => {
  const heard: string[] = [];
  const Owner = () => {
    const [date, setDate] = useState(start);
    const change = (changed: string) => {
      heard.push(changed);
      setDate(changed);
    };
    return (
      <Input
        accessibilityLabel="Date of birth"
        value={date}
        onChange={change}
        onComplete={complete => heard.push(`complete ${complete}`)}
        {...props}
      />
    );
  };
  render(<Owner />);
  return heard;
};

const type = (piece: string, keys: string) => {
  for (const key of keys) {
    const field = screen.getByTestId(`dob_${piece}`);
    fireEvent.changeText(field, field.props.value + key);
  }
};

it('reports each keystroke as one text, in the order day, month, year', () => {
  const heard = draw(LMValidatedNewDateInput, undefined, { isMonthFirst: true });
  type('month', '06');
  type('day', '15');
  type('year', '1990');
  expect(heard).toEqual([
    '/0/',
    '/06/',
    '1/06/',
    '15/06/',
    '15/06/1',
    '15/06/19',
    '15/06/199',
    '15/06/1990',
    'complete 15/06/1990',
  ]);
});

test.each([
  ['day', '4', '04/06/1990'],
  ['day', '3', '3/06/1990'],
  ['day', '31', '31/06/1990'],
  ['day', '32', '10/06/1990'],
  ['day', 'a', '10/06/1990'],
  ['month', '2', '10/02/1990'],
  ['month', '1', '10/1/1990'],
  ['month', '12', '10/12/1990'],
  ['month', '13', '10/06/1990'],
])('the %s becomes %s: %s', (piece, text, date) => {
  const onChange = jest.fn();
  render(
    <LMValidatedNewDateInput accessibilityLabel="Born" value="10/06/1990" onChange={onChange} />,
  );
  fireEvent.changeText(screen.getByTestId(`dob_${piece}`), text);
  expect(onChange.mock.calls).toEqual([[date]]);
});

it('gives a day and a month of one digit their zero once another field is typed into', () => {
  const heard = draw(LMValidatedNewDateInput, undefined);
  type('day', '1');
  type('month', '1');
  type('year', '19');
  expect(heard).toEqual(['1//', '01/1/', '01/01/1', '01/01/19']);
});

it('refuses a letter as the first key', () => {
  draw(LMValidatedNewDateInput, undefined);
  type('day', 'a');
  expect(screen.getByTestId('dob_day').props.value).toBe('');
});

it('fills a hidden day', () => {
  const heard = draw(LMValidatedNewDateInput, '', { hideDay: true });
  expect(screen.queryByTestId('dob_day')).toBeNull();
  type('month', '06');
  expect(heard).toEqual(['01/0/', '01/06/']);
});

it('lets the next keys replace the piece that it goes on to', () => {
  const setSelection = jest.fn();
  Object.assign(TextInput.prototype, { setSelection });
  draw(LMValidatedNewDateInput, '10/06/1990');
  fireEvent.changeText(screen.getByTestId('dob_day'), '1');
  expect(setSelection).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByTestId('dob_day'), '15');
  expect(setSelection.mock.calls).toEqual([[0, 2]]);
});

it('completes early only with a day that exists', () => {
  const heard = draw(LMValidatedNewDateInput, '3/02/2000');
  type('day', '1');
  expect(heard).toEqual(['31/02/2000']);
  fireEvent.changeText(screen.getByTestId('dob_day'), '28');
  expect(heard.slice(1)).toEqual(['28/02/2000', 'complete 28/02/2000']);
});

it('completes the older input with the year alone, and tells nothing with it', () => {
  const onComplete = jest.fn();
  render(
    <LMValidatedDateInput
      accessibilityLabel="Born"
      value="31/02/200"
      onChange={() => {}}
      onComplete={onComplete}
    />,
  );
  fireEvent.changeText(screen.getByDisplayValue('31'), '28');
  expect(onComplete).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByDisplayValue('200'), '2000');
  expect(onComplete.mock.calls).toEqual([[]]);
});

test.each([
  [75, '01:15'],
  [90 * 60, '90:00'],
  [-5, '00:00'],
])('%d seconds before the end it shows %s', (seconds, text) => {
  jest.useFakeTimers();
  const endTime = dayjs().add(seconds * 1000 + 500, 'millisecond');
  render(
    <Text>
      <LMCountdownTimer endTime={endTime} />
    </Text>,
  );
  expect(screen.getByText('00:00')).toBeTruthy();
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText(text)).toBeTruthy();
  jest.useRealTimers();
});
