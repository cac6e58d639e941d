/*
 * Draws a single picture as a content block and, if it has a link, makes it pressable. A press is
 * logged with the title that the surrounding screen puts in `ContentHost`, then the link is
 * opened.
 */
import { use } from 'react';
import { TouchableOpacity } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { s } from '#/core/styles/tachyons';
import { openBuilderInBrowser } from '#/features/service/links/openUrl';
import { AD_CLICK_EVENT } from '../constants';
import { ContentHost } from '../ContentHost';
import {
  fileInput,
  fitInput,
  named,
  STILL_PICTURES,
  STYLED_LEAF,
  textInput,
} from '../editor/inputs';
import type { ContentBlockConfig, Fit } from '../types';

interface Props {
  image?: string;
  linkUrl?: string;
  backgroundSize?: Fit;
}

export const Ad = ({ image, linkUrl: url, backgroundSize }: Props) => {
  const { title: pageTitle } = use(ContentHost);
  if (!image) return null;
  // The height follows from the width: 350 points wide gives 122.5 high, whatever the picture's
  // own proportions.
  const picture = (
    <LMLoadingImage
      source={{ uri: image }}
      resizeMode={backgroundSize}
      style={[s.w_100, { aspectRatio: 20 / 7 }]}
    />
  );
  // Without a link the bare picture is returned, so a screen reader announces no link that leads
  // nowhere.
  if (!url) return picture;
  const open = () => {
    amplitudeClient.logEventWithProps(AD_CLICK_EVENT, { pageTitle, url });
    openBuilderInBrowser({ url });
  };
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={t('contentPage.openOffer')}
      onPress={open}
    >
      {picture}
    </TouchableOpacity>
  );
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Ad'),
  ...STYLED_LEAF,
  hideFromInsertMenu: true,
  inputs: [fileInput('image', STILL_PICTURES), textInput('linkUrl'), fitInput('backgroundSize')],
});
