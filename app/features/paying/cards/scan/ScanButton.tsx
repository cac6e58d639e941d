import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { FlatCameraIcon } from '#/core/icons/FlatCameraIcon';
import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props extends Pick<LMButtonProps, 'type' | 'onPress' | 'style'> {
  I18nId: string;
}

export const ScanButton = ({ I18nId, ...button }: Props) => (
  <LMButton semiRounded accessibilityLabel={t(I18nId)} {...button}>
    <View style={[s.flx_row, s.aic, s.jcc]}>
      <FlatCameraIcon size={20} color={palette.black} />
      <LMText I18nId={I18nId} style={[s.f5, s.b, s.ml2]} />
    </View>
  </LMButton>
);
