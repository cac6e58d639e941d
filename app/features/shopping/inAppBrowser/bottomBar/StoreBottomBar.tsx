import type { ReactNode } from 'react';
import { View } from 'react-native';

import {
  getIsLoyaltyPointsAppBrowserEnabled,
  getLumoraCardEnabled,
  getOtbInApBrowserEnabled,
} from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LoyaltyInAppBrowserButtonV2 } from '#/features/rewards/loyalty/inAppBrowser/LoyaltyInAppBrowserButtonV2';
import { LoyaltyInAppBrowserOffersButton } from '#/features/rewards/loyalty/inAppBrowser/LoyaltyInAppBrowserOffersButton';
import { getIsGuest } from '#/features/service/device/selectors';
import { getStoreByStoreId } from '#/features/shopping/stores/selectors';
import { InAppBrowserBottomBar } from '../chrome/InAppBrowserBottomBar';
import { AvailableToSpend } from './AvailableToSpend';
import { GuestInfoButton } from './GuestInfoButton';
import { InStoreEntry } from './InStoreEntry';
import { PayBetterChip } from './PayBetterChip';

interface Props {
  /** Without one the bar is empty. */
  storeId?: string | number;
  heart?: ReactNode;
  /** Opens the sheet of the rewards, or the guest's. */
  onLoyaltyPress: () => void;
}

export const StoreBottomBar = ({ storeId, heart, onLoyaltyPress }: Props) => {
  const isGuest = useAppSelector(getIsGuest);
  const hasPointsButton = useAppSelector(getIsLoyaltyPointsAppBrowserEnabled);
  const showsLimit = useAppSelector(getOtbInApBrowserEnabled) && !isGuest;
  const paysInStore = useAppSelector(getLumoraCardEnabled) && !isGuest;
  const store = useAppSelector(getStoreByStoreId(String(storeId)));
  if (!storeId) return <InAppBrowserBottomBar />;

  const renderLoyaltyCell = () => {
    if (isGuest) return <GuestInfoButton onPress={onLoyaltyPress} />;
    const Button = hasPointsButton ? LoyaltyInAppBrowserButtonV2 : LoyaltyInAppBrowserOffersButton;
    return <Button shopId={Number(storeId) || 0} onPress={onLoyaltyPress} />;
  };
  const renderAvailableToSpend = () => (showsLimit ? <AvailableToSpend /> : <PayBetterChip />);
  const renderInStoreAndFavorite = () => (
    <View style={[s.flx_row, s.aic, { gap: 10 }]}>
      {paysInStore && store?.hasLocations ? <InStoreEntry store={store} /> : null}
      {heart}
    </View>
  );

  return (
    <InAppBrowserBottomBar
      leftContent={renderLoyaltyCell()}
      centerContent={renderAvailableToSpend()}
      rightContent={renderInStoreAndFavorite()}
      style={s.ph3}
    />
  );
};
