/*
 * Fills the bar under a store's page with three cells that depend on who is looking. A guest gets
 * the info button on the left and the chip in the centre; a signed-in consumer gets no left cell,
 * and the spending limit in the centre if its flag is on. The right cell holds the in-store entry,
 * which needs the card flag and a store with locations, and the heart that the caller passes in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getIsGuest } from '../../device/selectors';
import { getLumoraCardEnabled, getOtbInApBrowserEnabled } from '../../featureFlags/selectors';
import { useAppSelector } from '../../state/hooks';
import { getStoreByStoreId } from '../../stores/selectors';
import { s } from '../../styles/tachyons';
import { InAppBrowserBottomBar } from '../chrome/InAppBrowserBottomBar';
import { AvailableToSpend } from './AvailableToSpend';
import { GuestInfoButton } from './GuestInfoButton';
import { InStoreEntry } from './InStoreEntry';
import { PayBetterChip } from './PayBetterChip';

interface Props {
  /** Without one the bar is empty. */
  storeId?: string | number;
  heart?: ReactNode;
  onGuestInfoPress: () => void;
}

export const StoreBottomBar = ({ storeId, heart, onGuestInfoPress }: Props) => {
  const isGuest = useAppSelector(getIsGuest);
  // The hook stands before the && so that it runs for guests too; the other way round the number
  // of hooks would change with isGuest.
  const showsLimit = useAppSelector(getOtbInApBrowserEnabled) && !isGuest;
  const paysInStore = useAppSelector(getLumoraCardEnabled) && !isGuest;
  const store = useAppSelector(getStoreByStoreId(String(storeId)));
  // Must stay below the hooks. A storeId of 0 or '' also counts as none.
  if (!storeId) return <InAppBrowserBottomBar />;

  const renderLoyaltyCell = () => (isGuest ? <GuestInfoButton onPress={onGuestInfoPress} /> : null);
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
