import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMBlueLink } from '../buttons/LMBlueLink';
import { LMErrorText } from '../text/LMErrorText';

interface Props {
  message?: string;
  onRetry?: () => void;
}

/** In place of a page or a list that couldn't be loaded. */
export const LMLoadFailure = ({ message = t('errors.default3'), onRetry }: Props) => (
  <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
    <LMErrorText style={s.tc}>{message}</LMErrorText>
    {onRetry ? (
      <LMBlueLink I18nId="sharedComponents.tryAgain" onPress={onRetry} style={s.f5} />
    ) : null}
  </View>
);
