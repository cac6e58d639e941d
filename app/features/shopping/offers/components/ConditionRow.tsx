import type { ReactNode } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { CircleIcon } from './CircleIcon';

interface Props {
  icon: ReactNode;
  button?: ReactNode;
  children: ReactNode;
}

/** One thing to know of an offer. */
export const ConditionRow = ({ icon, button, children }: Props) => (
  <View style={[s.flx_row, s.aic, s.mt3]}>
    <CircleIcon icon={icon} />
    <View style={s.flx_i}>{children}</View>
    {button}
  </View>
);
