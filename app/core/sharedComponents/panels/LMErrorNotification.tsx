import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { getTabsToDisplay } from '#/core/navigation/selectors';
import { TAB_BAR_HEIGHT } from '#/core/navigation/tabBarHeight';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMText } from '../text/LMText';
import { getTabCentre } from './getTabCentre';
import { TooltipTriangle } from './TooltipTriangle';

interface Props {
  children?: ReactNode;
  color?: string;
  visible?: boolean;
  onPress?: () => void;
  onClose?: () => void;
  buttonLeft?: ReactNode;
  buttonRight?: ReactNode;
  /** A view to point at. */
  targetRef?: RefObject<View | null>;
  /** A tab to stand on and point at. */
  tabToHover?: string;
  style?: StyleProp<ViewStyle>;
}

interface Place {
  top: number;
  pointerCentre: number;
  pointsUp: boolean;
}

const POINTER_HEIGHT = 11;
const POINTER_HALF_BASE = 12;

export const LMErrorNotification = ({
  children,
  color = palette.supportPress,
  visible = true,
  onPress,
  onClose,
  buttonLeft,
  buttonRight,
  targetRef,
  tabToHover,
  style,
}: Props) => {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const tabs = useAppSelector(getTabsToDisplay);
  const tabCount = tabs.length;
  const tabIndex = tabToHover === undefined ? -1 : tabs.indexOf(tabToHover);
  const [height, setHeight] = useState(0);
  const [measured, setMeasured] = useState<Place>();

  useEffect(() => {
    if (tabToHover !== undefined && tabIndex < 0) {
      // oxlint-disable-next-line no-console -- a developer's mistake, or a tab bar that isn't there yet
      console.warn(`Could not find tab for route '${tabToHover}'`);
    }
  }, [tabToHover, tabIndex]);

  useEffect(() => {
    let isCurrent = true;
    targetRef?.current?.measure((_x, y, targetWidth, targetHeight, pageX, pageY) => {
      if (!isCurrent) return;
      const pointsUp = pageY < height + getStatusBarOffset();
      setMeasured({
        pointsUp,
        top: pointsUp ? y + targetHeight : y - height,
        pointerCentre: pageX + targetWidth / 2,
      });
    });
    return () => {
      isCurrent = false;
    };
  }, [targetRef, height]);

  if (!visible) return null;

  const getPlace = (): Place => {
    if (tabIndex >= 0) {
      return {
        top: window.height - height - TAB_BAR_HEIGHT - bottom,
        pointerCentre: getTabCentre(window.width, tabCount, tabIndex),
        pointsUp: false,
      };
    }
    return measured ?? { top: 0, pointerCentre: window.width / 2, pointsUp: false };
  };
  const { top, pointerCentre, pointsUp } = getPlace();
  const hasButtons = Boolean(buttonLeft || buttonRight);
  return (
    <View
      onLayout={event => setHeight(Math.round(event.nativeEvent.layout.height))}
      onStartShouldSetResponder={() => {
        onPress?.();
        return Boolean(onPress);
      }}
      style={[
        s.absolute,
        { top, width: window.width, opacity: targetRef && top === 0 ? 0 : 1 },
        style,
      ]}
    >
      <View accessibilityRole="alert" style={[s.mh2, { backgroundColor: color, borderRadius: 15 }]}>
        <LMText style={[s.white, s.f6, s.tl, s.ph3, s.pt3, hasButtons && s.pb3, onClose && s.mr3]}>
          {children}
        </LMText>
        <View style={[s.flx_row, s.jcsb, s.ph3, s.pb3]}>
          <View>{buttonLeft}</View>
          <View>{buttonRight}</View>
        </View>
        {onClose ? <LMCloseButton small color={palette.white} onPress={onClose} /> : null}
      </View>
      {targetRef || tabToHover !== undefined ? (
        <TooltipTriangle
          color={color}
          height={POINTER_HEIGHT}
          pointUp={pointsUp}
          style={[
            s.absolute,
            { left: pointerCentre - POINTER_HALF_BASE, top: pointsUp ? 4 : height - 16 },
          ]}
        />
      ) : null}
    </View>
  );
};
