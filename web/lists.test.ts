const { default: InteractionManager } = jest.requireActual<{
  default: { runAfterInteractions: (run: () => void) => void };
}>('react-native-web/dist/exports/InteractionManager');

/** A page that is never at rest: only a time limit brings a callback its turn. */
jest.mock('react-native-web/dist/modules/requestIdleCallback', () => ({
  __esModule: true,
  default: (run: () => void, limit?: { timeout: number }) =>
    limit && setTimeout(run, limit.timeout),
}));

test('lists fill while the page has no free moment', () => {
  jest.useFakeTimers();
  const fill = jest.fn();
  InteractionManager.runAfterInteractions(fill);
  jest.advanceTimersByTime(500);
  expect(fill).toHaveBeenCalledTimes(1);
});
