/*
 * Draws one category as a pressable card of fixed width, with a square picture and the name on one
 * line beneath it. A press logs the click with the context, name and position, then calls the
 * caller's onPress, so the card knows nothing of where the press leads. A camera icon stands in
 * when there is no image address or when the picture fails to load.
 */
import { useState } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { CameraIcon } from '#/core/icons/CameraIcon';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { CATEGORY_CARD_WIDTH } from '#/features/shopping/stores/shopLayoutConstants';

interface Props {
  name?: string;
  context: string;
  /**
   * Counted from zero by the carousel, so the second card logs 1.
   */
  position: number;
  image?: string | null;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const card: ViewStyle = { width: CATEGORY_CARD_WIDTH };
/**
 * The height equals the card's width, which makes the picture a square.
 */
const tile: ViewStyle = { height: CATEGORY_CARD_WIDTH, borderRadius: 12 };

export const CategoryCard = ({ name, context, position, image, onPress, style }: Props) => {
  // Lasts while the card stays mounted, so later renders keep the icon instead of trying the
  // picture again.
  const [hasFailed, setHasFailed] = useState(false);
  const trackAndHandleOnPress = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_CLICK, {
      context,
      categoryName: name,
      position,
    });
    onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={trackAndHandleOnPress}
      style={[card, style]}
    >
      <View style={[s.of_hidden, s.bg_gray94, tile]}>
        {image && !hasFailed ? (
          <LMLoadingImage
            onError={() => setHasFailed(true)}
            resizeMode="cover"
            source={{ uri: image }}
            style={[s.w_100, s.h_100]}
            testID="categoryImage"
          />
        ) : (
          <View style={[s.flx_i, s.aic, s.jcc]} testID="categoryImageMissing">
            <CameraIcon size={32} />
          </View>
        )}
      </View>
      {name ? (
        <LMText numberOfLines={1} style={[s.b, s.f6, s.mt2]}>
          {name}
        </LMText>
      ) : null}
    </TouchableOpacity>
  );
};
