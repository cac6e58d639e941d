import { runBackEnd } from '../runForTests';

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
  const answer = await fetch(`${backEnd.address}/flags`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(question),
  });
  expect(await answer.json()).toEqual(flags);
});
