import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { TAB_BAR_HEIGHT } from '#/core/navigation/tabBarHeight';
import { setTabShown } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getAvailableTabs } from '#/features/account/consumer/tabSelectors';
import { BottomBar } from '#/features/shopping/favorites/bottomBar/BottomBar';
import { LMTabIconWithLabel } from './LMTabIconWithLabel';
import { tabBarOnPress } from './tabBarOnPress';
import { tabLayout, tabsLayout } from './tabLayouts';
import { type TabEntry, tabList } from './tabList';
import { useStoredTabs } from './useStoredTabs';
import { shownTabBar } from './withTabBarDisplay';

const Tab = createBottomTabNavigator();

const getTabIcon = ({ icon, channels }: TabEntry, label: string) =>
  function TabIcon({ focused }: { focused: boolean }) {
    return (
      <LMTabIconWithLabel
        name={icon}
        focused={focused}
        label={label}
        notificationChannels={channels}
      />
    );
  };

const screenOptions: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarShowLabel: false,
  tabBarStyle: shownTabBar,
  // On iOS it lies under the keyboard.
  tabBarHideOnKeyboard: isAndroid,
  // The icon holds its label, so that it takes the whole tab.
  tabBarIconStyle: { width: '100%', height: '100%' },
};

const drawTabBar = (props: BottomTabBarProps) => (
  <BottomBar.PrimaryWrapper>
    <BottomTabBar {...props} style={{ height: TAB_BAR_HEIGHT + props.insets.bottom }} />
  </BottomBar.PrimaryWrapper>
);

export const AppBottomTabs = ({ navigation }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const available = useAppSelector(getAvailableTabs);
  useStoredTabs(available);

  useEffect(() => {
    navigation.setParams({ title: t('tabBar.shop') });
  }, [navigation]);

  useEffect(() => {
    dispatch(navigateToRouteRoutine.trigger({ route: 'tabRoot' }));
  }, [dispatch]);

  useFocusEffect(
    useCallback(() => {
      dispatch(setTabShown(true));
      return () => {
        dispatch(setTabShown(false));
      };
    }, [dispatch]),
  );

  return (
    <Tab.Navigator
      layout={tabsLayout}
      screenLayout={tabLayout}
      screenOptions={screenOptions}
      tabBar={drawTabBar}
    >
      {tabList
        .filter(({ name }) => available.includes(name))
        .map(tab => {
          const { name, icon, analyticsName, pressName, content } = tab;
          const label = tab.getLabel();
          return (
            <Tab.Screen
              key={name}
              name={name}
              component={content}
              listeners={props => ({
                tabPress: () => tabBarOnPress(pressName, analyticsName, label)(props.navigation),
              })}
              options={{
                // Links wait for the shop, whichever tab is on show.
                lazy: name !== 'stores',
                tabBarAccessibilityLabel: label,
                tabBarButtonTestID: icon,
                tabBarIcon: getTabIcon(tab, label),
              }}
            />
          );
        })}
    </Tab.Navigator>
  );
};
