import AsyncStorage from '@react-native-async-storage/async-storage';

import { shouldShowIntroBottomSheet } from './shouldShowIntroBottomSheet';

test('the intro shows until a check has left its mark', async () => {
  await AsyncStorage.clear();
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('unreadable'));
  expect(await shouldShowIntroBottomSheet()).toBe(true);
  expect(await shouldShowIntroBottomSheet()).toBe(true);
  expect(await shouldShowIntroBottomSheet()).toBe(false);
});
