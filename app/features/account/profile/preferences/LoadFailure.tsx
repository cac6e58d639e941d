import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';

/** A switch that is off for want of an answer must not pass for the consumer's choice. */
export const LoadFailure = ({
  message,
  onRetry,
}: {
  message?: string | null;
  onRetry: () => void;
}) => (
  <View style={[s.aifs, s.mt3]}>
    <LMErrorText style={s.f6}>{message ?? t('consumer.preferences.notLoaded')}</LMErrorText>
    <LMBlueLink I18nId="sharedComponents.tryAgain" accessibilityRole="button" onPress={onRetry} />
  </View>
);
