import { loading, type LoadingState } from './reducer';

const after = (...types: string[]) =>
  types.reduce<LoadingState | undefined>((state, type) => loading(state, { type }), undefined);

test.each<[string[], LoadingState]>([
  [['LIST_CARDS_REQUEST'], { LIST_CARDS: 'PENDING' }],
  [['LIST_CARDS_REQUEST', 'LIST_CARDS_SUCCESS'], { LIST_CARDS: 'SUCCESS' }],
  [['cards/LIST/TRIGGER', 'cards/LIST/REQUEST', 'cards/LIST/FULFILL'], { 'cards/LIST': 'PENDING' }],
  [['INITIATE_LOCATION_FLOW', 'LOCATION_FLOW_COMPLETED'], { LOCATION_FLOW: 'COMPLETED' }],
  [['CONTINUE_LOCATION_FLOW'], { LOCATION_FLOW: 'PENDING' }],
  [['CVV_CANCELLED'], { CVV: 'CANCELLED' }],
  [['auth/SHOP_AUTHENTICATED_REQUEST', 'COUNTRY_SPECIFIC_REQUEST', 'NAVIGATE'], {}],
])('%s', (types, state) => {
  expect(after(...types)).toEqual(state);
});

test('warns of a name that reads as two starts', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(after('INITIATE_LOCATION_REQUEST')).toEqual({ LOCATION: 'PENDING' });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('INITIATE_LOCATION_REQUEST'));
});
