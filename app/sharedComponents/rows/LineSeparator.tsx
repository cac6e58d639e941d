import { View } from 'react-native';

import { s } from '../../styles/tachyons';

export const LineSeparator = () => <View style={[s.bb, s.b__gray80]} />;
