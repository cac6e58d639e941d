import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type GestureResponderEvent,
  type GestureResponderHandlers,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { isWeb } from '#/core/helpers/platform';
import { useIsMounted } from '#/core/helpers/useIsMounted';
import { t } from '#/core/i18n/I18n';
import { leaveRoute, type WayBack } from '#/core/navigation/leaveRoute';
import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { s, sizes } from '#/core/styles/tachyons';
import { bottomSheetBgStyle } from './bottomSheetBgStyle';
import { SheetHeaderRow } from './SheetHeaderRow';

export interface LMBottomSheetHandle {
  closeBottomSheet: () => boolean;
  /** Closes the sheet, runs the callback, then goes back unless told not to. */
  closeBottomSheetAndDo: (callback?: () => void, goBack?: boolean) => void;
}

interface Props {
  /** The route's navigation handle. Closing goes back through it. */
  navigation?: WayBack;
  goBack?: boolean;
  /** Called when a close starts. */
  onClose?: () => void;
  /** Heads the sheet with a row in place of the drag pill. */
  hidePill?: boolean;
  header?: ReactNode;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** The head has room for two. */
  titleLines?: 1 | 2;
  showCloseButton?: boolean;
  closeButtonPosition?: 'left' | 'right';
  closeButtonStyle?: StyleProp<ViewStyle>;
  showLogo?: boolean;
  iconRight?: ReactNode;
  fullScreen?: boolean;
  delayAnimationValue?: number;
  backgroundStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<LMBottomSheetHandle>;
}

const windowHeight = Dimensions.get('window').height;
const FULL_SCREEN_GAP = 40;
export const SheetFullHeight = windowHeight - FULL_SCREEN_GAP;

const SLIDE_DURATION = 300;
const DRAG_START = 10;

const { borderRadius } = bottomSheetBgStyle;
const corners: ViewStyle = {
  borderTopLeftRadius: borderRadius,
  borderTopRightRadius: borderRadius,
};
const pill: ViewStyle = { height: 6, width: sizes.w2 + sizes.pa2 };
const pillArea: ViewStyle = { paddingVertical: sizes.pv3 + sizes.pv2 };

/** A sheet that is a screen of its own. It opens when it is shown, closes once, and goes back. */
export const LMBottomSheet = ({
  navigation,
  goBack = true,
  onClose,
  hidePill = false,
  header,
  fullScreen = false,
  delayAnimationValue = 0,
  backgroundStyle,
  children,
  ref,
  ...headerProps
}: Props) => {
  const insets = useSafeAreaInsets();
  // `windowHeight` may leave out Android's system bars, though the app lies under them.
  const { height: screenHeight } = useSafeAreaFrame();
  const [height, setHeight] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);
  const isMounted = useIsMounted();

  const slideTo = (toValue: number, delay = 0) =>
    Animated.timing(position, {
      toValue,
      delay,
      duration: SLIDE_DURATION,
      useNativeDriver: !isWeb,
    });

  const open = ({ nativeEvent }: LayoutChangeEvent) => {
    if (height > 0 || nativeEvent.layout.height === 0) return;
    setHeight(nativeEvent.layout.height);
    slideTo(nativeEvent.layout.height, delayAnimationValue).start();
  };

  const close = (isToGoBack: boolean, callback?: () => void) => {
    isClosing.current = true;
    slideTo(0).start(() => {
      callback?.();
      if (isToGoBack && navigation && isMounted()) leaveRoute(navigation);
    });
    onClose?.();
  };
  const closeBottomSheet = () => {
    if (isClosing.current) return true;
    amplitudeClient.logEvent('Bottom sheet close - Clicked');
    close(goBack);
    return true;
  };
  const closeBottomSheetAndDo = (callback?: () => void, isToGoBack = true) => {
    if (!isClosing.current) close(isToGoBack, callback);
  };
  useImperativeHandle(ref, () => ({ closeBottomSheet, closeBottomSheetAndDo }));

  useCloseKeys(closeBottomSheet);

  const springTo = (toValue: number) => {
    if (isClosing.current) return;
    Animated.spring(position, {
      toValue,
      tension: 120,
      overshootClamping: true,
      useNativeDriver: !isWeb,
    }).start();
  };
  const getDistanceToBottom = ({ nativeEvent }: GestureResponderEvent) =>
    screenHeight - nativeEvent.pageY;

  const startY = useRef(0);
  /** A touch that hardly moves is left to the views in the head, such as the close button. */
  const drag: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      startY.current = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponder: ({ nativeEvent }) =>
      Math.abs(nativeEvent.pageY - startY.current) >= DRAG_START,
    onResponderMove: event => springTo(Math.min(getDistanceToBottom(event), height)),
    onResponderRelease: event => {
      if (getDistanceToBottom(event) < height / 2) closeBottomSheet();
      else springTo(height);
    },
    onResponderTerminate: () => springTo(height),
  };

  const translateY = position.interpolate({
    inputRange: [0, height || 1],
    outputRange: [height, 0],
  });
  return (
    <View style={s.flx_i}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={closeBottomSheet}
        style={[s.absolute_fill, s.bg_blackTransparent70]}
      />
      <Animated.View
        accessibilityViewIsModal
        onAccessibilityEscape={closeBottomSheet}
        onLayout={open}
        style={[
          s.absolute,
          s.bottom_0,
          s.w_100,
          s.bg_white,
          s.pa3,
          corners,
          !hidePill && { paddingTop: 0, paddingBottom: insets.bottom || sizes.pb3 },
          // Its height follows the room that a keyboard leaves.
          fullScreen && { top: FULL_SCREEN_GAP + insets.top },
          backgroundStyle,
          {
            opacity: height > 0 ? 1 : 0,
            transform: [{ translateY }],
          },
        ]}
      >
        <View {...drag} style={[s.w_100, hidePill ? s.h3 : s.aic, backgroundStyle]}>
          {hidePill ? (
            (header ?? <SheetHeaderRow {...headerProps} onClosePress={closeBottomSheet} />)
          ) : (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('sharedComponents.close')}
              onPress={closeBottomSheet}
              style={pillArea}
            >
              <View style={[s.bg_lightGray, s.br5, pill]} />
            </Pressable>
          )}
        </View>
        <View style={[fullScreen && s.flx_i, backgroundStyle]}>{children}</View>
      </Animated.View>
    </View>
  );
};
