import { View, type ViewProps } from 'react-native';

import { s } from '../../styles/tachyons';

export const LMContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[s.pa4, style]} />
);
