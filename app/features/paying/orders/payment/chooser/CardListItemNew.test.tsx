import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { CardListItemNew } from './CardListItemNew';

const card = {
  token: 'card-1',
  id: '1',
  brand: 'VISA',
  truncatedNumber: '4242',
  expiry: '2027-03-31',
  preferred: false,
  isValid: true,
  cvvRequired: true,
};

test.each([
  ['VISA', '123'],
  ['AMEX', '1234'],
])('the keyboard closes at the last digit of a %s code', (brand, code) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  render(<CardListItemNew card={{ ...card, brand }} selected showCVVInput />);
  const field = screen.getByTestId('savedCardSecurityCode');
  fireEvent.changeText(field, code.slice(0, -1));
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent.changeText(field, code);
  expect(dismiss).toHaveBeenCalled();
});

test('in edit mode a row deletes and does not choose, and the chosen card stays', () => {
  const handlers = { onPress: jest.fn(), onCardDelete: jest.fn() };
  render(<CardListItemNew {...handlers} card={card} editMode />);
  fireEvent.press(screen.getByRole('button'));
  expect(handlers.onCardDelete).toHaveBeenCalledWith('card-1');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByText('03/2027')).toBeOnTheScreen();

  screen.rerender(<CardListItemNew {...handlers} card={card} editMode selected />);
  expect(screen.queryByRole('button')).toBeNull();
});
