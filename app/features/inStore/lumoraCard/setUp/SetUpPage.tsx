import type { ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { s } from '#/core/styles/tachyons';

interface Props {
  isLoading?: boolean;
  header?: ReactNode;
  children: ReactNode;
  /** Stays under what scrolls, and above the keyboard. */
  footer?: ReactNode;
}

const stretched: ViewStyle = { flexGrow: 1 };

/** A white page without a stack header. The loader takes the place of all that is on it. */
export const SetUpPage = ({ isLoading, header, children, footer }: Props) => (
  <SafeAreaView style={[s.flx_i, s.bg_white]}>
    <LMKeyboardAvoidingView style={s.flx_i}>
      <LMLoadingContainer isLoading={isLoading} style={[s.ph3, s.pt2, s.pb3]}>
        {header}
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={stretched}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={s.flx_i}
        >
          {children}
        </ScrollView>
        {footer ? <View style={s.pt3}>{footer}</View> : null}
      </LMLoadingContainer>
    </LMKeyboardAvoidingView>
  </SafeAreaView>
);
