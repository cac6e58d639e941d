/*
 * Centres an activity indicator in the space it is given, with an optional test ID.
 */
import { View } from 'react-native';

import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { s } from '../../styles/tachyons';

export const CatalogLoader = ({ testID }: { testID?: string }) => (
  <View style={[s.flx_i, s.aic, s.jcc]}>
    <LMActivityIndicator testID={testID} />
  </View>
);
