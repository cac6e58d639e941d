import { dropExpectedFailures } from './expectedFailures';

const report = { message: 'a report' };

it.each([
  ['an error in other capitals', new Error('Oh: NETWORK REQUEST FAILED'), null],
  ['a thrown text', 'code timeout_error at login', null],
  ['a thrown list', ['weak_password'], null],
  ['a refused request', { error: 423, json: { errorCode: 'account_locked' } }, null],
  [
    'what a lost connection caused',
    new Error('No feed', { cause: new TypeError('Network request failed') }),
    null,
  ],
  ['an error of our own making', new Error('undefined is not a function'), report],
  ['an error without a message', new Error(''), report],
])('%s', (_, originalException, sent) => {
  expect(dropExpectedFailures(report, { originalException })).toBe(sent);
});

it('sends what comes without a hint', () => {
  expect(dropExpectedFailures(report)).toBe(report);
});
