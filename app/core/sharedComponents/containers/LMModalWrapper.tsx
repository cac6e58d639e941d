import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIcon } from '#/core/icons/CloseIcon';
import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMKeyboardAwareScrollView } from './LMKeyboardAwareScrollView';
import { useGoBack } from './useGoBack';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  showCloseButton?: boolean;
  /** Dims the screen behind the card. */
  showBackgroundOverlay?: boolean;
}

const dimmed: ViewStyle = { backgroundColor: 'rgba(0, 0, 0, 0.7)' };
const shadow: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 0 },
  shadowRadius: 12,
  shadowOpacity: 0.3,
};

/** The whole content of a modal screen: a white card over the screen behind it. */
export const LMModalWrapper = ({
  children,
  style,
  showCloseButton = true,
  showBackgroundOverlay = true,
}: Props) => {
  const goBack = useGoBack();
  useCloseKeys(goBack, showCloseButton);
  return (
    <LMKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      style={[s.flx_i, showBackgroundOverlay && dimmed]}
    >
      {showCloseButton ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.close')}
          onPress={goBack}
          style={[s.absolute, s.top_0, s.right_0, s.pa3, s.mt4, { zIndex: 1 }]}
        >
          <CloseIcon color={palette.white} />
        </Pressable>
      ) : null}
      <View style={[s.mh4, s.mv6, s.br2, s.bg_white, s.of_hidden, shadow, style]}>{children}</View>
    </LMKeyboardAwareScrollView>
  );
};
