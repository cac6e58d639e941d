import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

export const LineSeparator = () => <View style={[s.bb, s.b__gray80]} />;
