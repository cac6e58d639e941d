import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutRectangle,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface TabOption extends Omit<PressableProps, 'children' | 'style'> {
  name: string;
  selected?: boolean;
  /** Drawn before the label. */
  prefix?: ReactNode;
}

interface Props {
  options?: TabOption[];
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  alignLabelLeft?: boolean;
}

type Extent = Pick<LayoutRectangle, 'x' | 'width'>;

const line: ViewStyle = { height: 3 };
const above: ViewStyle = { zIndex: 1 };
const NO_OPTIONS: TabOption[] = [];

/** The underline keeps the width of the option that was selected at first, and is scaled to the others. */
const useUnderline = (selectedIndex: number) => {
  const [location] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(1));
  const [baseWidth, setBaseWidth] = useState(0);
  const extents = useRef<(Extent | undefined)[]>([]);

  const measure = (index: number, { x, width }: Extent) => {
    const extent = { x: x || 0, width };
    extents.current[index] = extent;
    if (index !== selectedIndex) return;
    setBaseWidth(extent.width);
    location.setValue(extent.x);
    scale.setValue(1);
  };

  useEffect(() => {
    const extent = extents.current[selectedIndex];
    if (!extent || baseWidth === 0) return undefined;
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 300, useNativeDriver: !isWeb });
    const motion = Animated.parallel([
      move(scale, extent.width / baseWidth),
      move(location, extent.x + (extent.width - baseWidth) / 2),
    ]);
    motion.start();
    return () => motion.stop();
  }, [selectedIndex, baseWidth, location, scale]);

  const style = { width: baseWidth, transform: [{ translateX: location }, { scaleX: scale }] };
  return { measure, style };
};

export const LMTabHeader = ({
  options = NO_OPTIONS,
  children,
  style,
  tabStyle,
  alignLabelLeft = false,
}: Props) => {
  const { measure, style: underline } = useUnderline(options.findIndex(({ selected }) => selected));
  return (
    <View accessibilityRole="tablist" style={[s.flx_row, s.bg_white, above, style]}>
      {options.map(({ name, selected = false, prefix, ...rest }, index) => {
        const strength = { opacity: selected ? 1 : 0.8 };
        return (
          <Pressable
            key={`${index}-${name}`}
            accessibilityRole="tab"
            aria-selected={selected}
            {...rest}
            onLayout={event => measure(index, event.nativeEvent.layout)}
            style={[s.flx_i, s.jcc, s.pv3, alignLabelLeft ? s.aifs : s.aic, tabStyle]}
          >
            <View style={[s.flx_row, s.aic]}>
              {prefix ? <View style={strength}>{prefix}</View> : null}
              <LMText
                maxFontSizeMultiplier={1.5}
                style={[
                  s.f8,
                  s.b,
                  s.offBlack,
                  { letterSpacing: 1 },
                  strength,
                  alignLabelLeft && s.ml4,
                ]}
              >
                {name.toUpperCase()}
              </LMText>
            </View>
          </Pressable>
        );
      })}
      <View style={[s.absolute, s.bottom_0, s.w_100, s.bg_gray, line]} />
      <Animated.View style={[s.absolute, s.bottom_0, s.left_0, s.bg_primary, line, underline]} />
      {children}
    </View>
  );
};
