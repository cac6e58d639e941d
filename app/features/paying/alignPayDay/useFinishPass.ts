import { useRef } from 'react';

import { resetToTabRoot } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch } from '#/core/state/hooks';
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
