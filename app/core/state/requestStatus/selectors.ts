import type { RootState } from '../types';
import { REQUEST_STATUS_NAMESPACE, type RequestStatus } from './reducer';

export const createRequestStatusSelector =
  (baseName: string) =>
  (state: RootState): RequestStatus | undefined =>
    state[REQUEST_STATUS_NAMESPACE][baseName];
