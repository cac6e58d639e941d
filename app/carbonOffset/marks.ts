import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '../../platform/measuring/crashLog';

/** Both belong to the device, and outlast a sign-out. */
export const HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET =
  '@Lumora:hasShownCarbonOffsetInfoBottomSheet';
export const PENDING_PATCH_ORDER_POST = '@Lumora:pendingPatchOrderPost';

export const readMark = async (key: string) =>
  (await AsyncStorage.getItem(key).catch(recordError)) === 'true';

export const writeMark = (key: string, isSet: boolean) =>
  AsyncStorage.setItem(key, String(isSet)).catch(recordError);
