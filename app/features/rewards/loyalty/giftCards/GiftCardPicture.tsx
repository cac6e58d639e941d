import { useState } from 'react';
import { View } from 'react-native';

import { CameraIcon } from '#/core/icons/CameraIcon';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { s } from '#/core/styles/tachyons';
import type { LoyaltyGiftCardItem } from '../types';
import { GIFT_CARD_IMAGE_RATIO, WINDOW_WIDTH } from './sizes';

interface Props {
  giftCard: LoyaltyGiftCardItem;
  /** The tile's. */
  width: number;
}

/** This supplier's pictures are small squares. */
const SQUARE_SUPPLIER = 'NBI';
const square = { width: WINDOW_WIDTH / 4, height: WINDOW_WIDTH / 4 };

export const GiftCardPicture = ({ giftCard: { imageUrl, supplier }, width }: Props) => {
  const [failedUrl, setFailedUrl] = useState<string>();
  if (!imageUrl || failedUrl === imageUrl) {
    return (
      <View style={[s.absolute_fill, s.aic, s.jcc, s.bg_gray94]}>
        <CameraIcon size={24} />
      </View>
    );
  }
  const size =
    supplier === SQUARE_SUPPLIER
      ? square
      : { width: width * 1.05, height: width * GIFT_CARD_IMAGE_RATIO };
  return (
    <View style={[s.absolute_fill, s.aic, s.jcc]}>
      <LMLoadingImage
        source={{ uri: imageUrl }}
        resizeMode="cover"
        accessible={false}
        containerStyle={size}
        style={size}
        onError={() => setFailedUrl(imageUrl)}
      />
    </View>
  );
};
