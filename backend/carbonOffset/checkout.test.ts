/*
 * Exercises the carbon offset checkout with injected requests, so no port is opened: which queries
 * are refused, and how repeated payments add up.
 */
import { buildServer } from '../server';
import { findByEmail } from '../state/consumers';
import { countPayments, statusOf } from './contributions';

const server = buildServer();
const jordan = findByEmail('jordan@mail.test')!;

const checkout = (price: string, project: string, consumer = jordan.id) =>
  `/carbon-offset/checkout?total_price=${price}&project_id=${project}&metadata[consumer_uuid]=${consumer}`;

afterAll(() => server.close());

// Prices are in cents and must be whole: 199 is too little, 229.99 is not a whole number.
test.each([
  ['less than the minimum', checkout('199', 'kelp')],
  ['part of a cent', checkout('229.99', 'kelp')],
  ['no project', checkout('500', '')],
  ['a stranger', checkout('500', 'kelp', 'nobody')],
])('the partner refuses %s', async (_name, url) => {
  expect((await server.inject(url)).statusCode).toBe(400);
});

test('a form that is sent twice pays once, and the estimate never falls below zero', async () => {
  const url = `${checkout('90000', 'kelp')}&checkout_id=1`;
  await server.inject({ method: 'POST', url });
  await server.inject({ method: 'POST', url });
  // The payment is held but not yet counted, so the total is still 0.
  expect(statusOf(jordan).totalContribution).toBe(0);

  countPayments(jordan);
  // Counted once, 90000 cents make 900; counting both posts would make 1800.
  expect(statusOf(jordan)).toMatchObject({ carbonFootprint: 0, totalContribution: 900 });
});
