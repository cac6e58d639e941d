import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { updateShowRenewToast } from '../actions';
import { getShowRenewToast } from '../selectors';

/** The welcome for a renewed membership waits until the tab is on show. */
export const useRenewToast = () => {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(getShowRenewToast);
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(false);
  if (isShown ? !isDue : isDue && isFocused) setIsShown(isDue);

  return { isShown, close: () => dispatch(updateShowRenewToast(false)) };
};
