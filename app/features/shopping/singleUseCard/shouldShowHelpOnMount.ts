import { isFirstTime } from '#/core/helpers/marks';
import { SHOWN_HELP_STORAGE_KEY, STORES_WITH_SPECIAL_COPY } from './constants';

/** True once for all ordinary merchants together, and once for each that has a help of its own. */
export const shouldShowHelpOnMount = ({ name }: { name?: string }) => {
  const special = STORES_WITH_SPECIAL_COPY.find(store => store === name?.toLowerCase());
  return isFirstTime(`${SHOWN_HELP_STORAGE_KEY}${special ?? ''}`);
};
