import type { StyleProp, TextStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAlertProps } from '#/core/sharedComponents/text/useAlertProps';
import { s } from '#/core/styles/tachyons';

export const SearchErrorText = ({ style }: { style?: StyleProp<TextStyle> }) => {
  const text = t('search.searchError');
  return (
    <LMText {...useAlertProps(text)} style={[s.f5, s.mh3, style]}>
      {text}
    </LMText>
  );
};
