import { I18n } from '#/core/i18n/I18n';
import {
  fieldErrors,
  getError,
  getErrorCodeFromAction,
  getLocalizedError,
  getLumoraError,
  makeGetActionError,
} from './errorMessages';

const type = 'cards/ADD_FAILURE';
const withCode = (errorCode: string) => ({ type, error: { error: 400, json: { errorCode } } });

beforeAll(() => {
  I18n.store({
    en: {
      errors: { default: 'Sorry', tooManyRequests: 'Slow down' },
      cards: {
        [type]: { duplicate: 'You have it, see {{helpSite}}', defaultError: 'Not added' },
      },
    },
  });
});

describe('getError', () => {
  const messages = { [type]: { timeout_error: 'Too slow', bad_code: 'Wrong code' } };
  test.each([
    [withCode('timeout_error'), 'timeout_error', 'Too slow'],
    [withCode('too_many_requests'), 'too_many_requests', 'Slow down'],
    [withCode('unheard_of'), 'defaultError', 'Sorry'],
    [{ type, error: 'bad_code' }, 'bad_code', 'Wrong code'],
    [{ type, error: { key: 'bad_code' } }, 'bad_code', 'Wrong code'],
    [{ type }, 'defaultError', 'Sorry'],
  ])('%j', (action, errorKey, errorMessage) => {
    expect(getError(messages, action)).toEqual({ errorKey, errorMessage });
  });

  test('takes the table of a country, and the general text where it has none', () => {
    const byCountry = { US: messages };
    expect(getLocalizedError(byCountry, withCode('bad_code')).errorMessage).toBe('Wrong code');
    expect(getLocalizedError(byCountry, withCode('bad_code'), 'AU').errorMessage).toBe('Sorry');
  });
});

test('getLumoraError asks the function of the type for the most telling key it knows', () => {
  const known: Record<string, string> = { frozen: 'Frozen', defaultError: 'Sorry' };
  const functions = { [type]: (key?: string) => known[key ?? ''] };
  expect(getLumoraError(functions, withCode('frozen'))).toBe('Frozen');
  expect(getLumoraError(functions, { type, error: 'frozen' })).toBe('Frozen');
  expect(getLumoraError(functions, { type, error: 'other' })).toBe('Sorry');
});

test.each([
  [withCode('duplicate'), 'You have it, see help.lumora.example'],
  [withCode('unheard_of'), 'Not added'],
  [{ ...withCode('duplicate'), type: 'cards/OTHER_FAILURE' }, 'Sorry'],
])('reads the text of the action and its key: %j', (action, message) => {
  expect(makeGetActionError('cards')(action).errorMessage).toBe(message);
});

test("the action's own key comes before the back-end's code", () => {
  expect(getErrorCodeFromAction({ ...withCode('other'), key: 'duplicate_card' })).toBe(
    'duplicate_card',
  );
});

test('a message without a field of its own stands under the form', () => {
  const fields = { existing_phone_number: 'mobile' };
  expect(fieldErrors(fields, 'existing_phone_number', 'Taken')).toEqual({ mobile: 'Taken' });
  expect(fieldErrors(fields, 'other', 'Sorry')).toEqual({ defaultError: 'Sorry' });
});
