import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type RouteProp,
  useNavigationState,
} from '@react-navigation/native';
import { type ComponentType, useLayoutEffect } from 'react';
import type { ViewStyle } from 'react-native';

import { getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';

export interface TabContentProps {
  headerShown?: boolean;
  isStandalone?: boolean;
}

interface Props extends TabContentProps {
  navigation: BottomTabNavigationProp<ParamListBase>;
  route?: RouteProp<ParamListBase>;
}

export const shownTabBar: ViewStyle = {
  borderTopWidth: 1,
  borderTopColor: palette.white,
};

/** Screens inside the tabs that leave the tab bar in sight. */
const getTabBarScreens = (hasMyLumoraTab: boolean) => [
  'storesNavigator',
  'categoryScreen',
  'productCollectionModal',
  'builderPage',
  'productCollectionListModal',
  'shopModalStack',
  'storefronts',
  'favorites',
  'favoriteProductWishlistDetail',
  'lumoraCardInStore',
  hasMyLumoraTab ? 'myLumoraScreen' : 'ordersManagement',
  'lumoraCardIncompatible',
  'lumoraCardTryAgainError',
];

/** Hides the tab bar while the tab shows one of its deeper screens. */
export const withTabBarDisplay = (Content: ComponentType<TabContentProps>): ComponentType => {
  const WithTabBarDisplay = (props: Props) => {
    const { navigation, route } = props;
    const hasMyLumoraTab = useAppSelector(getMyLumoraTabEnabled);
    // The `route` prop stays the same object while the stack inside it changes.
    const screen = useNavigationState(({ routes }) => {
      const tab = routes.find(({ key }) => key === route?.key);
      return tab && getFocusedRouteNameFromRoute(tab);
    });
    const isShown = !screen || getTabBarScreens(hasMyLumoraTab).includes(screen);

    // It begins in sight: each change of the options draws all tabs anew.
    useLayoutEffect(() => {
      if (!route || isShown) return undefined;
      navigation.setOptions({ tabBarStyle: { ...shownTabBar, display: 'none' } });
      return () => navigation.setOptions({ tabBarStyle: shownTabBar });
    }, [navigation, route, isShown]);

    return <Content {...props} />;
  };
  return WithTabBarDisplay as ComponentType;
};
