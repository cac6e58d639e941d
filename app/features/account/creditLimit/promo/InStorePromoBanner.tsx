import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { LumoraMarkIcon } from '#/core/icons/LumoraMarkIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PromoBanner } from './PromoBanner';

interface Props {
  banner: string;
  loading?: boolean;
  onPress?: () => void;
  /** Of the row inside the box. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  rightContent?: ReactNode;
}

export const InStorePromoBanner = ({
  banner,
  loading,
  onPress,
  style,
  containerStyle,
  textStyle,
  rightContent,
}: Props) => (
  <PromoBanner loading={loading} onPress={onPress} style={containerStyle}>
    <View style={[s.flx_row, s.aic, s.ph3, style]}>
      <LumoraMarkIcon size={16} />
      <LMText numberOfLines={2} style={[s.flx_i, s.mh2, s.b, s.black, s.f7, textStyle]}>
        {banner}
      </LMText>
      {rightContent}
    </View>
  </PromoBanner>
);
