import { setFlags } from '#/core/featureFlags/actions';
import { setLocale } from '#/core/i18n/locale';
import { setRegionData } from '#/features/account/consumer/actions';
import { startSagas } from '#/test/sagaStore';
import { addressClientSideValidation, addressValidationFailure } from './actions';
import { addressRoot } from './sagas';
import { validatePOBoxPresence } from './validatePOBoxPresence';

beforeAll(() => setLocale('en-US'));

test.each([
  'PO Box 123',
  'P.O. Box 5',
  'POBox 1',
  'Post Office Box 9',
  'PO Bin 4',
  'Post Office 3',
  'Postal code 2000',
  'Parcel Locker 12',
  'postales, boîtes',
  'Casier-à-colis',
])('"%s" is a post-office box', text => {
  expect(validatePOBoxPresence(text).isValid).toBe(false);
});

test.each(['GPO Box 44', 'Locked Bag 5', 'P.O. 12', 'Box Hill', '12 Smith Street'])(
  '"%s" is none',
  text => {
    expect(validatePOBoxPresence(text)).toEqual({ isValid: true });
  },
);

const BOXES = { line1: 'PO Box 1', line2: 'PO Box 2' };

test.each([
  ['US', true, BOXES, 'line1', /PO Box/],
  ['US', true, { line1: '1 Main St', line2: 'PO Box 2' }, 'line2', /PO Box/],
  ['US', false, BOXES, null, /^$/],
  ['US', true, { ...BOXES, forShipping: true, postcode: '12345' }, null, /^$/],
  ['US', true, { ...BOXES, forShipping: true, postcode: '1234' }, 'postcode', /valid zip/],
  ['US', false, { postcode: '00601' }, 'postcode', /Territories/],
  ['US', false, { postcode: '96910' }, 'postcode', /Territories/],
  ['US', false, { postcode: '' }, null, /^$/],
  ['GB', false, { postcode: 'X' }, null, /^$/],
  [undefined, false, { postcode: 'X' }, null, /^$/],
] as const)(
  'in %s, boxes refused %s: %j fails at %s',
  (country, enabled, address, field, message) => {
    const store = startSagas(addressRoot);
    if (country) store.dispatch(setRegionData('NORTH_AMERICA', country));
    store.dispatch(setFlags({ 'pobox-restriction': { enabled } }));
    store.dispatch(addressValidationFailure('line2', 'earlier'));
    store.dispatch(addressClientSideValidation(address));

    const { errorKey, errorMessage } = store.getState().address;
    expect(errorKey).toBe(field);
    expect(errorMessage ?? '').toMatch(message);
  },
);
