import { SvgXml } from 'react-native-svg';

import {
  getShipmentTrackingEnabled,
  getShowPrivacyPolicyRowEnabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { MoneyBagBlack } from '#/core/icons/MoneyBagBlack';
import { PrivacyPolicyIcon } from '#/core/icons/PrivacyPolicyIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { usePinRow } from '#/features/inStore/lumoraCard/pin/usePinRow';
import {
  getCashbackOptInStatus,
  getIsCashbackEnabled,
} from '#/features/rewards/cashback/selectors';
import { CASHBACK_STATUS } from '#/features/rewards/cashback/types';
import { logShipmentTrackingEvent } from '#/features/shopping/shipmentTracking/logShipmentTrackingEvent';
import { PACKAGE_ICON_RENDERING } from '#/features/shopping/shipmentTracking/renderings';
import type { ProfileRowItem } from './components/ProfileRow';
import { open, shownRows, useSharedRows } from './useSharedRows';

/** Among the rows that are shown, whichever they are. */
const PLACE_OF_THE_PACKAGES = 3;

const openPackages = () => {
  logShipmentTrackingEvent('Track Packages Clicked');
  NavigationService.navigate('shipmentTrackingScreen');
};

/** The back-end may still be at work on any other status. */
const SETTABLE: unknown[] = [
  CASHBACK_STATUS.NOT_ENROLLED,
  CASHBACK_STATUS.ENROLLED,
  CASHBACK_STATUS.OPTED_OUT,
];

const getIsCashbackSettable = (state: RootState) =>
  getIsCashbackEnabled(state) && SETTABLE.includes(getCashbackOptInStatus(state));

export const useSettingsRows = (): ProfileRowItem[] => {
  const shared = useSharedRows();
  const cardPin = usePinRow();
  const hasPrivacyPolicy = useAppSelector(getShowPrivacyPolicyRowEnabled);
  const hasPackages = useAppSelector(getShipmentTrackingEnabled);
  const hasInStoreOffers = useAppSelector(getIsCashbackSettable);

  const rows = shownRows([
    shared.details,
    { ...shared.payments, label: t('consumer.profileTab.paymentSettings') },
    cardPin,
    shared.membership,
    shared.communication,
    {
      label: t('consumer.profileTab.inStoreOffersSettings'),
      icon: <MoneyBagBlack />,
      action: open('inStoreSettingsScreen'),
      isHidden: !hasInStoreOffers,
    },
    shared.login,
    shared.privacy,
    shared.legal,
    {
      label: t('consumer.profileTab.privacyPolicy'),
      icon: <PrivacyPolicyIcon />,
      action: open('privacyPolicy'),
      isHidden: !hasPrivacyPolicy,
    },
    shared.logout,
  ]);
  if (hasPackages) {
    rows.splice(PLACE_OF_THE_PACKAGES, 0, {
      label: t('consumer.profileTab.shipmentTracking'),
      icon: <SvgXml xml={PACKAGE_ICON_RENDERING} />,
      action: openPackages,
    });
  }
  return rows;
};
