import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';

/** A line as wide as its place. No screen has one yet. */
export const LMDivider = () => <View style={[s.w_100, s.h1, s.bg_gray96]} />;
