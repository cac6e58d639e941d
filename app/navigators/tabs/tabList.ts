/*
 * Describes the tabs of the bar: name, icon, label, notice channels, the names used for a press,
 * and the component shown. The components are put together from wrappers while the module loads:
 * withGuestView pairs a tab with its guest version and a selector, and withTabBarDisplay goes
 * around the result.
 */
import type { ComponentType } from 'react';

import { getIsGuestModeActive } from '../../auth/selectors';
import { settings } from '../../config/settings';
import { getIsGuest } from '../../device/selectors';
import { t } from '../../i18n/I18n';
import { LoyaltyGuest } from '../../loyalty/components/LoyaltyGuest';
import { LumoraCardGuest } from '../../lumoraCard/components/LumoraCardGuest';
import { MyLumoraGuest } from '../../myLumora/components/MyLumoraGuest';
import type { TabPressName } from '../../navigation/actions';
import type { TabName } from '../../navigation/routeParams';
import type { NoticeChannel } from '../../notices/types';
import { getScreen } from '../screens';
import { LumoraCardStack } from './LumoraCardStack';
import { MyLumoraStack } from './MyLumoraStack';
import { StoresTabStack } from './StoresTabStack';
import { withGuestView } from './withGuestView';
import { withTabBarDisplay } from './withTabBarDisplay';

export interface TabEntry {
  name: TabName;
  icon: string;
  /**
   * A function, so the text is looked up when the label is needed and not fixed while the module
   * loads.
   */
  getLabel: () => string;
  /** Notices on these channels put a dot on the tab. */
  channels: NoticeChannel[];
  /**
   * Plain text rather than a translation, so reports stay the same in each language.
   */
  analyticsName: string;
  /**
   * Differs from name for the first tab: 'stores' is pressed as 'shopDirectory'.
   */
  pressName: TabPressName;
  /**
   * Made once with the list, so React sees the same component type on each render and keeps the
   * tab mounted. Orders and loyalty call their screen getter right here, at load time, as the
   * wrappers take a component and not a getter.
   */
  content: ComponentType;
}

/** In their order on the tab bar. */
export const tabList: TabEntry[] = [
  {
    name: 'stores',
    icon: 'shopDirectoryTab',
    getLabel: () => t('tabBar.shop'),
    channels: [],
    analyticsName: 'Store Directory',
    pressName: 'shopDirectory',
    content: withTabBarDisplay(StoresTabStack),
  },
  {
    name: 'ordersManagement',
    icon: 'ordersTab',
    getLabel: () => t('tabBar.orders'),
    channels: [],
    analyticsName: 'Orders',
    pressName: 'ordersManagement',
    content: withTabBarDisplay(getScreen('ordersManagement')()),
  },
  {
    name: 'walletTab',
    icon: 'walletTab',
    getLabel: () => t('tabBar.inStore'),
    channels: ['in-store'],
    analyticsName: 'Card',
    pressName: 'walletTab',
    content: withTabBarDisplay(
      withGuestView(LumoraCardStack, LumoraCardGuest, getIsGuestModeActive),
    ),
  },
  {
    name: 'loyalty',
    icon: 'loyaltyTab',
    getLabel: () => t('tabBar.rewards'),
    channels: ['loyalty'],
    analyticsName: 'Loyalty',
    pressName: 'loyalty',
    content: withTabBarDisplay(withGuestView(getScreen('loyalty')(), LoyaltyGuest, getIsGuest)),
  },
  {
    name: 'myLumoraTab',
    icon: 'myLumoraTab',
    // The app's name comes from the settings and is filled into the translated text.
    getLabel: () => t('tabBar.myLumora', { appName: settings.appName }),
    channels: [],
    analyticsName: 'My Lumora',
    pressName: 'myLumoraTab',
    content: withTabBarDisplay(withGuestView(MyLumoraStack, MyLumoraGuest, getIsGuestModeActive)),
  },
];
