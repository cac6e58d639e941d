import { Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { TagIcon } from '#/core/icons/TagIcon';
import { getTabsToDisplay } from '#/core/navigation/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMButton } from '../buttons/LMButton';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMText } from '../text/LMText';
import { getTabCentre } from './getTabCentre';
import type { TabPanelProps } from './TabPanel.types';
import { TooltipTriangle } from './TooltipTriangle';

interface Props extends TabPanelProps {
  btnStyle?: StyleProp<ViewStyle>;
  closeBtnStyle?: StyleProp<ViewStyle>;
}

const POINTER_HEIGHT = 12;
const POINTER_HALF_BASE = 12;

const doNothing = () => {};

/** A bubble above the tab bar that points at one tab. */
export const LMBottomTooltip = ({
  title,
  text,
  color = palette.secondary,
  showIcon = false,
  showButton,
  buttonText,
  onButtonPress = doNothing,
  btnStyle,
  showCloseButton = false,
  onClosePress = doNothing,
  closeBtnStyle,
  onPress,
  routeToHover = 'stores',
  children,
}: Props) => {
  const tabs = useAppSelector(getTabsToDisplay);
  const { width } = useWindowDimensions();
  const index = tabs.indexOf(routeToHover);
  if (index < 0) return null;

  const pointerLeft = getTabCentre(width, tabs.length, index) - POINTER_HALF_BASE;
  // A disabled frame would have its buttons announced as disabled too.
  const Frame = onPress ? Pressable : View;
  return (
    <>
      <Frame
        {...(onPress && { onPress })}
        style={[s.absolute, { left: 10, right: 10, bottom: POINTER_HEIGHT }]}
      >
        <View style={[s.flx_row, s.pa3, s.br4, { backgroundColor: color }]}>
          {showIcon ? <TagIcon color={palette.white} style={s.mr2} /> : null}
          <View style={[s.flx_i, s.pr3]}>
            {title ? <LMText style={[s.f6, s.b, s.white]}>{title}</LMText> : null}
            {text ? <LMText style={[s.f7, s.white, s.mv1, s.mr4]}>{text}</LMText> : null}
            {showButton ? (
              <LMButton
                type="transparent"
                onPress={onButtonPress}
                style={[s.bw0, s.pa0, s.ph0, s.pv0, s.asfs, s.mv1, btnStyle]}
                textStyle={[s.white, s.f7, s.b, s.underline]}
              >
                {buttonText}
              </LMButton>
            ) : null}
            {children}
          </View>
          {showCloseButton ? (
            <LMCloseButton
              type="alternate"
              color={palette.white}
              onPress={onClosePress}
              style={[{ top: 5, right: 10 }, closeBtnStyle]}
              testID="bottomTooltipCloseBtn"
            />
          ) : null}
        </View>
      </Frame>
      <View style={{ height: POINTER_HEIGHT }}>
        <TooltipTriangle
          color={color}
          height={POINTER_HEIGHT}
          width={POINTER_HALF_BASE}
          style={[s.absolute, { left: pointerLeft }]}
        />
      </View>
    </>
  );
};
