import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { isIOS } from '#/core/helpers/platform';
import { useAppDispatch } from '#/core/state/hooks';
import { reportLeftCheckout } from './actions';

/**
 * Reports a checkout at the partner when the screen gets the focus. On iOS every focus counts:
 * the browser view lies inside the app there, so that nothing else tells of the way back.
 */
export const useCarbonOffsetPendingOrderPost = (hasComeBack = false) => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      if (hasComeBack || isIOS) dispatch(reportLeftCheckout());
    }, [dispatch, hasComeBack]),
  );
};
