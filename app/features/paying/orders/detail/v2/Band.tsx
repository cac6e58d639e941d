import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

/** The grey strip between two sections. */
export const Band = () => <View style={[s.bg_gray96, s.pt2]} />;
