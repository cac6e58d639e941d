import { isIOS } from '#/core/helpers/platform';
import { getInitialMetrics } from '#/platform/device/screen';

/** iPhones without a home button keep the lowest strip for themselves. */
const homeIndicator = isIOS ? (getInitialMetrics()?.insets.bottom ?? 0) : 0;

export const TAB_BAR_HEIGHT = 79 + homeIndicator;
