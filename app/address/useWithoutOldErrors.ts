import { useCallback, useLayoutEffect } from 'react';

import { clearUpdateFinished } from '../consumer/actions';
import { useAppDispatch } from '../state/hooks';
import { resetAddressErrors } from './actions';

/** What failed on another screen says nothing of this one's address. Gives a way to forget again. */
export const useWithoutOldErrors = () => {
  const dispatch = useAppDispatch();
  const forget = useCallback(() => {
    dispatch(clearUpdateFinished());
    dispatch(resetAddressErrors());
  }, [dispatch]);
  useLayoutEffect(forget, [forget]);
  return forget;
};
