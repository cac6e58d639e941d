/*
 * Shows a picture with a countdown over it and can swap picture and link when the time is up.
 * `Countdown` reports back in two ways: the remaining time is kept as text for the click event,
 * and the end switches `isCountdown` off. From then on each render takes its picture and link from
 * `afterTheEnd`. Without a usable end time no countdown is mounted, so the banner stays in its
 * first state.
 */
import { use, useState } from 'react';
import { TouchableOpacity, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { remScale } from '#/core/helpers/remScale';
import { t } from '#/core/i18n/I18n';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { s, sizes } from '#/core/styles/tachyons';
import { Countdown } from '#/features/shopping/ads/components/Countdown';
import { AD_CLICK_EVENT } from '../constants';
import { ContentHost } from '../ContentHost';
import * as inputs from '../editor/inputs';
import type { ContentBlockConfig, ContentBlockInput, Fit } from '../types';
import { type BlockLink, useOpenBuilderInAppBrowser } from '../useOpenBuilderInAppBrowser';

interface Props extends BlockLink {
  image?: string;
  linkUrl?: string;
  endTime?: string | number;
  postCountdownImage?: string;
  postCountdownlinkObjectId?: string;
  postCountdownlinkType?: string;
  postCountdownLinkUrl?: string;
  borderRadius?: number;
  fit?: Fit;
  context?: string;
}

const HALF_A_DAY = 12 * 60 * 60 * 1000;

const corner: ViewStyle = { position: 'absolute', left: sizes.pa3, bottom: sizes.pa3 };

/** In UTC, without saying so. */
const toEndText = (endTime: Props['endTime']) => {
  // `new Date(null)` would be the start of 1970, a valid date, so null is turned into NaN and
  // counts as no end time.
  const end = new Date(endTime ?? NaN);
  // `toISOString` throws on an invalid date, hence the check before it. The 19 characters reach up
  // to the seconds and drop the milliseconds and the 'Z'.
  return Number.isNaN(end.getTime()) ? undefined : end.toISOString().slice(0, 19);
};

const afterTheEnd = (props: Props) => {
  const { postCountdownImage: image, postCountdownlinkObjectId: linkObjectId } = props;
  const { postCountdownLinkUrl: linkUrl, postCountdownlinkType: linkType } = props;
  // The second picture counts only together with its link and link type; if one is missing, all
  // the first values stay, so the two sets don't mix. The object id may be absent and isn't taken
  // over from the first set.
  return image && linkUrl && linkType ? { image, linkUrl, linkType, linkObjectId } : props;
};

export const CountdownBanner = (props: Props) => {
  const { borderRadius = 20, context = 'Countdown Banner on App Native Landing Page' } = props;
  // Starts as true and isn't set back after the end, so a later `endTime` alone doesn't bring the
  // first picture back.
  const [isCountdown, setIsCountdown] = useState(true);
  // Takes the form '0d, 1h, 2m, 3s' and goes with a click. It is '' until the countdown first
  // reports.
  const [countdownTime, setCountdownTime] = useState('');
  const current = isCountdown ? props : afterTheEnd(props);
  const { image, linkUrl = '', linkType = '', linkObjectId = '' } = current;

  const link = { pageTitle: use(ContentHost).title ?? '', linkType, linkObjectId };
  const { onPress } = useOpenBuilderInAppBrowser({
    ...link,
    context,
    url: linkUrl,
    eventName: AD_CLICK_EVENT,
    eventProps: { ...link, linkUrl, isCountdown, countdownTime },
  });

  // With a `remScale()` of 16, a screen 400 wide gives a picture 368 wide and about 158 high.
  const width = useWindowDimensions().width - 2 * remScale();
  const endText = toEndText(props.endTime);
  // Stands after all the hooks, because the picture may appear or vanish between renders while
  // their order must not change.
  if (!image) return null;
  const picture = (
    <View style={s.mh3}>
      <LMLoadingImage
        source={{ uri: image }}
        resizeMode={props.fit}
        style={{ width, height: 0.43 * width, borderRadius }}
        testID="countdownLoadingImage"
      />
      {endText ? (
        <Countdown
          endTime={endText}
          getTimeRemaining={({ days, hours, minutes, seconds }) =>
            setCountdownTime(`${days}d, ${hours}h, ${minutes}m, ${seconds}s`)
          }
          onTimeEnd={() => setIsCountdown(false)}
          style={corner}
          testID="countdownTimer"
        />
      ) : null}
    </View>
  );
  if (!props.linkUrl) return picture;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={t('contentPage.openOffer')}
      activeOpacity={0.7}
      onPress={onPress}
      testID="countdownTouchableOpacity"
    >
      {picture}
    </TouchableOpacity>
  );
};

/**
 * The default end time is worked out once, when this module is loaded: twelve hours after that
 * moment, and not after the block is inserted. The fields after the countdown are optional here,
 * and `afterTheEnd` decides whether they suffice.
 */
export const CountDownBannerInputs: ContentBlockInput[] = [
  inputs.fileInput('image', inputs.PICTURES),
  inputs.textInput('linkUrl', { friendlyName: 'Link URL' }),
  inputs.LINK_OBJECT_ID,
  inputs.linkTypeInput('linkType', { friendlyName: 'Link Type' }),
  {
    name: 'endTime',
    type: 'date',
    friendlyName: 'End Time (local)',
    defaultValue: Date.now() + HALF_A_DAY,
    required: true,
  },
  inputs.fileInput('postCountdownImage', inputs.STILL_PICTURES, {
    friendlyName: 'Post-countdown Image',
    required: false,
  }),
  inputs.textInput('postCountdownlinkObjectId', {
    friendlyName: 'Post-countdown Store ID or Product ID',
  }),
  inputs.linkTypeInput('postCountdownlinkType', { friendlyName: 'Post-countdown Link Type' }),
  inputs.textInput('postCountdownLinkUrl', { friendlyName: 'Post-countdown URL' }),
  inputs.BORDER_RADIUS,
  inputs.fitInput('fit'),
];

export const generateConfig = (): ContentBlockConfig => ({
  ...inputs.named('Countdown Banner'),
  ...inputs.STYLED_LEAF,
  hideFromInsertMenu: false,
  inputs: CountDownBannerInputs,
});
