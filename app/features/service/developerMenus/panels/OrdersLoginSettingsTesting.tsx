import AsyncStorage from '@react-native-async-storage/async-storage';

import { SHOULD_SHOW_SLIDER_WIGGLE } from '#/core/constants/storageKeys';
import { recordError } from '#/platform/measuring/crashLog';
import { MenuButton } from './pieces';

const reset = () => void AsyncStorage.setItem(SHOULD_SHOW_SLIDER_WIGGLE, 'true').catch(recordError);

export const OrdersLoginSettingsTesting = () => (
  <MenuButton onPress={reset}>Reset show wiggle</MenuButton>
);
