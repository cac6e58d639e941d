import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { traceFetch } from './fetchTracing';

jest.mock('#/core/helpers/platform', () => ({ isIOS: true }));

const platformFetch = jest.fn();
const transactions = () =>
  recordedCalls('crashReporting').map(({ details: [transaction, status] }) => ({
    ...(transaction as { name: string; data: Record<string, unknown> }),
    status,
  }));

beforeEach(() => {
  forgetCalls();
  platformFetch.mockReset().mockResolvedValue({ status: 201 });
  globalThis.fetch = platformFetch;
  traceFetch();
});

it.each([
  ['orders/12345?token=abc', 'orders/:id'],
  ['emails/jane@mail.test?x=1', 'emails/:email'],
  ['consumers/cards?all=true', 'consumers/cards'],
])('sends the address %s cleaned, in the name and in the data', async (path, cleaned) => {
  const host = 'https://api.lumora.example/';
  await fetch(host + path, { method: 'POST' });
  expect(transactions()).toEqual([
    {
      name: `POST ${host}${cleaned}`,
      op: 'http',
      data: { method: 'POST', url: host + cleaned },
      status: 201,
    },
  ]);
});

it('finishes the transaction of a failed request without a status, and lets the error through', async () => {
  platformFetch.mockRejectedValue(new Error('Network request failed'));
  await expect(fetch('https://api.lumora.example/limit')).rejects.toThrow('Network request failed');
  expect(transactions()).toMatchObject([{ status: undefined }]);
});

it('leaves other hosts alone', async () => {
  await fetch('https://elsewhere.example/limit');
  expect(transactions()).toEqual([]);
});
