import type { Money, MoneyText } from '#/core/i18n/money';
import { listFromPositions } from './positionMap';
import {
  type Converted,
  fetchedIdsFromResponse,
  listFromState,
  scanAndConvertFields,
  stateFromResponse,
} from './stateFromResponse';

interface Answer {
  id: number;
  name?: string;
  note?: string | null;
  created?: string;
  lines?: { n: number }[];
}

test('reads dates and amounts at every depth', () => {
  const record = {
    createdAt: '2024-03-01T10:00:00Z',
    dueDate: null,
    total: { amount: '12.50', currency: 'AUD' },
    payments: [{ amount: 0 }, { amount: '' }, { amount: '0.00' }],
  };
  expect(scanAndConvertFields(record)).toEqual({
    createdAt: new Date('2024-03-01T10:00:00Z'),
    dueDate: null,
    total: { amount: 12.5, currency: 'AUD' },
    payments: { 0: { amount: 0 }, 1: { amount: '' }, 2: { amount: 0 } },
  });
});

test('the stored type follows from the type of the answer', () => {
  interface Schedule {
    id: string;
    dueDate: string | null;
    events: { amount: MoneyText }[];
  }
  const events = Array.from({ length: 12 }, (_, n) => ({
    amount: { amount: `${n}.50`, currency: 'AUD' },
  }));
  const answer: Schedule[] = [{ id: 'a', dueDate: null, events }];
  const { a: held } = stateFromResponse(answer).items;

  const amounts: Money[] = listFromPositions(held.events).map(({ amount }) => amount);
  expect(amounts.map(({ amount }) => amount)).toEqual(events.map((_, n) => n + 0.5));
  held.dueDate satisfies Date | null;
  // @ts-expect-error A deferred date stays null.
  held.dueDate satisfies Date;
  // @ts-expect-error A stored list is no array.
  held.events satisfies unknown[];
  // @ts-expect-error An answer is no record.
  stateFromResponse(answer, { a: answer[0] });
  // @ts-expect-error The items have no such key.
  stateFromResponse(answer, {}, 'token');
});

test('a date without a time is that day in every time zone', () => {
  const { dob } = scanAndConvertFields({ dob: '1990-05-01' });
  expect(dob.getDate()).toBe(1);
});

test('merges a partial answer into what is held', () => {
  const created = new Date('2024-01-01');
  const held: Record<string, Converted<Answer>> = {
    1: { id: 1, name: 'a', note: 'x', created, lines: { 0: { n: 1 }, 1: { n: 2 } } },
    2: { id: 2 },
  };
  const results: Answer[] = [{ id: 1, name: 'b', note: null, lines: [{ n: 3 }] }];
  const { items } = stateFromResponse({ results }, held);
  expect(items).toEqual({
    1: { id: 1, name: 'b', note: null, created, lines: { 0: { n: 3 }, 1: { n: 2 } } },
    2: { id: 2 },
  });
  expect(held[1].name).toBe('a');
});

test('files shaped and included items under the key and slice of choice', () => {
  const shaper = ({ token, ...rest }: { token: string }) => ({
    token: token.toUpperCase(),
    ...rest,
  });
  expect(stateFromResponse({ token: 'a' }, {}, 'token', 'cards', shaper, [{ token: 'b' }])).toEqual(
    {
      cards: { A: { token: 'A' }, B: { token: 'B' } },
    },
  );
});

test('keeps the order of the fetched ids, each once', () => {
  const items = [{ id: 3 }, { id: 4 }];
  expect(fetchedIdsFromResponse(items, [1, 3], true)).toEqual({ fetchedIds: [1, 3, 4] });
  expect(fetchedIdsFromResponse(items, [1, 3])).toEqual({ fetchedIds: [3, 4] });
  expect(listFromState({ a: 'A' }, ['a', 'b'])).toEqual(['A', undefined]);
});
