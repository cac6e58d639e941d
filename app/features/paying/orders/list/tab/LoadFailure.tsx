import { View } from 'react-native';

import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';

/** Covers the list, which so keeps its place for when the next try works. */
export const LoadFailure = ({ message, onRetry }: { message: string; onRetry: () => void }) => (
  <View style={[s.absolute_fill, s.aic, s.jcc, s.pa4, s.bg_gray96]}>
    <LMErrorText style={s.tc}>{message}</LMErrorText>
    <LMBlueLink I18nId="sharedComponents.tryAgain" onPress={onRetry} />
  </View>
);
