import {
  SET_CREDIT_LIMIT_AMOUNT,
  setCreditLimitAmount,
} from '#/features/account/creditLimit/actions';
import { startSagas } from '#/test/sagaStore';
import { call, cancel, fork, takeEvery } from './effects';
import { inTurn, outOfTurn } from './inTurn';
import type { Saga } from './types';

const settle = () => new Promise(resolve => setTimeout(resolve, 0));

it('others go on while the consumer is asked, who then waits for them', async () => {
  const log: string[] = [];
  const answer: (() => void)[] = [];
  function* ask(name: string): Saga {
    yield* call(() => new Promise<void>(resolve => answer.push(resolve)));
    log.push(name);
  }
  startSagas(function* root(): Saga {
    yield* fork(function* asking(): Saga {
      yield* inTurn(
        (function* steps(): Saga {
          yield* outOfTurn(ask('answered'));
          log.push('goes on');
        })(),
      );
    });
    yield* fork(() => inTurn(ask('the other')));
  });
  await settle();
  answer[0]();
  await settle();
  expect(log).toEqual(['answered']);
  answer[1]();
  await settle();
  expect(log).toEqual(['answered', 'the other', 'goes on']);
});

it('the next begins when the one before has ended, also after one that was given up', async () => {
  const log: string[] = [];
  const release: (() => void)[] = [];
  function* move(name: number | string): Saga {
    log.push(`${name} begins`);
    yield* call(() => new Promise<void>(resolve => release.push(resolve)));
    log.push(`${name} ends`);
  }
  const store = startSagas(function* root(): Saga {
    yield* takeEvery(SET_CREDIT_LIMIT_AMOUNT, ({ amount }) => inTurn(move(amount)));
    yield* call(settle);
    yield* cancel(yield* fork(inTurn, move('given up')));
  });
  store.dispatch(setCreditLimitAmount(1));
  await settle();
  await settle();
  store.dispatch(setCreditLimitAmount(2));
  await settle();
  expect(log).toEqual(['1 begins']);
  release[0]();
  await settle();
  expect(log).toEqual(['1 begins', '1 ends', '2 begins']);
});
