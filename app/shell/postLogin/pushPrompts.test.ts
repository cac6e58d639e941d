import AsyncStorage from '@react-native-async-storage/async-storage';

import { NavigationService } from '#/core/navigation/NavigationService';
import * as pushMessaging from '#/platform/services/pushMessaging';
import * as permissions from '#/platform/system/permissions';
import { settle } from '#/test/passTime';
import { startSagas } from '#/test/sagaStore';
import { promptForPush } from './pushPrompts';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true }));
jest.mock('#/platform/system/permissions');
jest.mock('#/platform/services/pushMessaging');

test.each([
  [32, 0],
  [33, 1],
])(
  'Android of level %i asks by itself whether notices may show %i time(s)',
  async (level, times) => {
    jest.useFakeTimers();
    await AsyncStorage.clear();
    jest.mocked(permissions.getAndroidLevel).mockReturnValue(level);
    const ask = jest.mocked(pushMessaging.requestPushPermission).mockResolvedValue(0);
    const navigate = jest.spyOn(NavigationService, 'navigate');
    startSagas(promptForPush);
    await settle();
    startSagas(promptForPush);
    await settle();
    expect(ask).toHaveBeenCalledTimes(times);
    expect(navigate).not.toHaveBeenCalled();
  },
);
