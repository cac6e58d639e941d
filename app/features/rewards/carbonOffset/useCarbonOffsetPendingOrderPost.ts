import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { isIOS } from '#/core/helpers/platform';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { sendPatchOrderDetails } from './actions';
import { hasLeftCheckout } from './marks';

/**
 * Reports a checkout at the partner when the screen gets the focus. On iOS every focus counts:
 * the browser view lies inside the app there, so that nothing else tells of the way back.
 */
export const useCarbonOffsetPendingOrderPost = (hasComeBack = false) => {
  const dispatch = useAppDispatch();
  const consumerId = useAppSelector(getConsumerId);
  useFocusEffect(
    useCallback(() => {
      const post = async () => {
        if (await hasLeftCheckout(consumerId)) dispatch(sendPatchOrderDetails(false));
      };
      if (hasComeBack || isIOS) void post();
    }, [dispatch, consumerId, hasComeBack]),
  );
};
