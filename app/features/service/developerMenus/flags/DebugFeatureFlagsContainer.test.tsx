import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY as KEY } from '#/core/constants/storageKeys';
import { setFlagDebugOverrideEnabled } from '#/core/featureFlags/actions';
import { isFeatureFlagEnabled } from '#/core/featureFlags/readFlags';
import { showAlert } from '#/platform/system/alert';
import { startApp } from '#/test/startApp';
import { DebugFeatureFlagsContainer } from './DebugFeatureFlagsContainer';

jest.mock('#/platform/system/alert');

const FLAG = 'my-lumora-tab';

const search = async (text: string) => {
  const app = await startApp('jordan');
  await app.show(<DebugFeatureFlagsContainer />);
  fireEvent.changeText(screen.getByLabelText('Type FF name to search'), text);
  return app;
};

test('the flag of the debug menu is never listed', async () => {
  await search('debug-menu');
  expect(screen.queryByText('debug-menu-enabled')).toBeNull();
});

test.each([
  [false, false],
  [{ enabled: false }, false],
  [{ version: '2' }, true],
])('the override %j shows as %s', async (override, value) => {
  const app = await search('MY-LUMORA-TAB');
  await app.send(setFlagDebugOverrideEnabled(FLAG, override));
  expect(screen.getByText(`true | Overridden to ${value}`)).toBeTruthy();
});

test('an override holds at once, is stored with those that are not listed, and is cleared', async () => {
  const app = await search('lumora-tab');
  await app.send(setFlagDebugOverrideEnabled('unknown', true));
  fireEvent(screen.getByLabelText(FLAG), 'valueChange', false);
  expect(isFeatureFlagEnabled(app.getState(), FLAG)).toBe(false);

  fireEvent.press(screen.getByText('Persist all overrides'));
  await app.settle();
  expect(await AsyncStorage.getItem(KEY)).toBe(`{"unknown":true,"${FLAG}":false}`);

  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValueOnce(new Error('Disk full'));
  fireEvent.press(screen.getByText('Clear all overrides'));
  await app.settle();
  expect(isFeatureFlagEnabled(app.getState(), FLAG)).toBe(true);
  expect(showAlert).toHaveBeenLastCalledWith('Disk full');
});
