import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { StoreCard } from '../cards/StoreCard';
import { SHOP_CARD_WIDTH } from '../shopLayoutConstants';
import type { StoreRecord } from '../types';
import { StoreRow } from './StoreRow';
import type { StoresListProps } from './types';

interface Props extends StoresListProps {
  keyExtractor?: (store: StoreRecord, index: number) => string;
}

const HOME = 'homepage-tile';

export const HorizontalStoresList = ({
  stores,
  type = 'default',
  categoryName,
  onOfferPress,
  keyExtractor = ({ id }) => id,
  onScrollEndDrag,
  analytics,
}: Props) => {
  const isInStore = type === 'in-store';
  const isRedesigned = useAppSelector(getStoreCardRedesignV2) && !isInStore;
  const isOnHome = !isInStore && (analytics?.context || HOME) === HOME;
  return (
    <StoreRow
      data={stores}
      itemWidth={SHOP_CARD_WIDTH}
      keyExtractor={keyExtractor}
      onScrollEndDrag={onScrollEndDrag}
      style={isRedesigned ? s.mb2 : s.mb3}
      renderItem={({ item, index }) => (
        <StoreCard
          item={item}
          type={type}
          position={index}
          context={isOnHome ? HOME : 'card-tab-carousel'}
          categoryName={categoryName}
          pageTitle={analytics?.pageTitle}
          offerPress={onOfferPress}
          isShopFeed
          style={s.mr2}
        />
      )}
    />
  );
};
