import type { ReactNode } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { s } from '#/core/styles/tachyons';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMText } from '../text/LMText';
import { useTopSlide } from './useTopSlide';

interface Props {
  show?: boolean;
  title?: string;
  children?: ReactNode;
  onClosePress?: () => void;
  /** Slides out after the duration. The caller isn't told. */
  autoClose?: boolean;
  duration?: number;
}

const panel: ViewStyle = {
  borderBottomLeftRadius: 20,
  borderBottomRightRadius: 20,
  zIndex: 1000,
};

export const LMSuperToast = ({
  show = false,
  title,
  children,
  onClosePress,
  autoClose,
  duration,
}: Props) => {
  const slide = useTopSlide({ show, autoClose, duration });
  return (
    <Animated.View
      pointerEvents={show ? 'auto' : 'none'}
      onLayout={slide.onLayout}
      style={[s.absolute, s.top_0, s.w_100, s.bg_primary, s.pa3, panel, slide.style]}
    >
      <View aria-hidden={!show}>
        <SafeAreaView edges={['top']}>
          <View style={[s.flx_row, s.mv2]}>
            <LMText style={[s.b, s.f5, s.mt1, s.flx_i, s.mr2]} testID="superToast.title">
              {title}
            </LMText>
            {onClosePress ? <LMCloseButton relative type="thicker" onPress={onClosePress} /> : null}
          </View>
          {children}
        </SafeAreaView>
      </View>
    </Animated.View>
  );
};
