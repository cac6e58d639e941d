import { postBottomTabPressedEvent } from '#/core/analytics/actions';
import { resetTab, switchTab, type TabPressName } from '#/core/navigation/actions';
import { getStore } from '#/core/state/storeHolder';
import { getNotificationsCountByChannels } from '#/features/account/notices/selectors';
import { getIsEnrolled } from '#/features/rewards/loyalty/selectors';

interface TabNavigation {
  isFocused: () => boolean;
  getParent: () => { setParams: (params: object) => void } | undefined;
}

/** The tab navigator then switches by itself, or returns the tab to its first screen. */
export const tabBarOnPress =
  (pressName: TabPressName, analyticsName: string, title: string) =>
  (navigation: TabNavigation) => {
    // A tab that a link named here would come back with any change of these params.
    navigation.getParent()?.setParams({ title, screen: undefined });
    const store = getStore();
    const state = store.getState();
    store.dispatch(
      postBottomTabPressedEvent({
        tabName: analyticsName,
        ...(pressName === 'loyalty' && {
          loyaltyEnrolled: getIsEnrolled(state),
          notificationDot: getNotificationsCountByChannels(['loyalty'])(state) > 0,
        }),
      }),
    );
    store.dispatch(navigation.isFocused() ? resetTab(pressName) : switchTab(pressName));
  };
