import { useState } from 'react';

import { getIsLoyaltyOnboardingOptInEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { changeEnrollment } from '../actions';

/** The switch at the end of a sign-up. Nobody waits for the answer to it. */
export const useOnboardingOptIn = () => {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(getIsLoyaltyOnboardingOptInEnabled);
  const [isEnrolled, setIsEnrolled] = useState(true);
  return {
    isOffered,
    isEnrolled,
    onToggle: () => setIsEnrolled(value => !value),
    join: () => {
      if (isOffered && isEnrolled) dispatch(changeEnrollment(true));
    },
  };
};
