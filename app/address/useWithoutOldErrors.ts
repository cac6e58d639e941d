import { useLayoutEffect } from 'react';

import { clearUpdateFinished } from '../consumer/actions';
import { useAppDispatch } from '../state/hooks';
import { resetAddressErrors } from './actions';

/** What failed on another screen says nothing of this one's address. */
export const useWithoutOldErrors = () => {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(clearUpdateFinished());
    dispatch(resetAddressErrors());
  }, [dispatch]);
};
