import { LMBottomSheetFlatList } from '#/core/sharedComponents/sheets/LMBottomSheetFlatList';
import { s } from '#/core/styles/tachyons';
import type { CashbackCampaign } from '../types';
import { PromoCardListItem } from './PromoCardListItem';

interface Props {
  promotions: CashbackCampaign[];
  selectedPromotionId: string | null;
  setSelectedPromotionId: (campaignId: string) => void;
}

export const PromoSelection = ({
  promotions,
  selectedPromotionId,
  setSelectedPromotionId,
}: Props) => (
  <LMBottomSheetFlatList
    contentContainerStyle={s.pv3}
    data={promotions}
    extraData={selectedPromotionId}
    keyExtractor={({ campaignId }) => campaignId}
    renderItem={({ item }) => (
      <PromoCardListItem
        onPress={setSelectedPromotionId}
        promotion={item}
        selected={item.campaignId === selectedPromotionId}
      />
    )}
    showsVerticalScrollIndicator={false}
  />
);
