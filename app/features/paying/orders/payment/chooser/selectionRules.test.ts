import { isPaymentMethodDisplayDisabled } from './selectionRules';

test.each([
  ['PBI', ['PBI'], false],
  ['PCL', ['PBI'], true],
  ['PCL', { 0: 'PBI', 1: 'PCL' }, false],
  [undefined, ['PBI'], true],
  ['PBI', [], true],
  ['PCL', undefined, false],
])('a %s order and a method for %j: disabled is %s', (type, supportedOrderTypes, isDisabled) => {
  expect(isPaymentMethodDisplayDisabled(type, { supportedOrderTypes })).toBe(isDisabled);
});
