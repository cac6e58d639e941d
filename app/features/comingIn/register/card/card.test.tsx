import { act, fireEvent, screen } from '@testing-library/react-native';

import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { PAYMENT_ADD_CARD_REQUESTED, updateBillingAddress } from '#/features/paying/cards/actions';
import { startApp } from '#/test/startApp';
import { acceptMonth } from './cardEntry';
import { RegisterAddCardContainer } from './RegisterAddCardContainer';
import { RegisterAddCardContainerV2 } from './RegisterAddCardContainerV2';

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);

test.each([
  ['1', '1'],
  ['12', '12'],
  ['13', null],
  ['3', '03'],
  ['', ''],
])('the month %j becomes %j', (typed, month) => {
  expect(acceptMonth(typed)).toBe(month);
});

test.each([
  ['378282246310005', '3782 822463 10005', 4],
  ['4111111111111111', '4111 1111 1111 1111', 3],
])('%s is shown as %s, with a code of %i digits', async (number, shown, codeLength) => {
  const app = await startApp('olivia');
  await app.show(<RegisterAddCardContainer />);
  expect(screen.queryByText('Billing address')).toBeNull();
  type('cardNumber', number);
  expect(screen.getByDisplayValue(shown)).toBeOnTheScreen();
  expect(screen.getByTestId('cardSecurityCode')).toHaveProp('maxLength', codeLength);
  expect(screen.queryByTestId('scanCardBtn')).toBeNull();
  type('cardNumber', '');
  expect(screen.getByTestId('scanCardBtn')).toBeOnTheScreen();
});

test('a right number is left without a refusal, and January may be typed as 1', async () => {
  const app = await startApp('jordan');
  await app.show(<RegisterAddCardContainer />);
  type('cardNumber', '411111111111111');
  // As in browsers, the field is left before its last digit has been drawn.
  act(() => {
    type('cardNumber', '4111111111111111');
    fireEvent(screen.getByTestId('cardNumber'), 'blur');
  });
  expect(screen.queryByText('This is not a valid card number')).toBeNull();

  type('cardExpiryMonth', '1');
  fireEvent(screen.getByTestId('cardExpiryMonth'), 'blur');
  expect(screen.getByTestId('cardExpiryMonth')).toHaveProp('value', '01');

  type('cardHolderName', 'Sam Sample');
  type('cardExpiryYear', '39');
  type('cardSecurityCode', '737');
  type('cardExpiryMonth', '1');
  fireEvent.press(screen.getByTestId('submitCardBtn'));
  expect(app.find(PAYMENT_ADD_CARD_REQUESTED)).toMatchObject({
    cardParams: { cardExpiryMonth: '01' },
  });
});

test('digits in the name are told once, and nothing typed outlasts the screen', async () => {
  const app = await startApp('jordan');
  await app.show(<RegisterAddCardContainer />);
  type('cardHolderName', 'Sam 411');
  expect(screen.getAllByText('Too many numbers in name field')).toHaveLength(1);
  type('cardHolderName', 'Sam 41');
  expect(screen.queryByText('Too many numbers in name field')).toBeNull();
  screen.unmount();
  expect(app.getState().cards.newCard.cardHolderName).toBeUndefined();
});

test('the card goes out with a billing address that was changed meanwhile, and then leaves the screen', async () => {
  const app = await startApp('jordan');
  await app.show(<RegisterAddCardContainerV2 />);
  type('cardNumber', '4111111111111111');
  type('cardHolderName', 'Sam Sample');
  type('cardValidDate', '1239');
  type('cardSecurityCode', '737');
  await app.send(
    updateBillingAddress({
      street1: '9 Elm Street',
      city: 'Salem',
      state: 'OR',
      postcode: '97301',
      country: 'US',
    }),
  );
  fireEvent.press(screen.getByTestId('submitCardBtn'));
  await app.settle();
  expect(app.find(PAYMENT_ADD_CARD_REQUESTED)).toMatchObject({
    originPath: 'REGISTRATION',
    cardParams: { address: { street1: '9 Elm Street' } },
  });
  expect(screen.queryByTestId('cardSecurityCode')).toBeNull();
});

test('a double tap on Skip answers no later prompt', async () => {
  const app = await startApp('jordan');
  await app.show(<RegisterAddCardContainerV2 />);
  const before = app.actions.length;
  fireEvent.press(screen.getByTestId('skipFirstCard'));
  fireEvent.press(screen.getByTestId('skipFirstCard'));
  expect(app.actions.slice(before).filter(action => action.type === POST_AUTH_NEXT)).toHaveLength(
    1,
  );
});
