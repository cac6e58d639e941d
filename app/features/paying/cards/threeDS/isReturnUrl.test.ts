import { settings } from '#/core/config/settings';
import { isReturnUrl } from './isReturnUrl';

test.each([
  ['https://PRODUCTION/return?id=1', true],
  ['https://TEST:8443/', true],
  ['https://evil-PRODUCTION/return', false],
  ['https://PRODUCTION.bank.example/', false],
  ['https://PRODUCTION@bank.example/', false],
  ['https://bank.example/?next=https://PRODUCTION/', false],
  ['about:blank', false],
  ['', false],
])('%j ends the challenge: %s', (pattern, doesEnd) => {
  const { production, test } = settings.threeDSReturnHosts;
  expect(isReturnUrl(pattern.replace('PRODUCTION', production).replace('TEST', test))).toBe(
    doesEnd,
  );
});
