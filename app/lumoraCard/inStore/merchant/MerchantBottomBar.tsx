/*
 * Draws the bar at the foot of a store's page, which leads either to paying or to setting up the
 * card. Whether the card is in a wallet or on a watch decides both what is drawn and which amount
 * is loaded. Paying is left to the parent through onPayPressed, while the set-up is opened from
 * here.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '../../../analytics/eventNames';
import { amplitudeClient } from '../../../analytics/facade';
import { AvailableToSpend } from '../../../creditLimit/availableToSpend/AvailableToSpend';
import { CardNotSetup } from '../../../creditLimit/availableToSpend/CardNotSetup';
import { NavigationService } from '../../../navigation/NavigationService';
import { useAppSelector } from '../../../state/hooks';
import { s, sizes } from '../../../styles/tachyons';
import { getIsLumoraCardAdded } from '../../selectors';
import { useLoadAmountToSpend } from './useLoadAmountToSpend';

interface Props {
  isLoading: boolean;
  onPayPressed: () => void;
}

const shadow: ViewStyle = { boxShadow: '0 8px 32px rgba(0, 0, 0, 0.08)' };

const onPressSetupCard = () => {
  amplitudeClient.logEvent(analyticsEventNames.CARD_SETUP_CLICK);
  NavigationService.navigate('lumoraCardAddToWallet');
};

export const MerchantBottomBar = ({ isLoading, onPayPressed }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  // The hook stands on the left of the || on purpose: with isLoading first, a true value would
  // skip the call and break React's order of hooks. The bar waits for both the amount and the
  // parent's own loading.
  const loading = useLoadAmountToSpend(isCardAdded).isLoading || isLoading;
  // The paddingBottom adds the device's inset to the usual padding and overrides the bottom half
  // of s.pv1. With an inset of 34 it is 34 + sizes.pv1; with 0 just sizes.pv1.
  return (
    <View
      style={[
        s.w_100,
        s.ph3,
        s.pv1,
        s.bg_white,
        s.br4,
        s.br__top,
        shadow,
        { paddingBottom: bottom + sizes.pv1 },
      ]}
      testID="merchantBottomBar"
    >
      {isCardAdded ? (
        <AvailableToSpend displayInNav loading={loading} onPressPayButton={onPayPressed} />
      ) : (
        <CardNotSetup
          activeLMCardName=""
          displayInNav
          loading={loading}
          onPressSetupCard={onPressSetupCard}
        />
      )}
    </View>
  );
};
