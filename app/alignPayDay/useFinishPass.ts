import { useRef } from 'react';

import { resetToTabRoot } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { useAppDispatch } from '../state/hooks';
import { setEntryPointIterable } from './actions';
import { useIsEntryPointIterable } from './hooks';

/**
 * Leaves the pay-day screens for where the pass began. Only the first call counts: leaving
 * removes the sheet, which then reports a close of its own.
 */
export const useFinishPass = (onFinish?: () => void) => {
  const dispatch = useAppDispatch();
  const isFromMarketing = useIsEntryPointIterable();
  const isFinished = useRef(false);

  return () => {
    if (isFinished.current) return;
    isFinished.current = true;
    if (isFromMarketing) NavigationService.dispatch(resetToTabRoot());
    else NavigationService.navigate('paymentMethods');
    onFinish?.();
    dispatch(setEntryPointIterable(false));
  };
};
