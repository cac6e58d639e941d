/*
 * Builds the press handler of a tab in two steps: the tab's fixed names first, then the navigation
 * object at the press. It sets the title on the parent navigator, reports the press and dispatches
 * the tab action, in that order.
 */
import { postBottomTabPressedEvent } from '../../analytics/actions';
import { getIsEnrolled } from '../../loyalty/selectors';
import { resetTab, switchTab, type TabPressName } from '../../navigation/actions';
import { getNotificationsCountByChannels } from '../../notices/selectors';
import { getStore } from '../../state/storeHolder';

interface TabNavigation {
  isFocused: () => boolean;
  getParent: () => { setParams: (params: object) => void } | undefined;
}

/** The tab navigator then switches by itself, or returns the tab to its first screen. */
export const tabBarOnPress =
  (pressName: TabPressName, analyticsName: string, title: string) =>
  (navigation: TabNavigation) => {
    navigation.getParent()?.setParams({ title });
    const store = getStore();
    // Read before the dispatches, so the loyalty fields describe the moment of the press.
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
    // Pressing the tab already in view resets it; another tab is switched to.
    store.dispatch(navigation.isFocused() ? resetTab(pressName) : switchTab(pressName));
  };
