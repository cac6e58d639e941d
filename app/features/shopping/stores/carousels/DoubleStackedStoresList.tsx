import { MiniStoreCard } from '../cards/MiniStoreCard';
import type { StoreRecord } from '../types';
import { StoreColumns } from './StoreColumns';
import type { StoresListProps } from './types';

interface Props extends StoresListProps {
  keyExtractor?: (column: StoreRecord[], index: number) => string;
}

export const DoubleStackedStoresList = ({
  type = 'default',
  categoryName,
  onOfferPress,
  analytics,
  keyExtractor = ([first], index) => first?.id ?? String(index),
  ...list
}: Props) => {
  const isOnHome = !analytics?.context && type !== 'in-store';
  return (
    <StoreColumns
      {...list}
      initialNumToRender={3}
      keyExtractor={keyExtractor}
      renderStore={(item, position, style) => (
        <MiniStoreCard
          key={item.id}
          {...{ item, type, position, categoryName, style }}
          context={isOnHome ? 'homepage-tile' : 'card-tab-carousel'}
          pageTitle={analytics?.pageTitle}
          offerPress={onOfferPress}
        />
      )}
    />
  );
};
