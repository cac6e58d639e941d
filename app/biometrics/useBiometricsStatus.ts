import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { getBiometricsStatus } from './actions';
import { getBiometrics } from './selectors';

/** Refreshes the status when its screen opens. */
export const useBiometricsStatus = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(getBiometricsStatus.request());
  }, [dispatch]);
  return useSelector(getBiometrics);
};
