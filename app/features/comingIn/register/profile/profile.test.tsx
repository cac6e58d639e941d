import { act, fireEvent, screen } from '@testing-library/react-native';

import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import type { CountryCode } from '#/core/constants/regions';
import { type RunningApp, startApp } from '#/test/startApp';
import { register, verify } from '../actions';
import type { AddressChoice } from '../address/types';
import { CompleteProfileContainer } from './CompleteProfileContainer';
import { RegisterNameContainer } from './RegisterNameContainer';

const CREATE = 'POST consumers/profile';
const MARKETING = 'POST consumers/subscriptions/marketing';
const HOME = { line1: '9 Elm Street', suburb: 'Salem', state: 'OR', postcode: '97301' };

const showStep = async (
  neighbour: string,
  options?: Parameters<typeof startApp>[1],
  step = <CompleteProfileContainer />,
) => {
  const app = await startApp(neighbour, { ...options, signedOut: true });
  const country = app.consumer.countryCode as CountryCode;
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', country));
  await app.send(verify(app.getState().register.registrationId ?? '', RIGHT_CODE));
  await app.show(step);
  return app;
};

const type = (testID: string, text: string) => {
  fireEvent(screen.getByTestId(testID), 'focus');
  fireEvent.changeText(screen.getByTestId(testID), text);
};

const enter = (texts: Record<string, string>) => {
  for (const [testID, text] of Object.entries(texts)) {
    type(testID, text);
    fireEvent(screen.getByTestId(testID), 'blur');
  }
};

const PERSON = {
  givenNames: 'Sam',
  surname: 'Sample',
  dob_day: '12',
  dob_month: '04',
  dob_year: '1990',
};

const chooseAddress = (app: RunningApp) => {
  fireEvent.press(screen.getByTestId('addressRow'));
  const { onSelect } = app.navigator.params() as { onSelect: (choice: AddressChoice) => void };
  const selectedAddress = { ...HOME, countryCode: app.consumer.countryCode as CountryCode };
  act(() => onSelect({ selectedAddress, description: 'Elm', isSearchEntry: true }));
};

const button = () => screen.getByTestId('submitProfile');

const submit = async (app: RunningApp) => {
  fireEvent.press(button());
  await app.settle();
};

test('Continue waits for the id and the address, and sends the bare id in capitals', async () => {
  const app = await showStep('lucia');
  enter(PERSON);
  chooseAddress(app);
  const address = '9 Elm Street, Salem, OR 97301';
  expect(screen.getByText(address)).toBeOnTheScreen();
  expect(screen.getByTestId('addressRow').props.accessibilityLabel).toContain(address);
  enter({ nationalId: '12345678' });
  expect(button()).toBeDisabled();
  type('nationalId', ' 12.345.678-z');
  await submit(app);
  expect(app.backEnd.callsOf(CREATE)[0].body).toMatchObject({
    dob: '1990-04-12',
    nationalId: '12345678Z',
  });
});

test('an Italian id is checked again when the date is corrected', async () => {
  const app = await showStep('giulia');
  enter({ ...PERSON, dob_day: '13', nationalId: 'RNLGLI90D52H501X' });
  chooseAddress(app);
  expect(button()).toBeDisabled();
  enter({ dob_day: '12' });
  expect(button()).toBeEnabled();
});

test.each([
  ['aroha', true],
  ['olivia', false],
])('an initial for a name, where %s lives: refused %s', async (neighbour, isRefused) => {
  await showStep(neighbour);
  enter({ givenNames: 'J' });
  expect(screen.queryByText(/Invalid given name/) !== null).toBe(isRefused);
});

test('a name is checked when its typing pauses, and untouched fields stay silent', async () => {
  const app = await showStep('jordan');
  type('givenNames', 'R2');
  expect(screen.queryByText(/Invalid given name/)).toBeNull();
  await app.pass(300);
  expect(screen.getByText(/Invalid given name/)).toBeOnTheScreen();
  expect(screen.queryByText(/We need/)).toBeNull();
  type('givenNames', 'D’Angelo');
  await app.pass(300);
  expect(screen.queryByText(/Invalid given name/)).toBeNull();
});

test.each([false, true])(
  'a spoilt date stays refused beside the opt-in (that fails: %s)',
  async fails => {
    const app = await showStep('olivia');
    if (fails) app.backEnd.fail(MARKETING, '500');
    enter(PERSON);
    expect(screen.getByText('12 April 1990')).toBeOnTheScreen();
    chooseAddress(app);
    enter({ dob_day: '31' });
    await submit(app);
    expect(app.backEnd.callsOf(MARKETING)).toHaveLength(1);
    expect(app.backEnd.callsOf(CREATE)).toHaveLength(0);
    expect(screen.getByText(/Please enter a valid date/)).toBeOnTheScreen();
  },
);

test('an opt-in that fails says nothing of the date, beside a refused name', async () => {
  const app = await showStep('jordan');
  app.backEnd.fail(MARKETING, '500');
  enter({ ...PERSON, surname: 'Duplicate' });
  chooseAddress(app);
  await submit(app);
  expect(app.getState().consumer.errorKey).toBe('duplicate_identity');
  expect(screen.queryByText('Sorry, we encountered a problem')).toBeNull();
});

test('without the tick box no opt-in is sent', async () => {
  const app = await showStep('jordan', { flags: { 'register-marketing-opt': false } });
  enter(PERSON);
  chooseAddress(app);
  await submit(app);
  expect(app.backEnd.callsOf(CREATE)).toHaveLength(1);
  expect(app.backEnd.callsOf(MARKETING)).toHaveLength(0);
});

test('the first generation shows each refusal as it comes', async () => {
  const app = await showStep('jordan', { flagSet: 'older' }, <RegisterNameContainer />);
  await submit(app);
  expect(screen.getByText('We need your legal given names.')).toBeOnTheScreen();
  enter({ givenNames: 'Sam', surname: 'Sample' });
  await submit(app);
  expect(screen.getByText('We need your date of birth.')).toBeOnTheScreen();
  expect(app.navigator.current()).toBe('registerName');
});
