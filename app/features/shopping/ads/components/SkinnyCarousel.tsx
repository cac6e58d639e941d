import type { ReactElement } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import type { BannerProps } from '../banners/AdPressable';
import type { AdEventRecord } from '../types';
import { BANNER_WIDTH, LIST_INSET, PAGE_STRIDE, SKINNY_HEIGHT } from './geometry';

interface Props {
  events: AdEventRecord[];
  renderBanner: (banner: BannerProps, position: number) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

const content = [s.aic, { paddingHorizontal: LIST_INSET }];

/** Low banners that turn by hand alone. Each counts its own view. */
export const SkinnyCarousel = ({ events, renderBanner, style }: Props) => (
  <FlatList
    horizontal
    bounces
    data={events}
    contentContainerStyle={content}
    decelerationRate="fast"
    getItemLayout={(_, index) => ({ length: PAGE_STRIDE, offset: index * PAGE_STRIDE, index })}
    initialNumToRender={2}
    keyExtractor={({ adId }, index) => String(adId ?? index)}
    showsHorizontalScrollIndicator={false}
    snapToInterval={PAGE_STRIDE}
    style={style}
    renderItem={({ item: event, index }) =>
      renderBanner(
        {
          event,
          imageWidth: BANNER_WIDTH,
          imageHeight: SKINNY_HEIGHT,
          impressionUrl: event.impressionUrl,
        },
        index,
      )
    }
  />
);
