import { answerEveryCall } from './hosts';

type Row = [member: string, args: unknown[], request: string, body?: unknown];

/**
 * Sends each member through the real road to the European hosts. The members are called as the request sagas
 * do it: with `outer`, then with their own arguments. Addresses are told without the base that they share.
 */
export const testEndpoints = (
  endpoints: object,
  { outer, base, answer = [42] }: { outer: unknown[]; base: string; answer?: object },
  rows: Row[],
) => {
  const cases = rows.map(([member, args, request, body]) => ({ member, args, request, body }));
  test.each(cases)('$member $args', async ({ member, args, request, body }) => {
    const backEnd = answerEveryCall(answer);
    const endpoint = (endpoints as Record<string, (...outer: unknown[]) => unknown>)[member];
    const call = endpoint(...outer) as (...args: unknown[]) => Promise<unknown>;

    await expect(call(...args)).resolves.toEqual(answer);

    const sent = backEnd.lastCall();
    expect(sent.request).toBe(request.replace(' ', ` ${base}`));
    expect(sent.body).toEqual(body);
    expect(sent.headers.get('authorization')).toBe('Bearer token');
    expect(sent.headers.get('lm-build')).toBe('1');
  });
};

export const toCore = { outer: ['token', 'EUROPE'], base: 'https://core.eu.test/v1/' };
export const toProxy = { outer: ['GB', 'token', 'EUROPE'], base: 'https://proxy.eu.test/gb/' };
