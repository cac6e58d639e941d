import { fireEvent, screen } from '@testing-library/react-native';

import { fakeBackEnd } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import { AddressSearchContainer } from './AddressSearchContainer';
import { lookupAddress } from './lookupAddress';
import { searchAddress } from './searchAddress';

const SEARCH = 'autocomplete/json';

const search = async (app: RunningApp, ...texts: string[]) => {
  for (const text of texts) fireEvent.changeText(screen.getByTestId('addressSearch'), text);
  await app.pass(500);
};
const pickFirst = async (app: RunningApp) => {
  fireEvent.press(screen.getByTestId('address:0'));
  await app.settle();
};

test.each([
  ['AU', '5 banksia', '5 Banksia Road', 'Fitzroy', 'VIC', '3065'],
  ['NZ', '5 kowhai', '5 Kowhai Street', 'Ponsonby', 'Auckland', '1011'],
  ['GB', '5 orchard', '5 Orchard Close', 'Canterbury', 'Kent', 'CT2 8AP'],
  ['GB', '5 thistle', '5 Thistle Row', 'Edinburgh', 'Scotland', 'EH3 6QG'],
  ['CA', '5 erables', '5 Avenue des Érables', 'Montréal', 'QC', 'H2K 3V4'],
])(
  'in %s, "%s" is found and looked up',
  async (countryCode, text, line1, suburb, state, postcode) => {
    await startApp('jordan');
    const [place] = await searchAddress(text, countryCode);
    expect(await lookupAddress(place.id)).toEqual({ line1, suburb, state, postcode, countryCode });
  },
);

test.each([
  ['AU', { subpremise: '4', street_number: '31' }, '4/31 Mill Lane'],
  ['US', { subpremise: '4B', street_number: '31' }, '31 Mill Lane, 4B'],
  ['GB', { subpremise: 'Flat 4', street_number: '31' }, 'Flat 4, 31 Mill Lane'],
  ['GB', { premise: 'Rose Cottage' }, 'Rose Cottage Mill Lane'],
])('in %s, %j is part of the first line', async (country, house, line1) => {
  const parts = Object.entries({ ...house, route: 'Mill Lane', country });
  const address_components = parts.map(([type, name]) => ({
    types: [type],
    long_name: name,
    short_name: name,
  }));
  fakeBackEnd({}, { status: 'OK', result: { address_components } });
  expect(await lookupAddress('x')).toMatchObject({ line1 });
});

test('what a place lacks is null, but for its first line', async () => {
  fakeBackEnd({}, { status: 'OK', result: { address_components: [] } });
  expect(await lookupAddress('x')).toEqual({
    line1: '',
    suburb: null,
    state: null,
    postcode: null,
    countryCode: null,
  });
});

describe.each([true, false])('first design: %s', v1Design => {
  const open = async () => {
    const app = await startApp('jordan');
    const onSelected = jest.fn();
    await app.show(<AddressSearchContainer v1Design={v1Design} onSelectedAddress={onSelected} />);
    return { app, onSelected };
  };

  test('a burst of typing is one search, without our headers, and its pick reaches the parent', async () => {
    const { app, onSelected } = await open();
    fireEvent.changeText(screen.getByTestId('addressSearch'), '18 M');
    expect(screen.queryByText('No matches found.')).toBeNull();
    await search(app, '18 Ma', '18 Maple & St');

    const [call, ...others] = app.backEnd.callsOf(SEARCH);
    expect(others).toEqual([]);
    expect(call.url).toMatch(
      /\?input=18%20Maple%20%26%20St&key=local&components=country%3Aus&type=address$/,
    );
    expect([...call.headers]).toEqual([]);

    await pickFirst(app);
    expect(onSelected.mock.calls).toMatchObject([[{ line1: '18 Maple Street', state: 'NY' }]]);
    expect(screen.getByDisplayValue('18 Maple Street, Brooklyn, NY, USA')).toBeOnTheScreen();
    expect(screen.queryByTestId('address:0')).toBeNull();

    fireEvent.press(screen.getByTestId('clearAddress'));
    await app.pass(500);
    expect(screen.getByTestId('addressSearch')).toHaveDisplayValue('');
    expect(screen.queryByTestId('address:0') !== null).toBe(v1Design);
    expect(app.backEnd.callsOf(SEARCH)).toHaveLength(1);
  });

  test('failures are told and keep the rows; no match is no failure', async () => {
    const { app, onSelected } = await open();
    await search(app, '404 Pine');
    await pickFirst(app);
    expect(screen.getByText(/issue fetching that address/)).toBeOnTheScreen();
    expect(onSelected).not.toHaveBeenCalled();

    await search(app, 'fail');
    expect(screen.getByText(/issue with that search/)).toBeOnTheScreen();
    expect(screen.getByTestId('address:0')).toHaveTextContent(/404 Pine Street/);

    await search(app, 'Nowhere');
    expect(screen.getByText('No matches found.')).toBeOnTheScreen();
    expect(screen.queryByText(/issue/)).toBeNull();
  });
});

test('the late answer to an older text is dropped', async () => {
  const app = await startApp('jordan');
  await app.show(<AddressSearchContainer />);
  const release = app.backEnd.hold(SEARCH);
  await search(app, 'Pine');
  app.backEnd.mend();
  await search(app, 'Maple');
  release();
  await app.settle();
  expect(screen.getByTestId('address:0')).toHaveTextContent(/Maple Street/);
});

test('a pick that was cleared before its look-up answered is dropped', async () => {
  const app = await startApp('jordan');
  const onSelected = jest.fn();
  await app.show(<AddressSearchContainer onSelectedAddress={onSelected} />);
  await search(app, '18 Pine');
  const release = app.backEnd.hold('details/json');
  await pickFirst(app);
  fireEvent.press(screen.getByTestId('clearAddress'));
  await search(app, 'Maple');
  release();
  await app.settle();
  expect(onSelected).not.toHaveBeenCalled();
  expect(screen.getByTestId('address:0')).toHaveTextContent(/Maple Street/);
});
