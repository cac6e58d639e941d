import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { s } from '#/core/styles/tachyons';

interface Props {
  isFetching?: boolean;
  children?: ReactNode;
}

/** As high with its spinner as without: a list whose length changes asks for a failed page again. */
export const PagingFooter = ({ isFetching, children }: Props) => (
  <>
    <View style={[s.aic, s.jcc, { height: 48 }]}>
      {isFetching ? <LMActivityIndicator style={s.w2} testID="pagingIndicator" /> : null}
    </View>
    {children}
  </>
);
