import type { ReactNode } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

/** A piece of advice beside its icon. */
export const EmailHint = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={[s.flx_row, s.mt3]}>
    {icon}
    <View style={[s.flx_i, s.ml3]}>{children}</View>
  </View>
);
