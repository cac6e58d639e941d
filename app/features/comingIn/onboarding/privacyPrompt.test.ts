import { waitFor } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import { SIGN_OUT_SUCCESS } from '#/features/comingIn/auth/actions';
import { startSagas } from '#/test/sagaStore';
import { startOnboardingPrivacyRoutine } from './actions';
import { onboardingSagas } from './sagas';

test('asks each consumer once, and always lets the caller go on', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const run = (id: string) => {
    const store = startSagas(onboardingSagas);
    store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id } });
    store.dispatch(startOnboardingPrivacyRoutine.trigger({ creatingProfile: false }));
    return store;
  };

  const first = run('1');
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('launch', { screen: 'privacyPrompt' }));
  expect(first.find(startOnboardingPrivacyRoutine.FULFILL)).toBeUndefined();
  first.dispatch(startOnboardingPrivacyRoutine.success());
  await first.seen(startOnboardingPrivacyRoutine.FULFILL);

  const again = run('1');
  await again.seen(startOnboardingPrivacyRoutine.FULFILL);
  expect(navigate).toHaveBeenCalledTimes(1);

  run('2');
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(2));
});

test('asks the next consumer too, when the last one signed out with the question open', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const store = startSagas(onboardingSagas);
  const ask = async (id: string) => {
    navigate.mockClear();
    store.dispatch({ type: FETCH_CONSUMER_SUCCESS, data: { id } });
    store.dispatch(startOnboardingPrivacyRoutine.trigger({ creatingProfile: false }));
    await waitFor(() => expect(navigate).toHaveBeenCalled());
  };

  await ask('3');
  store.dispatch({ type: SIGN_OUT_SUCCESS });
  const ends = () =>
    store.actions.filter(({ type }) => type === startOnboardingPrivacyRoutine.FULFILL).length;
  const before = ends();
  await ask('4');
  expect(ends()).toBe(before);
});
