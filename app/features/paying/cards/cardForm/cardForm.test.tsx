import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Keyboard, TextInput } from 'react-native';

import { setLocale } from '#/core/i18n/locale';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { scanCard, type ScannedCard } from '#/platform/paying/cardScanner';
import { normaliseExpiry, parseExpiry } from './expiryText';
import { LMCardForm } from './LMCardForm';
import { readScannedCard } from './readScannedCard';

jest.mock('#/platform/paying/cardScanner', () => ({
  isCardScanSupported: async () => true,
  scanCard: jest.fn(),
}));

beforeAll(() => setLocale('en-US'));

type Props = Partial<React.ComponentProps<typeof LMCardForm>>;

const draw = (props: Props = {}) => {
  const onSubmit = jest.fn();
  render(<LMCardForm onSubmit={onSubmit} buttonTitle="Save" {...props} />);
  return onSubmit;
};

const field = (testID: string) => screen.getByTestId(testID);
const textOf = (testID: string): string => field(testID).props.value;
const type = (testID: string, text: string) => fireEvent.changeText(field(testID), text);

const VISA = '4242 4242 4242 4242';
const AMEX = '378282246310005';

test.each([
  ['5', '05'],
  ['13', '01/3'],
  ['12', '12'],
  ['00', '0'],
  ['12/3', '12/3'],
  ['1234', '12/34'],
  ['123456', '12/34'],
  ['1345', '13/45'],
  ['12/203', '12/203'],
  ['12/2039', '12/39'],
])('the expiry %s becomes %s', (typed, shown) => {
  expect(normaliseExpiry(typed)).toBe(shown);
});

test.each([
  ['12/34', { cardExpiryMonth: '12', cardExpiryYear: '34' }],
  ['13/45', null],
  ['12/3', null],
])('%s is a month and a year: %j', (expiry, date) => {
  expect(parseExpiry(expiry)).toEqual(date);
});

it('hands over a whole card, with its digits alone', () => {
  const onSubmit = draw({ initialCard: { preferred: false } });
  const save = () => fireEvent.press(screen.getByTestId('submitCardBtn'));
  type('cardNumber', VISA);
  type('cardHolderName', 'Jane Sample');
  type('cardValidDate', '1239');
  save();
  expect(onSubmit).not.toHaveBeenCalled();

  type('cardSecurityCode', '123');
  save();
  expect(onSubmit.mock.calls).toEqual([
    [
      {
        cardNumber: '4242424242424242',
        cardHolderName: 'Jane Sample',
        cardExpiryMonth: '12',
        cardExpiryYear: '39',
        cardSecurityCode: '123',
        preferred: true,
      },
    ],
  ]);
});

it('takes an expiry with its whole year, typed or filled in, and then no further digit', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  draw();
  for (const text of ['', '04/20', '04/203']) {
    type('cardValidDate', text);
    expect(field('cardValidDate').props.maxLength).toBe('04/2039'.length);
  }
  expect(focus).not.toHaveBeenCalled();
  type('cardValidDate', '04/2039');
  expect(textOf('cardValidDate')).toBe('04/39');
  expect(field('cardValidDate').props.maxLength).toBe('04/39'.length);
  expect(focus).toHaveBeenCalledTimes(1);
});

it('shows the first error of the fields that were touched, once one is left', () => {
  draw();
  fireEvent(field('cardValidDate'), 'focus');
  fireEvent(field('cardNumber'), 'focus');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent(field('cardNumber'), 'blur');
  expect(screen.getByText('Card number is required')).toBeTruthy();

  type('cardNumber', VISA);
  fireEvent(field('cardNumber'), 'blur');
  expect(screen.getByText('Expiry date is required')).toBeTruthy();
  type('cardValidDate', '1');
  expect(screen.queryByRole('alert')).toBeNull();
});

it('groups the digits by brand, and takes the brand’s security code', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  draw();
  type('cardNumber', '37');
  type('cardNumber', AMEX);
  expect(textOf('cardNumber')).toBe('3782 822463 10005');
  expect(field('cardSecurityCode').props.maxLength).toBe(4);
  type('cardSecurityCode', '123');
  expect(dismiss).not.toHaveBeenCalled();
  type('cardSecurityCode', '1234');
  expect(dismiss).toHaveBeenCalled();
});

it('asks a saved American Express card for all four digits of its code', () => {
  const only = { cardNumberEditable: false, cardNameEditable: false, cardExpiryEditable: false };
  const onSubmit = draw({ initialCard: { truncatedNumber: '0005', brand: 'AMEX' }, ...only });
  expect(textOf('cardNumber')).toBe('•••• 0005');
  expect(field('cardSecurityCode').props.maxLength).toBe(4);
  type('cardSecurityCode', '1234');
  fireEvent.press(screen.getByTestId('submitCardBtn'));
  expect(onSubmit.mock.lastCall[0]).toMatchObject({ cardSecurityCode: '1234' });
});

it('brings a half-erased expiry back when another field changes', () => {
  draw({ initialCard: { cardExpiryMonth: '12', cardExpiryYear: '39' } });
  type('cardValidDate', '12/3');
  expect(textOf('cardValidDate')).toBe('12/3');
  type('cardHolderName', 'J');
  expect(textOf('cardValidDate')).toBe('12/39');
});

test.each([
  ['4', false],
  ['', false],
  ['9', true],
])('after a Visa number, %j offers a scan: %s', (number, isOffered) => {
  draw({ initialCard: { cardNumber: '4242' } });
  type('cardNumber', number);
  expect(screen.queryByTestId('scanCardBtn') !== null).toBe(isOffered);
});

describe('scan', () => {
  const holdUp = (payload: ScannedCard) =>
    jest.mocked(scanCard).mockResolvedValue({ action: 'scanned', payload });
  beforeEach(forgetCalls);

  test.each<[ScannedCard, object]>([
    [
      { number: VISA, expiryMonth: 3, expiryYear: 2005 },
      { cardNumber: '4242424242424242', cardExpiryMonth: '03', expiry: '2005/03' },
    ],
    [
      { number: VISA, expiryMonth: 0, expiryYear: '31' },
      { cardExpiryMonth: undefined, cardExpiryYear: '31', expiry: undefined },
    ],
  ])('reads %j', (card, values) => {
    expect(readScannedCard(card, true)).toMatchObject(values);
  });

  it('fills the form', async () => {
    holdUp({ number: VISA, expiryMonth: 4, expiryYear: 39, cardholderName: 'Jane Sample' });
    draw();
    fireEvent.press(screen.getByTestId('scanCardBtn'));
    await waitFor(() => expect(textOf('cardNumber')).toBe(VISA));
    expect(textOf('cardValidDate')).toBe('04/39');
    expect(textOf('cardHolderName')).toBe('Jane Sample');
  });

  it('is told along with its card, and not with one that is typed over it', async () => {
    const scanned = { number: VISA, expiryMonth: 4, expiryYear: 38, cvc: '123' };
    holdUp({ ...scanned, cardholderName: 'Jane Sample' });
    const onSubmit = draw();
    const save = () => fireEvent.press(screen.getByTestId('submitCardBtn'));
    fireEvent.press(screen.getByTestId('scanCardBtn'));
    await waitFor(() => expect(textOf('cardNumber')).toBe(VISA));
    save();
    expect(onSubmit.mock.lastCall[0]).toMatchObject({ expiry: '2038/04', usedOCR: true });

    type('cardNumber', '5555555555554444');
    type('cardValidDate', '1239');
    save();
    expect(onSubmit.mock.lastCall[0]).toEqual({
      cardNumber: '5555555555554444',
      cardHolderName: 'Jane Sample',
      cardExpiryMonth: '12',
      cardExpiryYear: '39',
      cardSecurityCode: '123',
      preferred: true,
    });
  });

  it('leaves the form alone when it reads no number, and tells nothing of the card', async () => {
    holdUp({ cvc: '123', cardholderName: 'Jane Sample' });
    draw();
    type('cardHolderName', 'J');
    fireEvent.press(screen.getByTestId('scanCardBtn'));
    const told = () => JSON.stringify(recordedCalls());
    await waitFor(() => expect(told()).toContain('Scan card - Error'));
    expect(told()).toContain('Card number is empty');
    expect(told()).not.toContain('Jane');
    expect(textOf('cardHolderName')).toBe('J');
  });
});
