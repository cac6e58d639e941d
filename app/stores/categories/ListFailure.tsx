/*
 * Stands in for a list that could not be loaded: a centred message, announced as an alert by
 * screen readers, over a link that calls the caller's retry.
 */
import { View } from 'react-native';

import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';

export const ListFailure = ({ message, onRetry }: { message: string; onRetry: () => void }) => (
  <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
    <LMText accessibilityRole="alert" style={[s.tc, s.mb3]}>
      {message}
    </LMText>
    <LMBlueLink I18nId="sharedComponents.tryAgain" onPress={onRetry} />
  </View>
);
