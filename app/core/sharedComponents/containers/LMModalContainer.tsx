import type { ReactNode } from 'react';
import { Dimensions, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { s } from '#/core/styles/tachyons';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMKeyboardAwareScrollView } from './LMKeyboardAwareScrollView';

interface Props {
  onClose?: () => void;
  children?: ReactNode;
  scroll?: boolean;
}

const { width, height } = Dimensions.get('window');
const content: ViewStyle = { minWidth: width, minHeight: height, paddingTop: 80 };

export const LMModalContainer = ({ onClose, children, scroll = true }: Props) => {
  const body = (
    <>
      {onClose ? <LMCloseButton onPress={onClose} /> : null}
      {children}
    </>
  );
  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_white]}>
      {scroll ? (
        <LMKeyboardAwareScrollView
          keyboardShouldPersistTaps="always"
          extraScrollHeight={80}
          style={s.bg_white}
          contentContainerStyle={content}
        >
          {body}
        </LMKeyboardAwareScrollView>
      ) : (
        // The close button's corner is this view's: the safe area's lies under the status bar.
        <View style={s.flx_i}>{body}</View>
      )}
    </SafeAreaView>
  );
};
