import type { ReactNode } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { FullScreen } from '../page/FullScreen';

/** Keeps a form that scrolls clear of the transparent header's back button. */
export const UnderHeader = ({ children }: { children: ReactNode }) => (
  <FullScreen>
    <View style={[s.flx_i, { marginTop: 48 }]}>{children}</View>
  </FullScreen>
);
