import AsyncStorage from '@react-native-async-storage/async-storage';

import { HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP } from '#/core/constants/storageKeys';

/** When the mark can't be stored, the tooltip shows once more after the next start. */
export const dontShowTooltipAgain = () =>
  AsyncStorage.setItem(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'true').catch(() => {});
