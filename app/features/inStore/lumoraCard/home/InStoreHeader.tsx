import { memo } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { sizes } from '#/core/styles/tachyons';
import { AvailableToSpend } from '#/features/account/creditLimit/availableToSpend/AvailableToSpend';
import { CardNotSetup } from '#/features/account/creditLimit/availableToSpend/CardNotSetup';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '#/features/rewards/membership/activeMemberSelectors';
import { openCardSetUp } from '../openCardSetUp';

/** How far the sheet's handle and rounded edge reach into the header. */
export const SHEET_OVERLAP = 25;

interface Props {
  isCardAdded: boolean;
  loading: boolean;
  setTipPosition: (point: { x: number; y: number }) => void;
}

const openCheckout = () => {
  amplitudeClient.logEventWithProps(analyticsEventNames.READY_TO_PAY_CARD_CLICK, {
    context: 'instore-tab-home',
  });
  NavigationService.navigate('lumoraCardInStoreCheckout');
};

export const InStoreHeader = memo(function InStoreHeader({
  isCardAdded,
  loading,
  setTipPosition,
}: Props) {
  const isActiveMember = useAppSelector(getShouldShowMemberActive);
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  const store = useAppStore();

  const setUpCard = () => {
    amplitudeClient.logEvent(analyticsEventNames.CARD_SETUP_CLICK);
    openCardSetUp(store.getState());
  };

  return isCardAdded ? (
    <AvailableToSpend
      isActiveMember={isActiveMember}
      loading={loading}
      onPressPayButton={openCheckout}
      overlapHeight={-SHEET_OVERLAP / 2}
      setTipPosition={setTipPosition}
      // Keeps the sheet's handle off the card's lettering.
      style={{ paddingBottom: sizes.pa3 }}
    />
  ) : (
    <View style={{ paddingBottom: SHEET_OVERLAP + sizes.pa3 }}>
      <CardNotSetup
        activeLMCardName={activeLMCardName}
        isActiveMember={isActiveMember}
        loading={loading}
        onPressSetupCard={setUpCard}
      />
    </View>
  );
});
