import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { t } from '#/core/i18n/I18n';
import { LMTabSelector } from '#/core/sharedComponents/progress/LMTabSelector';
import { s } from '#/core/styles/tachyons';
import type { CategoryScreenTab } from '../categories/types';

const shopItemTabRoutes = (): { key: CategoryScreenTab; title: string }[] => [
  { key: 'stores', title: t('categories.stores') },
  { key: 'products', title: t('categories.products') },
];

interface Props {
  tab: CategoryScreenTab;
  onTabChange: (tab: CategoryScreenTab) => void;
  renderTab: (tab: CategoryScreenTab) => ReactNode;
  /** Without products there is no tab bar. The stores stay as they are when it comes. */
  hasProducts?: boolean;
}

export const ShopItemTabs = ({ tab, onTabChange, renderTab, hasProducts = true }: Props) => {
  const { width } = useWindowDimensions();
  const routes = shopItemTabRoutes().filter(({ key }) => hasProducts || key === 'stores');
  return (
    <TabView
      initialLayout={{ width }}
      navigationState={{ index: routes.findIndex(({ key }) => key === tab), routes }}
      onIndexChange={index => onTabChange(routes[index].key)}
      renderTabBar={props => (
        <View style={[s.mh3, s.mb2]}>
          <LMTabSelector {...props} tabs={routes} />
        </View>
      )}
      renderScene={({ route }) => renderTab(route.key)}
      swipeEnabled={hasProducts}
    />
  );
};
