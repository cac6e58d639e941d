import { isValidEmail } from './isValidEmail';

test.each([
  ['', true],
  ["o'brien+shop@mail.example", true],
  ['write to jane.doe@mail.co.uk please', true],
  ['jane@mail', false],
  ['jane@-mail.test', false],
  ['@mail.test', false],
])('%s: %s', (email, isValid) => {
  expect(isValidEmail(email).isValid).toBe(isValid);
});

test('a long text without an address is refused at once', () => {
  const start = Date.now();
  expect(isValidEmail(`${'a.'.repeat(2000)}@${'b-'.repeat(2000)}`).isValid).toBe(false);
  expect(Date.now() - start).toBeLessThan(1000);
});
