import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { readMark } from '#/core/helpers/marks';
import { isIOS } from '#/core/helpers/platform';
import { useAppDispatch } from '#/core/state/hooks';
import { sendPatchOrderDetails } from './actions';
import { PENDING_PATCH_ORDER_POST } from './marks';

/**
 * Reports a checkout at the partner when the screen gets the focus. On iOS every focus counts:
 * the browser view lies inside the app there, so that nothing else tells of the way back.
 */
export const useCarbonOffsetPendingOrderPost = (hasComeBack = false) => {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      const post = async () => {
        if ((await readMark(PENDING_PATCH_ORDER_POST)) === 'true')
          dispatch(sendPatchOrderDetails(false));
      };
      if (hasComeBack || isIOS) void post();
    }, [dispatch, hasComeBack]),
  );
};
