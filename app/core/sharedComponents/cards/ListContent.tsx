import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMSeparator } from '../text/LMSeparator';
import { LMText } from '../text/LMText';

interface Props {
  title?: string;
  subTitle?: string;
  description?: string;
  descriptionContent?: ReactNode;
  leftIcon?: ReactNode;
  leftContent?: ReactNode;
  rightIcon?: ReactNode;
  rightContent?: ReactNode;
  /** Takes the place of all that the row would hold. */
  mainContent?: ReactNode;
  mainContentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  showLineSeparator?: boolean;
  onPress?: () => void;
}

const shrinking = { flexShrink: 1 };

export const ListContent = ({
  title,
  subTitle,
  description,
  descriptionContent,
  leftIcon,
  leftContent,
  rightIcon,
  rightContent,
  mainContent,
  mainContentStyle,
  style,
  showLineSeparator,
  onPress,
}: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress ? 'button' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={style}
  >
    {mainContent ? (
      <View style={mainContentStyle}>{mainContent}</View>
    ) : (
      <View style={[s.flx_row, s.aic, s.pa3, mainContentStyle]}>
        {leftIcon ?? leftContent}
        <View style={[s.flx_i, s.mh3]}>
          {title || subTitle ? (
            <View style={[s.flx_row, s.aic]}>
              <LMText numberOfLines={1} style={[s.f6, s.b, s.mr2, shrinking]}>
                {title}
              </LMText>
              <LMText style={[s.gray40, s.f7, { flexShrink: 0 }]}>{subTitle}</LMText>
            </View>
          ) : null}
          {description ? (
            <LMText numberOfLines={1} style={s.f7}>
              {description}
            </LMText>
          ) : null}
          {descriptionContent}
        </View>
        {rightIcon ?? rightContent}
      </View>
    )}
    {showLineSeparator ? <LMSeparator height={0.5} color={palette.gray80} /> : null}
  </TouchableOpacity>
);
