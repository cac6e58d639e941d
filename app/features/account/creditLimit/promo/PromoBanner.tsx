import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s } from '#/core/styles/tachyons';

interface Props {
  children?: ReactNode;
  onPress?: () => void;
  transparent?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const box: ViewStyle = { minHeight: 30, zIndex: 1 };

export const PromoBanner = ({
  children,
  onPress,
  transparent = false,
  loading = false,
  style,
}: Props) => (
  <LMHorizontalLoader loading={loading} style={s.br3}>
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      onPress={onPress}
      style={[box, s.br3, s.jcc, transparent ? s.bg_transparent : s.bg_accessory3, style]}
      testID="promoBanner"
    >
      {children}
    </Pressable>
  </LMHorizontalLoader>
);
