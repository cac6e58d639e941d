import { useCallback, useLayoutEffect } from 'react';

import { useAppDispatch } from '#/core/state/hooks';
import { clearUpdateFinished } from '#/features/account/consumer/actions';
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
