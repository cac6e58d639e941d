import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { CameraIcon } from '#/core/icons/CameraIcon';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import type { CarbonOffsetProject } from '../types';
import { ShadowedCardButton } from './ShadowedCardButton';
import { PROJECT_CARD_HEIGHT } from './sizes';
import { TypeBadge } from './TypeBadge';

interface Props {
  item: CarbonOffsetProject;
  onPress: () => void;
}

const WORDS_HEIGHT = 0.55 * PROJECT_CARD_HEIGHT;
const words: ViewStyle = { height: WORDS_HEIGHT, padding: 12 };

export const ProjectCard = ({ item, onPress }: Props) => {
  const [hasPhotoFailed, setHasPhotoFailed] = useState(false);
  const [photoUrl] = item.photoUrls;

  const open = () => {
    amplitudeClient.logEventWithProps('Carbon Offset - Project Click', {
      name: item.name,
      id: item.projectId,
    });
    onPress();
  };

  return (
    <ShadowedCardButton onPress={open}>
      <View aria-hidden style={[s.flx_i, s.aic, s.jcc, s.bg_gray94]}>
        {photoUrl && !hasPhotoFailed ? (
          <CachedImage
            onError={() => setHasPhotoFailed(true)}
            resizeMode="cover"
            source={{ uri: photoUrl }}
            style={s.absolute_fill}
          />
        ) : (
          <CameraIcon size={32} style={s.o_50} />
        )}
      </View>
      <View style={[s.jcsb, words]}>
        <LMText numberOfLines={3} style={[s.f6, s.b]}>
          {item.name}
        </LMText>
        {item.country ? (
          <LMText numberOfLines={1} style={[s.f7, s.gray50]}>
            {item.country}
          </LMText>
        ) : null}
      </View>
      <TypeBadge type={item.type} />
    </ShadowedCardButton>
  );
};

export const ProjectLoadingCard = () => (
  <ShadowedCardButton>
    <LMHorizontalLoader height={PROJECT_CARD_HEIGHT - WORDS_HEIGHT} width="100%" />
    <View style={words}>
      <LMHorizontalLoader height={16} width="60%" />
    </View>
  </ShadowedCardButton>
);
