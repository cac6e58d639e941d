import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { softShadow } from '#/core/styles/softShadow';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** Stays at the top while the rest scrolls over it. */
  headerContent?: ReactNode;
  scrollContent?: ReactNode;
  bottomContent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the whole scroll view. */
  headerStyle?: StyleProp<ViewStyle>;
  scrollContentStyle?: StyleProp<ViewStyle>;
  bottomStyle?: StyleProp<ViewStyle>;
}

const stretched: ViewStyle = { flexGrow: 1 };
const overHeader: ViewStyle = { zIndex: 11 };

export const ContentFixedBottom = ({
  headerContent,
  scrollContent,
  bottomContent,
  containerStyle,
  headerStyle,
  scrollContentStyle,
  bottomStyle,
}: Props) => (
  <View style={[s.flx_i, s.bg_white, containerStyle]}>
    <ScrollView
      bounces={false}
      contentContainerStyle={stretched}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={headerContent ? [0] : undefined}
      style={headerStyle}
    >
      {headerContent ? <View>{headerContent}</View> : null}
      <View style={[stretched, overHeader, scrollContentStyle]}>{scrollContent}</View>
    </ScrollView>
    <View style={[s.w_100, s.bg_white, s.ph3, s.br4, s.br__top, softShadow, bottomStyle]}>
      {bottomContent}
    </View>
  </View>
);
