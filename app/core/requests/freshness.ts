/**
 * An answer that was asked for before a change tells of what no longer is. So a request names what it `changes`, or
 * what it `reads`: a read that a change has overtaken is sent again, and only its fresh answer reaches the store.
 */
import type { Saga } from '#/core/state/types';

export type Subject =
  | 'account'
  | 'agreements'
  | 'bankAccounts'
  | 'carbonOffset'
  | 'cards'
  | 'cashback'
  | 'disputes'
  | 'favorites'
  | 'identity'
  | 'inbox'
  | 'loyalty'
  | 'membership'
  | 'orders'
  | 'payDay'
  | 'preApprovals'
  | 'tindlePay';

export type Subjects = Subject | readonly Subject[];

const changes = new Map<Subject, number>();

const listOf = (subjects: Subjects = []) => [subjects].flat();

const countChanges = (subjects?: Subjects) =>
  listOf(subjects).reduce((sum, subject) => sum + (changes.get(subject) ?? 0), 0);

/** Also after a failure: what got no answer may have been done all the same. */
export const noteChange = (subjects?: Subjects) => {
  for (const subject of listOf(subjects)) changes.set(subject, (changes.get(subject) ?? 0) + 1);
};

/** Sends a request that reads or changes something. */
export function* keepFresh<Data>(
  { reads, changes: changed }: { reads?: Subjects; changes?: Subjects },
  send: () => Saga<Data>,
): Saga<Data> {
  try {
    for (;;) {
      const before = countChanges(reads);
      const data = yield* send();
      if (countChanges(reads) === before) return data;
    }
  } finally {
    noteChange(changed);
  }
}
