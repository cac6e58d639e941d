import { getIsGuest } from '../device/selectors';
import { SHOP_DIRECTORY_AUTHORIZED_REQUEST, SHOP_DIRECTORY_REQUEST } from '../requests/actionTypes';
import type { RootState } from '../state/types';

/** A guest has no token to send. */
export const getDirectoryRequestType = (state: RootState) =>
  getIsGuest(state) ? SHOP_DIRECTORY_REQUEST : SHOP_DIRECTORY_AUTHORIZED_REQUEST;
