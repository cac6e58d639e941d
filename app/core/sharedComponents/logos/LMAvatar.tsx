import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import { LMText } from '../text/LMText';

export interface LMAvatarProps {
  size: number;
  imageUrl?: string;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const BORDER_PART = 0.05;

export const LMAvatar = ({
  size,
  imageUrl,
  label,
  labelStyle,
  children,
  style,
  testID,
}: LMAvatarProps) => {
  const borderWidth = BORDER_PART * size;
  const borderRadius = size / 2;
  const inner = size - 2 * borderWidth;

  const renderContent = () => {
    if (imageUrl) {
      return (
        <CachedImage
          source={{ uri: imageUrl }}
          style={{ width: inner, height: inner, borderRadius }}
        />
      );
    }
    if (label) {
      return (
        <LMText semibold maxFontSizeMultiplier={1.2} style={labelStyle}>
          {label}
        </LMText>
      );
    }
    return children;
  };
  return (
    <View
      testID={testID}
      style={[
        s.aic,
        s.jcc,
        { width: size, height: size, borderRadius, borderWidth, borderColor: palette.white },
        style,
      ]}
    >
      {renderContent()}
    </View>
  );
};
