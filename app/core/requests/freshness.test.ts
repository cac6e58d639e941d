import { call, fork } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { startSagas } from '#/test/sagaStore';
import { keepFresh } from './freshness';

const settle = () => new Promise(resolve => setTimeout(resolve, 0));

it.each([
  ['done', 'cards', ['new']],
  ['refused, or lost on its way', 'cards', ['new']],
  ['of something else', 'orders', ['old']],
] as const)('a read that a change has overtaken is sent again: %s', async (kind, changes, read) => {
  const answers: string[] = [];
  let held = 'old';
  let answerFirst = () => {};
  const { finished } = startSagas(function* root(): Saga {
    yield* fork(function* load(): Saga {
      const data = yield* keepFresh({ reads: ['cards', 'membership'] }, function* send() {
        const found = held;
        if (found === 'old')
          yield* call(() => new Promise<void>(resolve => (answerFirst = resolve)));
        return found;
      });
      answers.push(data);
    });
    yield* fork(function* change(): Saga {
      try {
        yield* keepFresh({ changes }, function* send() {
          held = 'new';
          yield* call(settle);
          if (kind.startsWith('refused')) throw new Error('lost');
        });
      } catch {
        // Told by another test.
      }
      answerFirst();
    });
  });
  await finished();
  expect(answers).toEqual(read);
});
