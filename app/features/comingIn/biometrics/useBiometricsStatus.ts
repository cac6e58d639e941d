import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getBiometricsStatus } from './actions';
import { getBiometrics } from './selectors';

/** Refreshes the status when its screen opens. */
export const useBiometricsStatus = () => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getBiometricsStatus.request());
  }, [dispatch]);
  return useAppSelector(getBiometrics);
};
