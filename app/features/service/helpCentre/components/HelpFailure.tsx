import { View } from 'react-native';

import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { sizes } from '#/core/styles/tachyons';

/** The card has margins of its own, and so have the lists that it stands in. */
const flush = { marginHorizontal: -sizes.ma3 };

export const HelpFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={flush}>
    <LMDefaultErrorCard onPress={onRetry} />
  </View>
);
