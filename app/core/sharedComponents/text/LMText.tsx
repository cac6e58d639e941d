import { memo, type Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { t, type TextValues } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { type FontStep, FONT_STEPS, fontSizes, getMaxFontScale } from '#/core/styles/typeScale';
import { LMHorizontalLoader } from './LMHorizontalLoader';

export interface LMTextProps extends TextProps {
  /** Translated when drawn, before the children. */
  I18nId?: string;
  interpolationValues?: TextValues;
  loading?: boolean;
  semibold?: boolean;
  italic?: boolean;
  letterSpaced?: boolean;
  ref?: Ref<Text>;
}

const letterSpacing = { letterSpacing: 2 };

const stepBySize = new Map<number | undefined, FontStep>(
  FONT_STEPS.map(step => [fontSizes[step], step]),
);

const getLineHeight = (fontSize?: number) => s[`lh_${stepBySize.get(fontSize) ?? 'f5'}`];

const getCut = (semibold?: boolean, italic?: boolean) => {
  if (semibold) return s.ff_demibold;
  return italic ? s.ff_italic : s.ff_regular;
};

export const LMText = memo(function LMText({
  I18nId,
  interpolationValues,
  loading = false,
  semibold,
  italic,
  letterSpaced,
  style,
  children,
  ...rest
}: LMTextProps) {
  const fontSize = style ? StyleSheet.flatten(style)?.fontSize : undefined;
  const text = (
    <Text
      maxFontSizeMultiplier={fontSize ? getMaxFontScale(fontSize) : undefined}
      {...rest}
      style={[
        getCut(semibold, italic),
        letterSpaced && letterSpacing,
        s.bg_trans,
        s.black,
        style ? getLineHeight(fontSize) : undefined,
        style,
      ]}
    >
      {I18nId ? t(I18nId, { ...interpolationValues }) : null}
      {children}
    </Text>
  );
  return loading ? <LMHorizontalLoader>{text}</LMHorizontalLoader> : text;
});
