import type { ReactNode } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { getArcPath, getShare } from './arcs';

interface Props {
  value: number;
  min?: number;
  max?: number;
  color?: string;
  label?: string;
  noteText?: string;
  noteIcon?: ReactNode;
  noteColor?: string;
  /** Drawn in place of the note. */
  renderNote?: () => ReactNode;
  width?: number;
  height?: number;
  size?: 'standard' | 'mini';
  isLoading?: boolean;
}

const MEASURES = {
  standard: {
    height: 230,
    radius: 89,
    thickness: 12,
    track: 6,
    number: { fontSize: 50, ...s.lh_f0 },
    label: { fontSize: 20, ...s.lh_f4 },
    space: 10,
  },
  mini: {
    height: 150,
    radius: 61,
    thickness: 10,
    track: 5,
    number: { fontSize: 30, ...s.lh_f1 },
    label: { fontSize: 16, ...s.lh_f5 },
    space: 4,
  },
};
const MINI_WIDTH = 180;
const SHADOW_DROP = 4;
/** The ring doesn't grow with its words. */
const MAX_FONT_SCALE = 1.2;

const labelPlace: ViewStyle = { left: 0, right: 0, bottom: 22 };
const pill: ViewStyle = { paddingHorizontal: sizes.pa2 + 2 };

/** A score on an open ring. No screen has one yet. */
export const LMGaugeChart = ({
  value,
  min = 0,
  max = 100,
  color = palette.primary,
  label,
  noteText,
  noteIcon,
  noteColor = palette.accessory3,
  renderNote,
  width,
  height,
  size = 'standard',
  isLoading = false,
}: Props) => {
  const { width: windowWidth } = useWindowDimensions();
  const isMini = size === 'mini';
  const measures = MEASURES[size];
  const boxWidth = width ?? (isMini ? MINI_WIDTH : windowWidth);
  const boxHeight = height ?? measures.height;

  const arc = { centreX: boxWidth / 2, centreY: boxHeight / 2, radius: measures.radius };
  const score = getArcPath({
    ...arc,
    thickness: measures.thickness,
    share: getShare(value, min, max),
  });
  const track = getArcPath({ ...arc, thickness: measures.track, share: 1 });
  const line = { fill: 'none', strokeLinecap: 'round' } as const;

  const renderLabel = () => (
    <LMText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      semibold
      loading={isLoading}
      style={[s.b, s.black, s.tc, measures.label]}
    >
      {label}
    </LMText>
  );
  const renderPill = () => (
    <View
      style={[
        s.flx_row,
        s.aic,
        s.br5,
        s.pv2,
        pill,
        { backgroundColor: noteColor, opacity: noteText ? 1 : 0 },
      ]}
    >
      {noteIcon}
      <LMText maxFontSizeMultiplier={MAX_FONT_SCALE} style={[s.b, { fontSize: 10.6 }]}>
        {noteText}
      </LMText>
    </View>
  );
  return (
    <View style={{ width: boxWidth, height: boxHeight }}>
      <Svg width={boxWidth} height={boxHeight}>
        {isMini ? null : (
          <Path
            {...line}
            d={score}
            stroke={color}
            strokeWidth={measures.thickness}
            opacity={0.5}
            transform={`translate(0 ${SHADOW_DROP})`}
          />
        )}
        <Path {...line} d={track} stroke={palette.accessory3} strokeWidth={measures.track} />
        <Path {...line} d={score} stroke={color} strokeWidth={measures.thickness} />
      </Svg>
      <View style={[s.absolute_fill, s.aic, s.jcc, { paddingBottom: measures.space }]}>
        <LMText
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          semibold
          loading={isLoading}
          style={[s.b, s.black, measures.number]}
        >
          {value}
        </LMText>
        {isMini ? renderLabel() : (renderNote ?? renderPill)()}
      </View>
      {isMini ? null : <View style={[s.absolute, s.aic, labelPlace]}>{renderLabel()}</View>}
    </View>
  );
};
