import type { ComponentType } from 'react';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import type { TabPressName } from '#/core/navigation/actions';
import type { TabName } from '#/core/navigation/routeParams';
import { MyLumoraGuest } from '#/features/account/myLumora/components/MyLumoraGuest';
import type { NoticeChannel } from '#/features/account/notices/types';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { LumoraCardGuest } from '#/features/inStore/lumoraCard/components/LumoraCardGuest';
import { LoyaltyGuest } from '#/features/rewards/loyalty/components/LoyaltyGuest';
import { getIsGuest } from '#/features/service/device/selectors';
import { getScreen } from '../screens';
import { LumoraCardStack } from './LumoraCardStack';
import { MyLumoraStack } from './MyLumoraStack';
import { StoresTabStack } from './StoresTabStack';
import { withGuestView } from './withGuestView';
import { withTabBarDisplay } from './withTabBarDisplay';

export interface TabEntry {
  name: TabName;
  icon: string;
  getLabel: () => string;
  /** Notices on these channels put a dot on the tab. */
  channels: NoticeChannel[];
  analyticsName: string;
  pressName: TabPressName;
  content: ComponentType;
}

/** In their order on the tab bar. `getAvailableTabs` says which of them a consumer has. */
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
    getLabel: () => t('tabBar.myLumora', { appName: settings.appName }),
    channels: [],
    analyticsName: 'My Lumora',
    pressName: 'myLumoraTab',
    content: withTabBarDisplay(withGuestView(MyLumoraStack, MyLumoraGuest, getIsGuestModeActive)),
  },
];
