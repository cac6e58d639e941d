import { fireEvent, screen } from '@testing-library/react-native';

import { CREATE_PROFILE_REQUEST, termsApproved } from '#/features/account/consumer/actions';
import { screenNavigation } from '#/test/screenNavigation';
import { type RunningApp, startApp } from '#/test/startApp';
import { RegisterAddressBottomSheet } from './RegisterAddressBottomSheet';
import { RegisterAddressManualContainer } from './RegisterAddressManualContainer';
import { RegisterAddressSearchContainer } from './RegisterAddressSearchContainer';

const pickIn = (app: RunningApp) => async (text: string) => {
  fireEvent.changeText(screen.getByTestId('addressSearch'), text);
  await app.pass(500);
  fireEvent.press(screen.getByTestId('address:0'));
  await app.pass(1000);
};

const showSheet = async (flagSet: 'newest' | 'older') => {
  const app = await startApp('jordan', { flagSet });
  const onSelect = jest.fn();
  const goBack = jest.fn();
  const navigation = screenNavigation(goBack);
  await app.show(
    <RegisterAddressBottomSheet
      navigation={navigation}
      onSelect={onSelect}
      searchEntryFocused
      address={{}}
    />,
  );
  return { app, onSelect, goBack, pick: pickIn(app) };
};

test.each(['newest', 'older'] as const)(
  '%s: the sheet stays after a failed look-up, and closes with the next place',
  async flagSet => {
    const { onSelect, goBack, pick } = await showSheet(flagSet);
    await pick('404 Maple');
    expect(goBack).not.toHaveBeenCalled();
    await pick('7 Mockingbird');
    expect(goBack).toHaveBeenCalledTimes(1);
    expect(onSelect.mock.calls).toEqual([
      [
        {
          selectedAddress: expect.objectContaining({ line1: '7 Mockingbird Lane' }),
          description: expect.stringContaining('7 Mockingbird Lane, Austin'),
          isSearchEntry: true,
        },
      ],
    ]);
  },
);

test('a place that arrives after the switch to the form is dropped', async () => {
  const { app, onSelect, pick } = await showSheet('newest');
  const release = app.backEnd.hold('GET place/details/json');
  await pick('7 Mockingbird');
  fireEvent.press(screen.getByText('Enter manually instead'));
  release();
  await app.pass(1000);
  expect(onSelect).not.toHaveBeenCalled();
});

test("the first generation's search offers to send only the address that it shows", async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  await app.show(<RegisterAddressSearchContainer />);
  const pick = pickIn(app);
  await pick('7 Mockingbird');
  fireEvent.press(screen.getByTestId('clearAddress'));
  expect(screen.queryByTestId('confirmAddress')).toBeNull();

  await pick('7 Mockingbird');
  app.backEnd.fail('POST consumers/profile', 'no answer');
  fireEvent.press(screen.getByTestId('confirmAddress'));
  await app.send(termsApproved());
  await app.waitOut();
  const refusal = app.getState().consumer.errorMessage ?? '';
  expect(screen.getByText(refusal)).toBeOnTheScreen();
  expect(screen.queryByTestId('confirmAddress')).toBeNull();

  await pick('18 Maple');
  expect(screen.queryByText(refusal)).toBeNull();
  expect(screen.getByTestId('confirmAddress')).toBeOnTheScreen();
});

test("the first generation's form sends the consumer's country, and tells of a refused ZIP", async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  await app.show(
    <RegisterAddressManualContainer address={{ line1: '9 Elm Street', postcode: '973' }} />,
  );
  fireEvent.press(screen.getByTestId('confirmAddress'));
  await app.settle();
  expect(app.find(CREATE_PROFILE_REQUEST)).toMatchObject({ address: { countryCode: 'US' } });
  expect(screen.getByText(/valid zip/i)).toBeOnTheScreen();
});
