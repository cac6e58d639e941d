import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { GiftboxIcon } from '#/core/icons/GiftboxIcon';
import { HamburgerIcon } from '#/core/icons/HamburgerIcon';
import { MapMarkerIconOutlined } from '#/core/icons/MapMarkerIconOutlined';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMTouchableChip } from '#/core/sharedComponents/buttons/LMTouchableChip';
import { useAppSelector } from '#/core/state/hooks';
import { getIsEligibleForGiftCard, getIsEnrolled } from '#/features/rewards/loyalty/selectors';
import { openLinkingURL } from '#/features/service/links/openUrl';
import type { Category } from '#/features/shopping/stores/categories/types';
import { CategoryChipKind, type ChipEntry, getChipEntries, IN_STORE_LINK } from './chipEntries';

interface Chip {
  label: string;
  icon?: ReactNode;
  open: () => void;
  event: {
    categoryId: string | null;
    categoryLink: string;
    categoryName: string;
    position?: number;
  };
}

const ICON_SIZE = 14;

const openGiftCards = () => NavigationService.navigate('loyaltyGiftCards');

const offerToJoin = () =>
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    doAfterClosing: openGiftCards,
    logParams: { currentScreen: 'Shop Tab', triggerContext: 'Gift card category chip' },
  });

const allChip = (position: number): Chip => ({
  label: t('shop.categoryChips.allCategories'),
  icon: <HamburgerIcon size={ICON_SIZE} />,
  open: () => NavigationService.navigate('categoriesMenu'),
  event: {
    categoryId: null,
    categoryLink: '/all-categories',
    categoryName: 'All Categories',
    position,
  },
});

const inStoreChip = (position: number, name?: string): Chip => ({
  label: name ?? t('shop.categoryChips.shopInStore'),
  icon: <MapMarkerIconOutlined size={ICON_SIZE} />,
  open: () => NavigationService.navigate('walletTab'),
  event: { categoryId: null, categoryLink: IN_STORE_LINK, categoryName: 'Shop In-Store', position },
});

const giftCardsChip = (isEnrolled: boolean): Chip => ({
  label: t('shop.categoryChips.giftCards'),
  icon: <GiftboxIcon size={ICON_SIZE} />,
  open: isEnrolled ? openGiftCards : offerToJoin,
  event: { categoryId: null, categoryLink: '/gift-cards', categoryName: 'Gift Cards' },
});

const categoryChip = (position: number, item: Category): Chip => ({
  label: item.name,
  open: () =>
    item.isLink
      ? openLinkingURL({ url: item.link ?? '' })
      : NavigationService.navigate('categoryScreen', {
          selectedCategory: item,
          context: 'category',
        }),
  event: { categoryId: item.id, categoryLink: item.link ?? '', categoryName: item.name, position },
});

const press = ({ open, event }: Chip) => {
  open();
  amplitudeClient.logEventWithProps('Shop - Category Chips - Pressed', event);
};

export const CategoryChipsMenu = () => {
  const entries = useAppSelector(getChipEntries);
  const hasCard = useAppSelector(getLumoraCardEnabled);
  const hasGiftCards = useAppSelector(getIsEligibleForGiftCard);
  const isEnrolled = useAppSelector(getIsEnrolled);

  const toChip = ({ type, item }: ChipEntry, position: number) => {
    if (type === CategoryChipKind.all) return allChip(position);
    if (type === CategoryChipKind.inStore) return hasCard && inStoreChip(position, item?.name);
    if (type === CategoryChipKind.giftCards) return hasGiftCards && giftCardsChip(isEnrolled);
    return item && categoryChip(position, item);
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      testID="categoryChips"
    >
      {entries.map((entry, index) => {
        const chip = toChip(entry, index + 1);
        return chip ? (
          <LMTouchableChip
            key={entry.id}
            text={chip.label}
            leftIcon={chip.icon}
            onPress={() => press(chip)}
            chipStyle={styles.chip}
          />
        ) : null;
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { paddingLeft: 10, paddingRight: 20, gap: 4 },
  chip: { minHeight: 36, borderRadius: 18, paddingTop: 0, paddingBottom: 0 },
});
