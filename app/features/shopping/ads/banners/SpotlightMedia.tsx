/*
 * Provides the upper part of a spotlight card, either a still picture or a video, with the same
 * badges and shopping bag button over both. For a video, `useVideoAd` holds the playback state:
 * the sensor around the player tells it about visibility, and the player's callbacks tell it about
 * progress. It hands back the props for the player and `hasStarted`, which decides between the
 * ad's picture and the running video.
 */
import type { ComponentType, ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { isEmptyString } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import type { ColorIconProps } from '#/core/icons/Glyph';
import { MuteIcon } from '#/core/icons/MuteIcon';
import { ShopBagIcon } from '#/core/icons/ShopBagIcon';
import { UnmuteIcon } from '#/core/icons/UnmuteIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { Video } from '#/platform/views/video';
import { VisibilitySensor } from '../components/VisibilitySensor';
import type { AdEventRecord } from '../types';
import { CornerBadges } from './AdBadges';
import { AdPicture } from './AdPicture';
import { useVideoAd } from './useVideoAd';

export interface MediaProps {
  event: AdEventRecord;
  imageWidth: number;
  imageHeight: number;
  onDealPress?: () => void;
  onShoppingBagClicked?: () => void;
  /**
   * A different key from `onStorefrontBadgePress` in `NativeBanner`; `Overlays` reads this one.
   */
  onStorefontBadgePress?: () => void;
}

const roundTop = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };
/**
 * Half the side as radius makes a circle, and the button's `hitSlop` of 4 widens the touch area
 * from 32 to 40.
 */
const disc = { width: 32, height: 32, borderRadius: 16 };

interface ButtonProps {
  Icon: ComponentType<ColorIconProps>;
  label: string;
  onPress?: () => void;
}

const RoundButton = ({ Icon, label, onPress }: ButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={4}
    onPress={onPress}
    style={[disc, s.bg_black_50, s.aic, s.jcc, s.ml2]}
  >
    <Icon size={18} color={palette.white} />
  </TouchableOpacity>
);

/**
 * Children come first in the row, so the sound button stands left of the shopping bag. The bag
 * depends on its URL, not on whether a handler was passed.
 */
const Overlays = ({ event, children, ...presses }: MediaProps & { children?: ReactNode }) => (
  <>
    <CornerBadges
      event={event}
      onStorefrontPress={presses.onStorefontBadgePress}
      onDealPress={presses.onDealPress}
    />
    <View style={[s.absolute, s.right_2, s.bottom_2, s.flx_row]}>
      {children}
      {isEmptyString(event.shoppingBagUrl) ? null : (
        <RoundButton
          Icon={ShopBagIcon}
          label={t('ads.shoppingBag')}
          onPress={presses.onShoppingBagClicked}
        />
      )}
    </View>
  </>
);

export const SpotlightImage = (props: MediaProps) => (
  <AdPicture
    uri={props.event.imageUrl}
    width={props.imageWidth}
    height={props.imageHeight}
    style={roundTop}
  >
    <Overlays {...props} />
  </AdPicture>
);

/**
 * The player is mounted from the start, since its first progress event is what sets `hasStarted`.
 * Until then the picture lies over it at the same height; afterwards the picture goes and the
 * height becomes `videoHeight`. A player error brings the picture back. The sound button's icon
 * shows the current state, its label what a press will do.
 */
export const SpotlightVideo = (props: MediaProps & { videoHeight: number }) => {
  const { event, imageWidth: width, imageHeight, videoHeight } = props;
  const { hasStarted, toggleMuted, onVisibilityChange, player } = useVideoAd(event);
  return (
    <VisibilitySensor onChange={onVisibilityChange} style={[roundTop, s.of_hidden]}>
      <Video
        {...player}
        source={{ uri: event.videoUrl ?? '' }}
        repeat
        resizeMode="cover"
        style={{ width, height: hasStarted ? videoHeight : imageHeight }}
        testID="adVideo"
      />
      {hasStarted ? null : (
        <AdPicture uri={event.imageUrl} width={width} height={imageHeight} style={s.absolute} />
      )}
      <Overlays {...props}>
        {hasStarted ? (
          <RoundButton
            Icon={player.muted ? MuteIcon : UnmuteIcon}
            label={player.muted ? t('ads.unmute') : t('ads.mute')}
            onPress={toggleMuted}
          />
        ) : null}
      </Overlays>
    </VisibilitySensor>
  );
};
