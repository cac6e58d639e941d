import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { s } from '#/core/styles/tachyons';

export const FullScreen = ({ children }: { children: ReactNode }) => (
  <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
    {children}
  </SafeAreaView>
);
