import { answerPages } from './pageRequests';

const PORTAL = 'https://checkout.lumora.example';

const ask = (type: string, payload: unknown) => {
  const answer = jest.fn();
  const answers = { CHECKOUT_TOKEN_REQUEST: answer, newTabLink: answer, toString: answer };
  answerPages(answers)({ data: JSON.stringify({ type, payload }) });
  return answer.mock.calls;
};

test('only the portal’s own origin, letter by letter, gets a log-in', () => {
  expect(ask('CHECKOUT_TOKEN_REQUEST', PORTAL)).toEqual([[PORTAL]]);
});

test.each([
  ['CHECKOUT_TOKEN_REQUEST', `${PORTAL}/`],
  ['CHECKOUT_TOKEN_REQUEST', `${PORTAL}:443`],
  ['CHECKOUT_TOKEN_REQUEST', PORTAL.toUpperCase()],
  ['CHECKOUT_TOKEN_REQUEST', '*'],
  ['CHECKOUT_TOKEN_REQUEST', [PORTAL]],
  ['newTabLink', 'other-app://pay?https://site.example'],
  ['toString', ''],
])('a page that asks for %s with %j gets no answer', (type, payload) => {
  expect(ask(type, payload)).toEqual([]);
});
