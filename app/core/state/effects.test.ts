import {
  CLEAR_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  SET_CREDIT_LIMIT_AMOUNT,
  setCreditLimitAmount,
} from '#/features/account/creditLimit/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import { action } from './actions';
import { APP_DID_MOUNT } from './appDidMount';
import { ask, call, fork, put, spawn, take, takeEvery, takeLatest, takeLeading } from './effects';
import type { Saga } from './types';

const recordedErrors = () => recordedCalls('crashLog').map(({ details: [message] }) => message);

beforeEach(forgetCalls);

it('a spawned flow that fails is recorded, and the others go on', () => {
  const goOn = jest.fn();
  const { dispatch } = startSagas(function* root(): Saga {
    yield* spawn(function* failing(): Saga {
      yield* take(APP_DID_MOUNT);
      throw new Error('out of order');
    });
    yield* takeEvery(APP_DID_MOUNT, goOn);
  });
  dispatch({ type: APP_DID_MOUNT });
  expect(goOn).toHaveBeenCalled();
  expect(recordedErrors()).toEqual(['out of order']);
});

it('a watcher goes on after its worker failed', () => {
  const handled: number[] = [];
  const { dispatch } = startSagas(function* root(): Saga {
    yield* takeEvery(SET_CREDIT_LIMIT_AMOUNT, ({ amount }) => {
      if (amount < 0) throw new Error('refused');
      handled.push(amount);
    });
  });
  dispatch(setCreditLimitAmount(-1));
  dispatch(setCreditLimitAmount(5));
  expect(handled).toEqual([5]);
  expect(recordedErrors()).toEqual(['refused']);
});

describe('what a flow asks for', () => {
  const question = () => action(GET_CREDIT_LIMIT_REQUEST);

  /** Answers each question with its number, the later ones first. */
  const startAnswering = (watch: typeof takeEvery) => {
    const release: (() => void)[] = [];
    const answers: unknown[] = [];
    function* answer(): Saga {
      const number = release.length + 1;
      yield* call(() => new Promise<void>(resolve => release.push(resolve)));
      yield* put(setCreditLimitAmount(number));
    }
    function* askOnce(): Saga {
      answers.push((yield* ask(question(), SET_CREDIT_LIMIT_AMOUNT)).amount);
    }
    const store = startSagas(function* root(): Saga {
      yield* watch(GET_CREDIT_LIMIT_REQUEST, answer);
      yield* fork(askOnce);
      yield* fork(askOnce);
    });
    return { store, answers, release };
  };

  const settle = () => new Promise(resolve => setTimeout(resolve, 0));

  it.each([
    ['takeEvery', takeEvery],
    ['takeLatest', takeLatest],
    ['takeLeading', takeLeading],
  ])('is answered to itself, under %s', async (_, watch) => {
    const { store, answers, release } = startAnswering(watch);
    store.dispatch(question());
    release[2]();
    await settle();
    expect(answers).toEqual([]);
    release[1]();
    await settle();
    expect(answers).toEqual([2]);
    release[0]();
    await settle();
    expect(answers).toEqual([2, 1]);
  });

  it('may be answered by a worker of its worker, and fails where nobody answers', async () => {
    const heard: unknown[] = [];
    const { dispatch } = startSagas(function* root(): Saga {
      yield* takeEvery(GET_CREDIT_LIMIT_REQUEST, function* handOn(): Saga {
        yield* put(action(APP_DID_MOUNT));
      });
      yield* takeEvery(APP_DID_MOUNT, function* answer(): Saga {
        yield* call(settle);
        if (heard.length === 0) yield* put(setCreditLimitAmount(7));
      });
      yield* takeEvery(CLEAR_CREDIT_LIMIT_FAILURE, function* asking(): Saga {
        try {
          heard.push((yield* ask(question(), SET_CREDIT_LIMIT_AMOUNT)).amount);
        } catch (error) {
          heard.push((error as Error).message);
        }
      });
    });
    dispatch(action(CLEAR_CREDIT_LIMIT_FAILURE));
    await settle();
    await settle();
    expect(heard).toEqual([7]);
    dispatch(action(CLEAR_CREDIT_LIMIT_FAILURE));
    await settle();
    await settle();
    expect(heard).toEqual([7, GET_CREDIT_LIMIT_REQUEST]);
  });
});
