import { View } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsFetching, getIsFetchingEnabled } from '../../selectors';

/** Keeps its room while more may come, so that it appears in sight and the list doesn't jump. */
export const PageIndicator = () => {
  const isFetching = useAppSelector(getIsFetching);
  const mayGrow = useAppSelector(getIsFetchingEnabled);
  if (!isFetching && !mayGrow) return null;
  return (
    <View style={[s.h3, s.aic, s.jcc]}>
      {isFetching ? <LMActivityIndicator style={s.w2} /> : null}
    </View>
  );
};
