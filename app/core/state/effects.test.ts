import {
  SET_CREDIT_LIMIT_AMOUNT,
  setCreditLimitAmount,
} from '#/features/account/creditLimit/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import { APP_DID_MOUNT } from './appDidMount';
import { spawn, take, takeEvery } from './effects';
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
