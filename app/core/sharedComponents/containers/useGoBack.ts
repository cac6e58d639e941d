import { useNavigation } from '@react-navigation/native';

import { goBackOnce } from '#/core/navigation/goBackOnce';

/** Leaves the screen. A second press, while the screen is on its way out, does nothing. */
export const useGoBack = () => {
  const navigation = useNavigation();
  return () => goBackOnce(navigation);
};
