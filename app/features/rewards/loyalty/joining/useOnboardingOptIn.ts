import { useRef, useState } from 'react';

import { getIsLoyaltyOnboardingOptInEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { changeEnrollment } from '../actions';

/** The switch at the end of a sign-up. Nobody waits for the answer to it. */
export const useOnboardingOptIn = () => {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(getIsLoyaltyOnboardingOptInEnabled);
  const [isEnrolled, setIsEnrolled] = useState(true);
  const toldChoice = useRef(false);
  return {
    isOffered,
    isEnrolled,
    onToggle: () => setIsEnrolled(value => !value),
    /** The screen may come back, and be left again with another choice. */
    tellChoice: () => {
      if (!isOffered || isEnrolled === toldChoice.current) return;
      toldChoice.current = isEnrolled;
      dispatch(changeEnrollment(isEnrolled));
    },
  };
};
