/*
 * Composes an ad from its separate fields: logo, headline, caption and call to action stand in a
 * column on the left, and the ad's image with its badges stands on the right. `AdPressable` wraps
 * the whole, while the call to action and the corner badges get press handlers of their own. The
 * caller supplies both the outer size and the image size, and the column gets the width that the
 * image leaves. The logo's width comes later from `useLogoWidth`, so its box starts at the
 * narrowest and may widen.
 */
import { type TextStyle, View } from 'react-native';

import { CardBadgeColour } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import { AdBadge, CornerBadges, REACH_UP } from './AdBadges';
import { AdPicture } from './AdPicture';
import { AdPressable, type BannerProps } from './AdPressable';
import { LOGO_HEIGHT, useLogoWidth } from './useLogoWidth';

interface Props extends BannerProps {
  onCtaPress?: () => void;
  onDealPress?: () => void;
  onStorefrontBadgePress?: () => void;
  bgColor?: string;
  /**
   * Counts the image too, so it must exceed `imageWidth`: 340 with an image of 150 leaves 190 for
   * the texts.
   */
  bannerWidth: number;
  bannerHeight: number;
}

/** Below this height the texts need the whole column. */
const ROOMY_HEIGHT = 145;

/**
 * A missing or empty colour yields no style, so the text keeps its own.
 */
const ink = (color?: string): TextStyle | undefined => (color ? { color } : undefined);

/**
 * The radii of single corners override `borderRadius`, which gives a straight edge towards the
 * texts. The top margin goes with the 4 taken off the height: an image as tall as the banner keeps
 * 2 free above and below.
 */
const squareLeft = { marginTop: 2, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 };

export const NativeBanner = ({
  onCtaPress,
  onDealPress,
  onStorefrontBadgePress,
  bgColor,
  bannerWidth,
  bannerHeight,
  imageWidth,
  imageHeight,
  marginHorizontal = sizes.mh3,
  ...pressable
}: Props) => {
  const { event } = pressable;
  const logoWidth = useLogoWidth(event.logo);
  // Exactly 145 is roomy and gets a padding of 12 and larger text; 144 gets 5 and smaller text.
  const isRoomy = bannerHeight >= ROOMY_HEIGHT;
  const banner = {
    width: bannerWidth,
    height: bannerHeight,
    marginHorizontal,
    backgroundColor: bgColor || palette.gray96,
  };
  return (
    <AdPressable {...pressable} style={s.ma1} testID="nativeBanner">
      <View style={[s.flx_row, s.br4, s.of_hidden, banner]}>
        <View
          style={[
            s.jcsb,
            s.pl3,
            s.pr2,
            { width: bannerWidth - imageWidth, paddingVertical: isRoomy ? 12 : 5 },
          ]}
        >
          <View style={{ width: logoWidth, height: LOGO_HEIGHT }}>
            {event.logo ? (
              <CachedImage source={{ uri: event.logo }} resizeMode="contain" style={s.flx_i} />
            ) : null}
          </View>
          <View>
            <LMText
              allowFontScaling={false}
              numberOfLines={1}
              style={[s.b, isRoomy ? s.f5 : s.f6, ink(event.headlineColor)]}
            >
              {event.headline}
            </LMText>
            <LMText
              allowFontScaling={false}
              numberOfLines={2}
              style={[isRoomy ? s.f7 : s.f8, ink(event.captionColor)]}
            >
              {event.caption}
            </LMText>
          </View>
          <AdBadge
            text={event.ctaText}
            textStyle={[ink(event.ctaTextColor), isRoomy && s.pv1]}
            hitSlop={REACH_UP}
            onPress={onCtaPress}
            style={[s.mb0, event.ctaBgColor ? { backgroundColor: event.ctaBgColor } : null]}
          />
        </View>
        <AdPicture
          uri={event.imageUrl}
          width={imageWidth - 2}
          height={imageHeight - 4}
          style={[{ borderRadius: sizes.br4 - 2 }, squareLeft]}
        >
          <CornerBadges
            event={event}
            onStorefrontPress={onStorefrontBadgePress}
            onDealPress={onDealPress}
          />
          <AdBadge
            text={event.disclosureText}
            color={CardBadgeColour.Translucent}
            style={[s.absolute, s.right_2, s.bottom_1]}
          />
        </AdPicture>
      </View>
    </AdPressable>
  );
};
