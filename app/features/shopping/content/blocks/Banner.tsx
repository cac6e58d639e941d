/*
 * Draws a picture banner with an optional heading over it, and describes its inputs to the content
 * editor. The link's type, object id and address go to `useOpenBuilderInAppBrowser`, whose
 * `onPress` is given to the picture. The same values are logged with the click, next to the title
 * of the screen. The inputs are exported in two pieces because the carousel builds its own from
 * them.
 */
import { type ComponentProps, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMTouchableLoadingImage } from '#/core/sharedComponents/logos/LMTouchableLoadingImage';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { s } from '#/core/styles/tachyons';
import { isValidURL, sanitizeUrl } from '#/features/service/links/addresses/urlText';
import { ContentHost } from '../ContentHost';
import * as inputs from '../editor/inputs';
import type { ContentBlockConfig, Fit } from '../types';
import { type BlockLink, useOpenBuilderInAppBrowser } from '../useOpenBuilderInAppBrowser';
import { BannerHeading } from './BannerHeading';

interface Look {
  /** Height divided by width. */
  aspectRatio?: number;
  borderRadius?: number;
  fit?: Fit;
}

export interface BannerProps extends Look, BlockLink {
  image?: string;
  linkUrl?: string;
  heading?: string;
  subHeading?: string;
  style?: StyleProp<ViewStyle>;
  context?: string;
  isBannerCarouselV2?: boolean;
}

/**
 * Height divided by width: a banner 350 points wide is about 288 high.
 */
const ASPECT_RATIO = 0.822;
const RADIUS = 20;

/**
 * A ratio of 0 gets the default just like a missing one, because of `||`. A radius of 0 is kept
 * and gives square corners, since a parameter default replaces only undefined.
 */
export const BannerPicture = ({
  aspectRatio,
  borderRadius = RADIUS,
  fit,
  ...rest
}: Look & Omit<ComponentProps<typeof LMTouchableLoadingImage>, 'aspectRatio'>) => (
  <LMTouchableLoadingImage
    {...rest}
    aspectRatio={aspectRatio || ASPECT_RATIO}
    resizeMode={fit}
    imageStyle={{ borderRadius }}
  />
);

export const Banner = ({
  image,
  linkUrl,
  linkType,
  linkObjectId,
  heading,
  subHeading,
  style,
  context = 'Banner on App Native Landing Page',
  isBannerCarouselV2 = false,
  borderRadius = RADIUS,
  aspectRatio,
  fit,
}: BannerProps) => {
  const pageTitle = use(ContentHost).title ?? '';
  const link = { pageTitle, linkType, linkObjectId };
  const { onPress } = useOpenBuilderInAppBrowser({
    ...link,
    context,
    url: linkUrl,
    eventName: 'Shop - Banner - Click',
    eventProps: { ...link, linkUrl },
  });
  // Must stay below the hook: hooks have to run in the same order on every render, also while the
  // banner has no picture.
  if (!image) return null;
  // In the V2 look the wrapper carries the shadow and a white ground, and takes the picture's
  // radius so that their corners match. The spoken label is given only if there is neither heading
  // nor subheading.
  return (
    <View
      style={[isBannerCarouselV2 && [dropShadowStyle, s.bg_white, s.mb2, { borderRadius }], style]}
    >
      <BannerPicture
        {...{ image, aspectRatio, borderRadius, fit, onPress }}
        isLinkUrl={isValidURL(sanitizeUrl(linkUrl))}
        accessibilityLabel={heading || subHeading ? undefined : t('contentPage.openOffer')}
      >
        <BannerHeading {...{ heading, subHeading, borderRadius }} isStrip={isBannerCarouselV2} />
      </BannerPicture>
    </View>
  );
};

/**
 * Also the fields of each banner in the carousel's list. The aspect ratio is kept out of it, as a
 * carousel has one ratio for all its banners.
 */
export const BannerInputs = [
  inputs.switchInput('isBannerCarouselV2', false, { friendlyName: 'New design on?' }),
  inputs.textInput('subHeading'),
  inputs.textInput('heading'),
  inputs.fileInput('image', inputs.PICTURES),
  inputs.BORDER_RADIUS,
  inputs.textInput('linkUrl', { friendlyName: 'Link URL', defaultValue: inputs.SERVICE_SITE }),
  inputs.LINK_OBJECT_ID,
  inputs.fitInput('fit'),
  inputs.linkTypeInput('linkType', { required: true }),
];

export const BANNER_ASPECT_RATIO = inputs.aspectRatioInput(
  0.8222,
  'To calculate divide the height by the width - For an image with 16:9 aspect ratio it would be 9/16 = 0.5625',
);

export const generateConfig = (): ContentBlockConfig => ({
  ...inputs.named('Banner'),
  ...inputs.STYLED_LEAF,
  hideFromInsertMenu: false,
  inputs: [...BannerInputs, BANNER_ASPECT_RATIO],
});
