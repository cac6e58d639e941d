/*
 * Draws a spotlight card: video or picture on top, a thin dividing line, then a row with the logo,
 * name, headline and call to action. A video needs both the flag and a video URL; otherwise the
 * still picture is drawn. `onPress` belongs to the card and `onCtaPress` to the button in the row,
 * while the remaining handlers travel inside `media` to the badges and buttons drawn over the
 * picture.
 */
import { View, type ViewStyle } from 'react-native';

import { isEmptyString } from '#/core/helpers/strings';
import { CardBadgeColour } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import { AdBadge, REACH_UP } from './AdBadges';
import { AdPressable, type BannerProps } from './AdPressable';
import { type MediaProps, SpotlightImage, SpotlightVideo } from './SpotlightMedia';

interface Props extends BannerProps, MediaProps {
  onCtaPress?: () => void;
  /**
   * Required even when a picture is shown; it takes effect once a video has started.
   */
  videoHeight: number;
  spotlightVideoEnabled?: boolean;
}

/**
 * No clipping is set here, so the media rounds its own upper corners; this radius has to equal the
 * 16 in `roundTop` of SpotlightMedia.
 */
const card: ViewStyle = {
  backgroundColor: palette.white,
  borderRadius: 16,
  ...dropShadowStyle,
};
/**
 * The padding counts within the 48, which leaves 48 - 2 * 7 = 34 for the logo.
 */
const logoTile = { width: 48, height: 48, borderRadius: 12, padding: 7 };

export const NativeDisplayBanner = ({
  onPress,
  onCtaPress,
  impressionUrl,
  marginHorizontal = sizes.mh3,
  spotlightVideoEnabled = false,
  ...media
}: Props) => {
  // `event` stays part of `media`, because the spotlight components need it as well.
  const { event } = media;
  return (
    <AdPressable
      event={event}
      onPress={onPress}
      impressionUrl={impressionUrl}
      style={[s.mh1, s.mt1, s.mb2]}
      testID="nativeDisplayBanner"
    >
      <View style={[card, { width: media.imageWidth, marginHorizontal }]}>
        {spotlightVideoEnabled && !isEmptyString(event.videoUrl) ? (
          <SpotlightVideo {...media} />
        ) : (
          <SpotlightImage {...media} />
        )}
        <View style={[s.bg_gray94, { height: 2 }]} />
        <View style={[s.flx_row, s.aic, { padding: 12 }]}>
          {isEmptyString(event.logo) ? null : (
            <View style={[logoTile, s.bg_gray96, s.mr2]}>
              <CachedImage source={{ uri: event.logo }} resizeMode="contain" style={s.flx_i} />
            </View>
          )}
          <View style={[s.flx_i, s.mr2]}>
            <View style={[s.flx_row, s.aic]}>
              <LMText
                allowFontScaling={false}
                numberOfLines={1}
                style={[s.b, s.f6, s.mr1, { flexShrink: 1 }]}
              >
                {event.name}
              </LMText>
              <AdBadge
                text={event.disclosureText}
                color={CardBadgeColour.Gray}
                style={[s.asc, s.mb0]}
              />
            </View>
            <LMText allowFontScaling={false} numberOfLines={1} style={[s.f7, s.gray50]}>
              {event.headline}
            </LMText>
          </View>
          <AdBadge
            text={event.ctaText}
            textStyle={s.pv2}
            hitSlop={REACH_UP}
            onPress={onCtaPress}
            style={[s.asc, s.mb0, s.br3, s.ph1]}
          />
        </View>
      </View>
    </AdPressable>
  );
};
