import { getStatusBarOffset } from '#/core/helpers/screen';
import { sizes } from '#/core/styles/tachyons';

/** Where a list starts, so that it clears the search row that floats over it. */
export const searchContentOffset = () => getStatusBarOffset() + 1.1 * sizes.mt5;
