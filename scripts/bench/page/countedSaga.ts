/** In place of the library, for a page that counts how many flows have started. */
import createSagaMiddleware from '@redux-saga/core';

export * from '@redux-saga/core';

export const started = { flows: 0 };

const count = ({ effect }: { effect: unknown }) => {
  if ((effect as { type?: string } | undefined)?.type === 'FORK') started.flows += 1;
};

// Watching slows every step down, so the time is taken without it.
const sagaMonitor = process.argv.includes('count') ? { effectTriggered: count } : undefined;

export default () => createSagaMiddleware({ sagaMonitor });
