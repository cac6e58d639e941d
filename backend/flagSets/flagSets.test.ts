/*
 * Checks the flag service over HTTP with a small made-up feature list, so that the expected
 * answers depend on how sets are merged and not on the real flags. It also checks that a question
 * can change a consumer's stored locale.
 */
import { runBackEnd } from '../runForTests';
import { findByEmail } from '../state/consumers';

// Jest lifts this call above the imports, so the back-end loads the mock. One feature is a plain
// record and the other a function, to cover both forms. "shared" is in three sets to show the
// merging: the newest answer joins a and b, the older one a and c.
jest.mock('./features', () => ({
  features: [
    {
      both: { always: true, shared: { a: 1 } },
      newest: { redesign: true },
      older: { bar: { version: '1' }, shared: { c: 3 } },
      trials: { redesign: { enabled: false }, trial: true },
    },
    ({ anonymous }: { anonymous?: boolean }) =>
      anonymous ? {} : { newest: { shared: { b: 2 }, hidden: { enabled: false } } },
  ],
}));

const backEnd = runBackEnd();
const on = { enabled: true };

const ask = (question: object) =>
  fetch(`${backEnd.address}/flags`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(question),
  });

// Without a flagSet the newest set answers. Trials are laid over the newest, so their enabled:
// false beats its true for "redesign".
test.each([
  [{}, { always: on, shared: { ...on, a: 1, b: 2 }, redesign: on, hidden: { enabled: false } }],
  [{ anonymous: true }, { always: on, shared: { ...on, a: 1 }, redesign: on }],
  [
    { flagSet: 'older' },
    { always: on, shared: { ...on, a: 1, c: 3 }, bar: { ...on, version: '1' } },
  ],
  [
    { flagSet: 'trials', anonymous: true },
    { always: on, shared: { ...on, a: 1 }, redesign: { enabled: false }, trial: on },
  ],
  [{ flagSet: 'defaults' }, {}],
  [{ flagSet: 'defaults', guest: true }, { 'browse-for-guest': on }],
])('the flag service answers %j', async (question, flags) => {
  expect(await (await ask(question)).json()).toEqual(flags);
});

test('the phone that was used last decides the language of the texts', async () => {
  // The answer is awaited because the next line reads the stored consumer directly.
  await ask({ email: 'margot@mail.test', custom: { currentLocale: 'en-CA' } });
  expect(findByEmail('margot@mail.test')?.preferredLocale).toBe('en-CA');
});
