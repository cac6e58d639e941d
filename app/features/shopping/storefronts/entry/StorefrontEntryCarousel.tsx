import { View, type ViewProps } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { s } from '#/core/styles/tachyons';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import {
  ENTRYPOINT_CARD_HEIGHT,
  ENTRYPOINT_CARD_WIDTH,
  getCarouselEntryPointLogoSize,
} from './entryCardSizes';
import { CAROUSEL_CONTEXT, StorefrontEntryCard } from './StorefrontEntryCard';
import { StorefrontEntrySectionHeader } from './StorefrontEntrySectionHeader';
import { useStorefrontStores } from './useStorefrontStores';

interface Props extends Pick<ViewProps, 'style' | 'onLayout'> {
  title: string;
  subTitle?: string;
}

export const StorefrontEntryCarousel = ({ title, subTitle, ...section }: Props) => {
  const { category, stores } = useStorefrontStores();
  if (!category || stores.length === 0) return null;

  const openCategory = () => {
    NavigationService.navigate('categoryScreen', {
      categorySlug: category.slug,
      context: 'category-preview',
    });
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_LIST_VIEW, {
      categoryName: category.name,
      categoryId: category.id,
      context: 'preview',
      position: category.position,
    });
  };
  return (
    <View {...section} testID="storefrontEntry">
      <StorefrontEntrySectionHeader
        title={title}
        subTitle={subTitle}
        onPress={openCategory}
        containerStyle={s.mh3}
      />
      <StoreRow
        data={stores}
        itemWidth={ENTRYPOINT_CARD_WIDTH}
        initialNumToRender={4}
        windowSize={4}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <View style={s.mr2}>
            <StorefrontEntryCard
              store={item}
              position={index}
              tileSize={ENTRYPOINT_CARD_HEIGHT}
              logoSize={getCarouselEntryPointLogoSize()}
              context={CAROUSEL_CONTEXT}
              categoryName={category.name}
              textStyle={s.f7}
            />
          </View>
        )}
      />
    </View>
  );
};
