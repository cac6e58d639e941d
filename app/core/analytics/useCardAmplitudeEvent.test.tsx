import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { startSagas } from '#/test/sagaStore';
import { analyticsActions } from './actions';
import { useCardAmplitudeEvent } from './useCardAmplitudeEvent';

it('logs the first event once, however often the screen is drawn, and later ones when asked', () => {
  const { actions, ...store } = startSagas();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const logged = () =>
    actions
      .filter(({ type }) => type === analyticsActions.LOG_LUMORA_CARD_EVENT)
      .map(({ eventName, properties }) => [eventName, properties]);

  const { result, rerender } = renderHook(
    ({ name }: { name: string }) => useCardAmplitudeEvent({ name }),
    { wrapper, initialProps: { name: 'Viewed PPA' } },
  );
  const logEvent = result.current;
  rerender({ name: 'Started Purchase' });
  expect(result.current).toBe(logEvent);
  expect(logged()).toEqual([['Viewed PPA', {}]]);

  logEvent({ name: 'Finished Purchase', properties: { status: 'Success' } });
  expect(logged()).toHaveLength(2);
});
