import { useState } from 'react';

import { getFeatureFlag } from '#/core/featureFlags/readFlags';
import { SECRET_FEATURE_FLAG } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';

const TAPS_TO_UNFOLD = 10;

export const useSecretMenu = () => {
  const [taps, setTaps] = useState(0);
  const isFlagged = useAppSelector(
    state => getFeatureFlag(state, SECRET_FEATURE_FLAG)?.enabled === true,
  );
  return {
    isShown: isFlagged || taps >= TAPS_TO_UNFOLD,
    countTap: () => setTaps(count => count + 1),
  };
};
