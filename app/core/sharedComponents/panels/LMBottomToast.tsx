import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { TagIcon } from '#/core/icons/TagIcon';
import { getTabsToDisplay } from '#/core/navigation/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMButton } from '../buttons/LMButton';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMText } from '../text/LMText';
import type { TabPanelProps } from './TabPanel.types';

interface Props extends TabPanelProps {
  titleTextStyle?: StyleProp<TextStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
}

const doNothing = () => {};

/** A panel that rises from the bottom of a tab's screen. No screen has one yet. */
export const LMBottomToast = ({
  title,
  titleTextStyle,
  text,
  color = palette.secondary,
  showIcon = false,
  showButton,
  buttonText,
  onButtonPress = doNothing,
  showCloseButton = false,
  closeButtonStyle,
  onClosePress = doNothing,
  onPress,
  routeToHover = 'stores',
  children,
}: Props) => {
  const tabs = useAppSelector(getTabsToDisplay);
  const [offset] = useState(() => new Animated.Value(100));
  useEffect(() => {
    Animated.timing(offset, {
      toValue: 0,
      duration: 150,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    }).start();
  }, [offset]);

  if (!tabs.includes(routeToHover)) return null;
  return (
    <Animated.View
      style={[s.absolute, s.w_100, s.bottom_0, { transform: [{ translateY: offset }] }]}
    >
      <Pressable disabled={!onPress} onPress={onPress}>
        <View style={[s.flx_row, s.pa3, s.br4, s.br__top, { backgroundColor: color }]}>
          {showIcon ? <TagIcon color={palette.white} style={s.mr3} /> : null}
          <View style={s.flx_i}>
            <LMText style={[s.f5, s.b, s.white, titleTextStyle]}>{title}</LMText>
            <LMText style={[s.f6, s.white, s.mv2]}>{text}</LMText>
            {showButton ? (
              <LMButton
                small
                semiRounded
                type="secondary"
                onPress={onButtonPress}
                style={[s.w_50, s.mt2]}
              >
                {buttonText}
              </LMButton>
            ) : null}
            {children}
          </View>
          {showCloseButton ? (
            <LMCloseButton
              type="thicker"
              color={palette.white}
              onPress={onClosePress}
              style={closeButtonStyle}
            />
          ) : null}
        </View>
      </Pressable>
    </Animated.View>
  );
};
