import { memo, useCallback, useEffect, useState } from 'react';
import {
  Animated,
  AppState,
  type AppStateStatus,
  Pressable,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { STANDARD_ANIMATION_DURATION } from '#/core/constants/limits';
import { isWeb } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch } from '#/core/state/hooks';
import { useFontScale } from '#/core/styles/fontScale';
import { s } from '#/core/styles/tachyons';
import { LMButton } from '../buttons/LMButton';
import { LMText } from '../text/LMText';
import { useAlertProps } from '../text/useAlertProps';
import { removeToast } from './actions';
import type { ToastMessage, ToastType } from './types';

interface Props {
  toast: ToastMessage;
  playConfetti: () => void;
}

const DISTANCE = 300;
/** At the usual text size. Larger words may take more. */
const MAX_LINES = 3;

const LOOKS: Record<ToastType, { body: ViewStyle; text: TextStyle }> = {
  DEFAULT: { body: s.bg_black, text: s.white },
  SUCCESS: { body: s.bg_primary, text: s.black },
  FAILURE: { body: s.bg_accessory5, text: s.white },
  ORCA: { body: s.bg_secondary, text: s.white },
};

const body: ViewStyle = { borderRadius: 12, marginHorizontal: 8 };
const threeQuarters: ViewStyle = { flexBasis: '75%', flexShrink: 1 };

const slide = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, {
    toValue,
    duration: STANDARD_ANIMATION_DURATION,
    useNativeDriver: !isWeb,
  });

interface ContentProps {
  toast: ToastMessage;
  textStyle: TextStyle;
}

const ColumnContent = ({ toast, textStyle }: ContentProps) => {
  const dispatch = useAppDispatch();
  const { id, headline, content, ctaText, onCtaPress } = toast;
  const lineCount = Math.ceil(MAX_LINES * useFontScale());
  const pressLink = () => {
    dispatch(removeToast(id));
    onCtaPress?.();
  };
  return (
    <View>
      {headline ? <LMText style={[s.f6, s.b, textStyle]}>{headline}</LMText> : null}
      <LMText numberOfLines={lineCount} style={[s.f6, textStyle]}>
        {content}
      </LMText>
      {ctaText ? (
        <Pressable
          accessibilityRole="button"
          hitSlop={10}
          onPress={pressLink}
          style={[s.asfs, s.mt1]}
        >
          <LMText style={[s.f6, s.b, s.underline, textStyle]}>{ctaText}</LMText>
        </Pressable>
      ) : null}
    </View>
  );
};

const RowContent = ({ toast, textStyle }: ContentProps) => {
  const { leftChild, content, ctaText, onCtaPress } = toast;
  return (
    <View style={[s.flx_row, s.aic, s.jcsb]}>
      <View style={[s.flx_row, s.aic, threeQuarters]}>
        {leftChild}
        <LMText style={[s.f7, s.lh_f6, s.mr2, textStyle, { flexShrink: 1 }]}>{content}</LMText>
      </View>
      {ctaText ? (
        <LMButton small semiRounded type="primary-dark" onPress={() => onCtaPress?.()}>
          {ctaText}
        </LMButton>
      ) : null}
    </View>
  );
};

/** Of many toasts, only the one that changes is drawn anew. */
export const LMToast = memo(function LMToast({ toast, playConfetti }: Props) {
  const { id, type, postion, duration, leftChild, tapToDismiss, showConfetti } = toast;
  const text = [toast.headline, toast.content].filter(Boolean).join(' ');
  // Many a toast comes as its screen closes.
  const alert = useAlertProps(text, 'high');
  const dispatch = useAppDispatch();
  const hiddenOffset = postion === 'TOP' ? -DISTANCE : DISTANCE;
  const [offset] = useState(() => new Animated.Value(hiddenOffset));
  const look = LOOKS[type] ?? LOOKS.DEFAULT;

  const dismiss = useCallback(() => {
    slide(offset, hiddenOffset).start(({ finished }) => {
      if (finished) dispatch(removeToast(id));
    });
  }, [dispatch, hiddenOffset, id, offset]);

  const celebrate = useEffectEvent(() => {
    if (showConfetti) playConfetti();
  });

  useEffect(() => {
    slide(offset, 0).start();
    celebrate();
    return () => offset.stopAnimation();
  }, [offset]);

  useEffect(() => {
    if (typeof duration !== 'number') return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Who has left the app reads it on the return.
    const count = (appState: AppStateStatus) => {
      clearTimeout(timer);
      if (appState !== 'background') timer = setTimeout(dismiss, duration);
    };
    count(AppState.currentState);
    const subscription = AppState.addEventListener('change', count);
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [dismiss, duration]);

  const Content = leftChild ? RowContent : ColumnContent;
  return (
    <Animated.View {...alert} style={{ transform: [{ translateY: offset }] }}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={tapToDismiss === false}
        onPress={dismiss}
        style={[s.pa3, look.body, body]}
      >
        <Content toast={toast} textStyle={look.text} />
      </Pressable>
    </Animated.View>
  );
});
