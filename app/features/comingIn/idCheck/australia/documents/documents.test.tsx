import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { updateConsumerDob } from '#/features/account/consumer/actions';
import { getProfile } from '#/features/account/consumer/selectors';
import { type RunningApp, startApp } from '#/test/startApp';
import { selectPassportCountry } from '../../actions';
import { AuIdCheckContainer } from '../AuIdCheckContainer';

const LICENCE = 'POST identities/drivers-licence';
const MEDICARE = 'POST identities/medicare';
const PASSPORT = 'POST identities/passport';
const NOTE = /different than the one you signed up with/;

let app: RunningApp;

const open = async (options?: Parameters<typeof startApp>[1]) => {
  app = await startApp('papers-au', options);
  await app.show(<AuIdCheckContainer toHard />);
};
const choose = async (field: string, choice: string) => {
  fireEvent.press(screen.getByLabelText(new RegExp(`^${field}`)));
  fireEvent.press(screen.getByRole('radio', { name: choice }));
  await app.pass(1000);
};
const chooseKind = (kind: string) => choose('Select your identification method', kind);
const type = (texts: Record<string, string>) => {
  for (const [field, text] of Object.entries(texts)) {
    fireEvent.changeText(screen.getByTestId(field), text);
    fireEvent(screen.getByTestId(field), 'blur');
  }
};
const typeDate = (label: string, pieces: Record<string, string>) => {
  for (const [piece, text] of Object.entries(pieces)) {
    fireEvent.changeText(screen.getByLabelText(`${label}, ${piece}`), text);
  }
};
const button = () => screen.getByRole('button', { name: /^Agree and continue/i });
const submit = async () => {
  fireEvent.press(button());
  await app.settle();
};
const messages = () => screen.queryAllByRole('alert').map(({ props }) => props.children.join(''));
const sent = (call: string) => app.backEnd.callsOf(call).map(({ body }) => body);

describe('a licence', () => {
  test('is checked names first, and a message stays until its check passes', async () => {
    await open();
    await choose('State of issue', 'QLD');
    type({ licenceNumber: '12', surname: 'P4pers' });
    await submit();
    expect(messages()).toEqual([expect.stringMatching(/^Invalid surname/)]);

    type({ surname: 'O’Papers' });
    expect(messages()).toHaveLength(1);
    await submit();
    expect(messages()).toEqual(['QLD licences must contain 8 or 9 digits.']);
    expect(sent(LICENCE)).toEqual([]);

    type({ licenceNumber: '12345678' });
    screen.getByText(NOTE);
    await submit();
    expect(sent(LICENCE)).toMatchObject([
      { state: 'QLD', name: { surname: "O'Papers" }, dob: app.consumer.dob, countryCode: 'AU' },
    ]);
  });

  test("has no note on the profile's own date, whose last digit takes the focus away", async () => {
    await open();
    await choose('State of issue', 'VIC');
    const year = screen.getByLabelText('Date of birth, year');
    const { value } = year.props;
    const leave = jest.fn(() => fireEvent(year, 'blur'));
    jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(leave);
    for (const text of [value.slice(0, 3), value]) fireEvent.changeText(year, text);
    await app.settle();
    expect(leave).toHaveBeenCalledTimes(1);
    expect(screen.queryByText(NOTE)).toBeNull();
  });

  test('lets a whole date be typed anew before it takes the focus away', async () => {
    await open();
    await choose('State of issue', 'VIC');
    const leave = jest.spyOn(Keyboard, 'dismiss').mockClear();
    typeDate('Date of birth', { day: '15', month: '06' });
    await app.settle();
    expect(leave).not.toHaveBeenCalled();
    typeDate('Date of birth', { year: '1991' });
    await app.settle();
    expect(leave).toHaveBeenCalledTimes(1);
  });

  test('needs its card number only in a state that has one', async () => {
    await open();
    await choose('State of issue', 'NSW');
    type({ licenceNumber: '12345678' });
    expect(button()).toBeDisabled();
    type({ dlCardNumber: '123' });
    await submit();
    expect(messages()).toEqual([expect.stringMatching(/NSW.*10/)]);

    await choose('State of issue', 'VIC');
    await submit();
    expect(sent(LICENCE)).toMatchObject([{ state: 'VIC', licenceNumber: '12345678' }]);
    expect(sent(LICENCE)[0]).not.toHaveProperty('dlCardNumber');
  });

  test('keeps what was typed through a refusal, and through a profile that says the same', async () => {
    await open();
    await choose('State of issue', 'VIC');
    type({ licenceNumber: '12349999', givenNames: 'Tilly' });
    await submit();
    expect(messages()).toEqual([expect.stringMatching(/already used by another profile/)]);

    await app.send(updateConsumerDob(new Date(getProfile(app.getState())!.dob!)));
    screen.getByDisplayValue('Tilly');
    await app.send(updateConsumerDob(new Date(1971, 2, 5)));
    for (const value of ['Matilda', '1971', '12349999']) screen.getByDisplayValue(value);
  });

  test('in the older form opens a read-only date that fails', async () => {
    await open({ flagSet: 'older' });
    await app.send(updateConsumerDob(new Date()));
    await choose('State', 'VIC');
    expect(screen.queryByTestId('givenNames')).toBeNull();
    type({ licenceNumber: '12345678' });
    await submit();
    screen.getByTestId('givenNames');
    expect(messages()).toContainEqual(expect.stringMatching(/18/));
    expect(sent(LICENCE)).toEqual([]);
  });

  test('that is switched off stays in the list, without a form', async () => {
    await open({ flags: { 'disabled-doc-type': { auDisabledDocList: ['driversLicense'] } } });
    screen.getByText(/not currently available/);
    expect(screen.queryByLabelText('State of issue')).toBeNull();
    await chooseKind('Medicare');
    screen.getByLabelText('Card colour');
  });
});

describe('a Medicare card', () => {
  const CARD = { name: 'Matilda Papers', medicareNumber: '2123456701', referenceNumber: '1' };

  beforeEach(async () => {
    await open();
    await chooseKind('Medicare');
    await choose('Card colour', 'Green');
    type({ ...CARD, medicareNumber: '2123 45670 1' });
    typeDate('Valid to', { month: '08', year: '2020' });
  });

  test('that is green expires on the first, in the past too', async () => {
    expect(screen.queryByText(NOTE)).toBeNull();
    await submit();
    expect(sent(MEDICARE)).toEqual([
      {
        ...CARD,
        colour: 'GREEN',
        dob: app.consumer.dob,
        expiryDate: '2020-08-01',
        creditPolicyAgree: false,
      },
    ]);
  });

  test('needs a day that exists in another colour, and forgets it as a green one', async () => {
    await choose('Card colour', 'Blue');
    typeDate('Valid to', { day: '31', month: '02' });
    await submit();
    expect(messages()).toEqual([expect.stringMatching(/valid month and year/)]);

    await choose('Card colour', 'Green');
    await submit();
    expect(sent(MEDICARE)).toMatchObject([{ expiryDate: '2020-02-01' }]);
  });

  test.each([
    [{ name: 'M4tilda', medicareNumber: '1' }, '2020', /^Invalid name/],
    [{ medicareNumber: '212345670' }, '', /exactly 10 digits/],
    [{}, '31', /valid month and year/],
  ])('with %j and the year "%s" is not sent', async (texts, year, message) => {
    type(texts);
    typeDate('Valid to', { year });
    await submit();
    expect(messages()).toEqual([expect.stringMatching(message)]);
    expect(sent(MEDICARE)).toEqual([]);
  });
});

describe('a passport', () => {
  beforeEach(async () => {
    await open();
    await chooseKind('Passport');
    fireEvent.press(screen.getByLabelText('Country of issue'));
    await app.send(selectPassportCountry('NZ'));
  });

  test('has its number checked first, and editing takes the message away', async () => {
    type({ passportNumber: 'L1', surname: '4' });
    typeDate('Passport expiry date', { month: '06', year: '2045' });
    await submit();
    expect(messages()).toEqual([expect.stringMatching(/^Passport number/)]);
    type({ passportNumber: 'LA123456', surname: 'Papers' });
    expect(messages()).toEqual([]);

    await submit();
    expect(sent(PASSPORT)).toMatchObject([
      { number: 'LA123456', countryCode: 'NZ', expiryDate: '2045-06-01', givenNames: 'Matilda' },
    ]);
  });

  test('from Australia goes without the expiry that was typed for another country', async () => {
    type({ passportNumber: 'N1234567' });
    typeDate('Passport expiry date', { month: '06', year: '2020' });
    await submit();
    expect(messages()).toEqual(['Passport expiry date should be a future date.']);

    await app.send(selectPassportCountry('AU'));
    await submit();
    expect(sent(PASSPORT)).toMatchObject([{ number: 'N1234567', countryCode: 'AU' }]);
    expect(sent(PASSPORT)[0]).not.toHaveProperty('expiryDate');
  });
});
