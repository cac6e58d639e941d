import type { ReactNode } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIcon } from '#/core/icons/CloseIcon';
import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { WIDE_HIT_SLOP } from '../buttons/hitSlop';
import { LMStatusBar } from '../progress/LMStatusBar';
import { useGoBack } from './useGoBack';

const inCorner: ViewStyle = { top: 40, right: 25, zIndex: 9999 };

/** The whole content of a modal screen, on a dark backdrop. */
export const LMStaticModalWrapper = ({ children }: { children?: ReactNode }) => {
  const goBack = useGoBack();
  useCloseKeys(goBack);
  return (
    <View style={[s.flx_i, s.bg_black_90]}>
      <LMStatusBar barStyle="light-content" customColor={palette.black} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('sharedComponents.close')}
        hitSlop={WIDE_HIT_SLOP}
        onPress={goBack}
        style={[s.absolute, inCorner]}
      >
        <CloseIcon color={palette.white} />
      </TouchableOpacity>
      <View style={[s.flx_i, s.aic, s.jcc, s.pb6]}>{children}</View>
    </View>
  );
};
