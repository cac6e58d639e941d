import type { ReactNode } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

export const CircleIcon = ({ icon }: { icon: ReactNode }) => (
  <View style={[s.w2, s.h2, s.br5, s.bg_gray96, s.aic, s.jcc, s.mr3]}>{icon}</View>
);
