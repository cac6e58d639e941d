import { useAppSelector } from '../hooks';
import { createRequestStatusSelector } from './selectors';

export const useRequestStatus = (baseName: string) =>
  useAppSelector(createRequestStatusSelector(baseName));
