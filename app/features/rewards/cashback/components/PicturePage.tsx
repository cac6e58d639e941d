import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { palette } from '#/core/styles/palette';
import { softShadow } from '#/core/styles/softShadow';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  /** Stays in its place while the rest scrolls over it. */
  picture: ReactNode;
  children: ReactNode;
  footer: ReactNode;
  onClose: () => void;
  closeButtonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const PINNED = [0];
/** How far the panel reaches over the picture. */
const OVERLAP = 36;

/** A panel that slides over a picture, with its buttons fixed below. */
export const PicturePage = ({
  picture,
  children,
  footer,
  onClose,
  closeButtonStyle,
  style,
}: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[s.flx_i, style]}>
      <ScrollView
        bounces={false}
        contentContainerStyle={s.flx_g1}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={PINNED}
      >
        <View>{picture}</View>
        <View style={[s.flx_g1, s.bg_white, s.br5, s.br__top, s.ph3, s.pt4, s.pb3, styles.panel]}>
          {children}
        </View>
      </ScrollView>
      <View style={s.bg_white}>
        <View
          style={[
            s.bg_white,
            s.br5,
            s.br__top,
            s.pa3,
            styles.footer,
            { paddingBottom: bottom + sizes.pb3 },
          ]}
        >
          {footer}
        </View>
      </View>
      <LMCloseButton
        buttonStyle={closeButtonStyle}
        color={palette.black}
        onPress={onClose}
        small
        style={{ top: top + sizes.pa2, right: sizes.pa3 }}
        type="thicker"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // A scroll view lifts its pinned header to 10.
  panel: { marginTop: -OVERLAP, zIndex: 11 },
  footer: { ...softShadow, shadowOffset: { width: 0, height: -8 } },
});
