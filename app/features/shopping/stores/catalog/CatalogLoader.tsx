import { View } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { s } from '#/core/styles/tachyons';

export const CatalogLoader = ({ testID }: { testID?: string }) => (
  <View style={[s.flx_i, s.aic, s.jcc]}>
    <LMActivityIndicator testID={testID} />
  </View>
);
