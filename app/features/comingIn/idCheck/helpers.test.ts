import { act, renderHook } from '@testing-library/react-native';

import {
  getFriendlyIdNames,
  getFullName,
  getFullNameWithMiddleNameIntial,
} from '#/core/helpers/names';
import { initialiseLocale } from '#/core/i18n/locale';
import { useFieldChecks } from './fields/useFieldChecks';
import { getPassportConfig } from './getPassportConfig';

beforeAll(() => initialiseLocale('OCEANIA'));

test('names leave out what is missing', () => {
  expect(getFullName('Ada', '', 'Lee')).toBe('Ada Lee');
  expect(getFullNameWithMiddleNameIntial('Ada', 'May', 'Lee')).toBe('Ada M Lee');
  expect(getFullNameWithMiddleNameIntial('Ada', undefined, 'Lee')).toBe('Ada Lee');
});

test.each([
  ['driverLicence', 'AU', 'Australian Drivers Licence'],
  ['medicare', 'AU', 'Medicare'],
  ['passport', 'FR', ''],
  ['profile', 'AU', ''],
])('%s in %s is called "%s"', (kind, country, name) => {
  expect(getFriendlyIdNames(kind, country)).toBe(name);
});

test.each([
  ['AU', 9, false],
  ['NZ', 8, true],
  ['', 14, true],
])('a passport of "%s" has up to %i characters', (country, passportNumber, showExpiryDate) => {
  expect(getPassportConfig(country)).toMatchObject({
    maxLength: { passportNumber },
    showExpiryDate,
  });
});

describe('the checks of a form', () => {
  type Field = 'a' | 'b' | 'c';

  const startForm = (clearsPassed: boolean) => {
    const { result } = renderHook(() => useFieldChecks<Field>({ clearsPassed }));
    const focused: Field[] = [];
    for (const field of ['a', 'b', 'c'] as const) {
      result.current.refOf(field)({ focus: () => focused.push(field) });
      act(() => result.current.setError(field, 'old'));
    }
    const validate = (...args: Parameters<typeof result.current.validate>) => {
      let isValid;
      act(() => void ({ isValid } = result.current.validate(...args)));
      return { isValid, errors: result.current.errors, focused };
    };
    return validate;
  };

  test('stop at the first that fails, and focus it', () => {
    const refused = { isValid: false, description: 'wrong' };
    expect(
      startForm(true)([
        ['a', null],
        ['b', refused],
        ['c', 'wrong too'],
      ]),
    ).toEqual({
      isValid: false,
      errors: { a: null, b: 'wrong', c: 'old' },
      focused: ['b'],
    });
  });

  test('hold a form back that a validator refuses without words', () => {
    const checks = [['a', { isValid: false, description: '' }]] as const;
    expect(startForm(true)(checks, ['b', 'c']).isValid).toBe(false);
  });

  test('where passing clears nothing, an old message holds the form back unless its field is gone', () => {
    expect(startForm(false)([['a', null]], ['b', 'c']).isValid).toBe(false);
    expect(startForm(false)([['a', 'wrong']], ['a', 'b', 'c']).isValid).toBe(true);
  });
});
