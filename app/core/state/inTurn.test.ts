import {
  GET_CREDIT_LIMIT_REQUEST,
  SET_CREDIT_LIMIT_AMOUNT,
  setCreditLimitAmount,
} from '#/features/account/creditLimit/actions';
import { startSagas } from '#/test/sagaStore';
import { action } from './actions';
import { ask, call, cancel, fork, put, takeEvery } from './effects';
import { inTurn, outOfTurn } from './inTurn';
import type { Saga } from './types';

const QUESTION = action(GET_CREDIT_LIMIT_REQUEST);

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

/** `underWay` and `end` name the steps that have begun and haven't ended. */
const start = (run: (steps: (name: string) => Saga) => Saga) => {
  const ends = new Map<string, () => void>();
  function* steps(name: string): Saga {
    yield* call(() => new Promise<void>(resolve => ends.set(name, resolve)));
    ends.delete(name);
  }
  const store = startSagas(function* root(): Saga {
    // Asks the consumer, for whoever asks it.
    yield* takeEvery(GET_CREDIT_LIMIT_REQUEST, function* answer(): Saga {
      yield* outOfTurn(steps('question'));
      yield* put(setCreditLimitAmount(1));
    });
    yield* run(steps);
  });
  const underWay = async (milliseconds = 0) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return [...ends.keys()];
  };
  const end = (name: string) => {
    ends.get(name)!();
    return underWay();
  };
  return { ...store, underWay, end };
};

it('only those of one name wait for each other, and for nobody who has given up', async () => {
  const { underWay, end } = start(function* run(steps): Saga {
    yield* fork(inTurn, 'payments', steps('first'));
    yield* cancel(yield* fork(inTurn, 'payments', steps('given up')));
    yield* fork(inTurn, 'payments', steps('second'));
    yield* fork(inTurn, 'claims', steps('claim'));
  });
  expect(await underWay()).toEqual(['first', 'claim']);
  expect(await end('first')).toEqual(['claim', 'second']);
});

it('who hangs is passed by after a minute, once', async () => {
  const { underWay, end } = start(function* run(steps): Saga {
    for (const name of ['hangs', 'second', 'third']) yield* fork(inTurn, 'payments', steps(name));
  });
  expect(await underWay(59_000)).toEqual(['hangs']);
  expect(await underWay(1000)).toEqual(['hangs', 'second']);
  expect(await underWay(59_000)).toEqual(['hangs', 'second']);
  expect(await end('second')).toEqual(['hangs', 'third']);
});

it('others go on while the consumer is asked, and are waited for then', async () => {
  const { underWay, end } = start(function* run(steps): Saga {
    yield* fork(
      inTurn,
      'payments',
      (function* asking(): Saga {
        yield* ask(QUESTION, SET_CREDIT_LIMIT_AMOUNT);
        yield* steps('goes on');
      })(),
    );
    yield* fork(inTurn, 'payments', steps('other'));
  });
  expect(await underWay()).toEqual(['question', 'other']);
  expect(await end('question')).toEqual(['other']);
  expect(await end('other')).toEqual(['goes on']);
});

it('a question that outlives its steps keeps nobody waiting', async () => {
  const { underWay, end } = start(function* run(steps): Saga {
    const asking = yield* fork(inTurn, 'payments', ask(QUESTION, SET_CREDIT_LIMIT_AMOUNT));
    yield* steps('until given up');
    yield* cancel(asking);
    yield* steps('until answered');
    yield* fork(inTurn, 'payments', steps('next'));
  });
  await underWay();
  await end('until given up');
  await end('question');
  expect(await end('until answered')).toEqual(['next']);
});

it('a question of somebody else ends nobody’s turn', async () => {
  const { dispatch, underWay } = start(function* run(steps): Saga {
    yield* fork(inTurn, 'payments', steps('first'));
    yield* fork(inTurn, 'payments', steps('second'));
  });
  dispatch(QUESTION);
  expect(await underWay()).toEqual(['first', 'question']);
});
