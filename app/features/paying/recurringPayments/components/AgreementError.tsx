import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  errorKey?: string | null;
  errorMessage?: string | null;
  onRetry: () => void;
}

export const AgreementError = ({ errorKey, errorMessage, onRetry }: Props) => (
  <View>
    <LMDefaultErrorCard errorMessage={errorMessage || t('errors.default')} onPress={onRetry} />
    {errorKey ? <LMText style={[s.f7, s.gray40, s.mh3]}>{errorKey}</LMText> : null}
  </View>
);
