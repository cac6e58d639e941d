import { startSagas } from '#/test/sagaStore';
import { CLEAR_ERROR } from './actions';
import { errorRoot } from './sagas';

test('every move to another screen drops the errors', () => {
  const store = startSagas(errorRoot);
  store.dispatch({ type: 'NAVIGATE' });
  store.dispatch({ type: 'GO_BACK' });
  expect(store.actions.filter(({ type }) => type === CLEAR_ERROR)).toHaveLength(2);
});
