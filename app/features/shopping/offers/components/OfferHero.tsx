/*
 * Draws the head of an offer's sheet in layers: the picture at the back, a white panel with an
 * optional chip along the bottom, then the logo and the row of buttons. Later siblings are painted
 * over earlier ones, so their order in the markup matters. It keeps no state: the caller supplies
 * the colour flags, the ready-made logo and share button, and the close handler.
 */
import type { ReactNode } from 'react';
import { Dimensions, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { getDynamicHeight } from '#/core/helpers/screen';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';

/**
 * Read once when the module loads, so a later change of window size does not reach these styles.
 */
const { width } = Dimensions.get('window');

/**
 * Exported because the sheet subtracts it from the window height to limit its scrolling text.
 */
export const HERO_HEIGHT = getDynamicHeight(196, 375);

/**
 * At a window width of 390 the picture is 195 high, whatever the hero's own height.
 */
const styles = StyleSheet.create({
  hero: { height: HERO_HEIGHT, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  picture: { width, height: width / 2 },
  buttons: { top: 10, right: 10, columnGap: 8 },
  closeButton: { width: 32, height: 32, borderRadius: 12 },
  // One point over the edge, or a line of the picture shows below it.
  panel: { bottom: -1, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
});

interface Props {
  picture?: ImageSourcePropType;
  isPictureDark?: boolean;
  chipText?: string;
  isChipDark?: boolean;
  /**
   * Drawn after the panel and must position itself, as an absolutely placed view.
   */
  logo?: ReactNode;
  shareButton?: ReactNode;
  onClose: () => void;
}

/** The picture that heads an offer's sheet, with what lies over it. */
export const OfferHero = ({
  picture,
  isPictureDark = false,
  chipText,
  isChipDark = false,
  logo,
  shareButton,
  onClose,
}: Props) => (
  <View style={[s.of_hidden, s.bg_gray90, styles.hero]}>
    {picture ? <CachedImage source={picture} resizeMode="cover" style={styles.picture} /> : null}
    <View style={[s.absolute, s.w_100, s.bg_white, s.ph3, s.pt3, s.pb1, styles.panel]}>
      {chipText ? (
        <View style={[s.asfs, s.br2, s.ph2, s.pv1, isChipDark ? s.bg_black : s.bg_gray96]}>
          <LMText semibold style={[s.f7, isChipDark && s.primary]}>
            {chipText}
          </LMText>
        </View>
      ) : null}
    </View>
    {logo}
    <View style={[s.absolute, s.flx_row, styles.buttons]}>
      {shareButton}
      <LMCloseButton
        relative
        type="thicker"
        small
        color={isPictureDark ? palette.white : palette.black}
        onPress={onClose}
        buttonStyle={[isPictureDark ? s.bg_black : s.bg_gray96, s.aic, s.jcc, styles.closeButton]}
      />
    </View>
  </View>
);
