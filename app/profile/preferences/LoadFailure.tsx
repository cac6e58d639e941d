import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { s } from '../../styles/tachyons';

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
