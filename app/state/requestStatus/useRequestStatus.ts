/*
 * Subscribes a component to the request status selected for the given base name.
 */
import { useSelector } from 'react-redux';

import { createRequestStatusSelector } from './selectors';

export const useRequestStatus = (baseName: string) =>
  useSelector(createRequestStatusSelector(baseName));
