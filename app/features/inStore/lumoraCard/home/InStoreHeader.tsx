import { memo } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getIsIDVInStoreEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { sizes } from '#/core/styles/tachyons';
import { AvailableToSpend } from '#/features/account/creditLimit/availableToSpend/AvailableToSpend';
import { CardNotSetup } from '#/features/account/creditLimit/availableToSpend/CardNotSetup';
import { getUsInStoreIDStatus } from '#/features/comingIn/idCheck/selectors';
import { CHECK_IDV_REQUEST } from '#/features/comingIn/idv/actions';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '#/features/rewards/membership/activeMemberSelectors';

/** How far the sheet's handle and rounded edge reach into the header. */
export const SHEET_OVERLAP = 25;

interface Props {
  isCardAdded: boolean;
  loading: boolean;
  setTipPosition: (point: { x: number; y: number }) => void;
}

const getIsInStoreIdRequired = (state: RootState) =>
  getIsIDVInStoreEnabled(state) && getUsInStoreIDStatus(state) === 'NOT_VERIFIED';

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
  const isIdRequired = useAppSelector(getIsInStoreIdRequired);

  const setUpCard = () => {
    amplitudeClient.logEvent(analyticsEventNames.CARD_SETUP_CLICK);
    if (isIdRequired) {
      NavigationService.navigate('idvConfirmInfo', {
        isLoadingAction: CHECK_IDV_REQUEST,
        idvContext: 'IN-STORE',
      });
    } else {
      NavigationService.navigate('lumoraCardAddToWallet');
    }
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
