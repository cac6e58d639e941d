import { useState } from 'react';

import { ShopItemGrid } from '#/features/shopping/products/catalog/ShopItemGrid';
import { isStore, type ShopItem } from '../cards/ShopItemCard';
import type { CategoryScreenTab } from '../categories/types';
import { ShopItemTabs } from './ShopItemTabs';

interface Props {
  shopItems: ShopItem[];
  categoryName?: string;
  context?: string;
  loading?: boolean;
}

/** One list of stores and products, in two tabs. The screens of today have a list for each. */
export const ShopItemCatalog = ({ shopItems, ...grid }: Props) => {
  const [tab, setTab] = useState<CategoryScreenTab>('stores');
  return (
    <ShopItemTabs
      tab={tab}
      onTabChange={setTab}
      renderTab={kind => (
        <ShopItemGrid
          {...grid}
          shopItems={shopItems.filter(item => isStore(item) === (kind === 'stores'))}
        />
      )}
    />
  );
};
