import { createRoutine } from './createRoutine';

test('names its five types and makes their actions', () => {
  const routine = createRoutine('cashback/OPT_IN', {
    request: ({ shouldShow = false }: { shouldShow?: boolean }) => ({ shouldShow }),
  });
  expect(routine.TRIGGER).toBe('cashback/OPT_IN/TRIGGER');
  expect(routine.FULFILL).toBe('cashback/OPT_IN/FULFILL');
  expect(routine.request({})).toEqual({
    type: 'cashback/OPT_IN/REQUEST',
    payload: { shouldShow: false },
  });
  const error = { errorCode: 'x' };
  expect(routine.failure(error).payload).toBe(error);
});
