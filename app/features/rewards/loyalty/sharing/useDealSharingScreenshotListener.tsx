import { useEffect } from 'react';
import { View } from 'react-native';

import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { isIOS } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { onScreenshot } from '#/platform/device/screenshots';
import { getOfferTitle } from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';
import { handleIndividualOfferShare } from './handleIndividualOfferShare';

const tile = { width: 0.75 * sizes.w3, height: 0.75 * sizes.h3 };

const OfferLogo = ({ uri }: { uri: string }) => (
  <View style={[s.bg_white, s.br3, s.of_hidden, s.pa1, s.mr2, tile]}>
    <LMLoadingImage
      source={{ uri }}
      resizeMode="contain"
      tintColor={palette.black}
      style={[s.w_100, s.h_100]}
    />
  </View>
);

/** On an iPhone, who takes a picture of an offer's sheet is asked to share the offer. */
export const useDealSharingScreenshotListener = (offer: LoyaltyOffer | undefined) => {
  const dispatch = useAppDispatch();
  const offerToShare = useEffectEvent(() => {
    triggerHapticFeedback();
    dispatch(
      showToast({
        type: 'SUCCESS',
        content: offer ? getOfferTitle(offer) : '',
        leftChild: <OfferLogo uri={offer?.merchantShopLogoUrl ?? ''} />,
        ctaText: t('loyaltyV2.dealSharing.shareCta'),
        duration: TOAST_DURATION.MEDIUM,
        onCtaPress: offer && (() => void handleIndividualOfferShare(offer, true)),
      }),
    );
  });
  useEffect(() => (isIOS ? onScreenshot(() => offerToShare()) : undefined), []);
};
