import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { s, sizes } from '#/core/styles/tachyons';

const filling: ViewStyle = { flexGrow: 1 };

/** The body of a screen with the chooser. It fills the screen, so that the button stands at the bottom. */
export const ChooserPage = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <LMKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      extraScrollHeight={sizes.pa4}
      style={[s.flx_i, s.bg_white]}
      contentContainerStyle={[s.ph3, filling, { paddingBottom: bottom + sizes.pb3 }]}
    >
      {children}
    </LMKeyboardAwareScrollView>
  );
};
