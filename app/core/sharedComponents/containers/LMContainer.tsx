import { View, type ViewProps } from 'react-native';

import { s } from '#/core/styles/tachyons';

export const LMContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[s.pa4, style]} />
);
