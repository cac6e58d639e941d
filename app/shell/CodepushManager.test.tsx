import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setFlags } from '#/core/featureFlags/actions';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { getUpdateMetadata, syncUpdates } from '#/platform/services/updates';
import { startSagas } from '#/test/sagaStore';
import { CodepushManager } from './CodepushManager';

jest.mock('#/platform/services/updates', () => ({
  syncUpdates: jest.fn(),
  getUpdateMetadata: jest.fn(async () => ({ label: 'v7' })),
}));

const events = () => recordedCalls('productAnalytics').map(({ details }) => details);

const switchOn = async () => {
  const store = startSagas();
  render(
    <Provider store={store}>
      <CodepushManager />
    </Provider>,
  );
  expect(syncUpdates).not.toHaveBeenCalled();
  await act(async () => {
    store.dispatch(setFlags({ 'check-for-codepush-update': { enabled: true } }));
  });
};

beforeEach(forgetCalls);

test('looks for an update once its flag is on, and tells which one runs', async () => {
  jest.mocked(syncUpdates).mockImplementation(async onStatus => onStatus('UP_TO_DATE'));
  await switchOn();
  expect(syncUpdates).toHaveBeenCalledTimes(1);
  expect(getUpdateMetadata).toHaveBeenCalled();
  expect(events()).toEqual([['Codepush - v7']]);
});

test('a failed search is counted and harms nothing', async () => {
  jest.mocked(syncUpdates).mockRejectedValue(new Error('no room'));
  await switchOn();
  expect(events()).toEqual([['Codepush - Deploy - Failure', { error: 'no room' }]]);
});
