import {
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
  SHOP_DIRECTORY_REQUEST,
} from '#/core/requests/actionTypes';
import type { RootState } from '#/core/state/types';
import { getIsGuest } from '#/features/service/device/selectors';

/** A guest has no token to send. */
export const getDirectoryRequestType = (state: RootState) =>
  getIsGuest(state) ? SHOP_DIRECTORY_REQUEST : SHOP_DIRECTORY_AUTHORIZED_REQUEST;
