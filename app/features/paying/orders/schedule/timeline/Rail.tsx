import type { ReactNode } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  icon?: ReactNode;
  /** Whether a line leads on to the next instalment. */
  leadsOn: boolean;
  isPaid?: boolean;
}

const column = { minWidth: 24 };
const iconPlace = { height: 24 };
const connector = { width: 1 };

/** The timeline's left column. */
export const Rail = ({ icon, leadsOn, isPaid }: Props) => (
  <View style={[s.aic, s.mr3, column]}>
    {icon ? <View style={[s.jcc, iconPlace]}>{icon}</View> : null}
    {leadsOn ? <View style={[s.flx_i, connector, isPaid ? s.bg_primary : s.bg_gray80]} /> : null}
  </View>
);
