/*
 * Draws the bar at the bottom of the merchant page: the amount to spend with a pay button when the
 * card is added, otherwise a prompt to set the card up. Its loading state joins the page's own
 * with that of the spending amount.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { AvailableToSpend } from '#/features/account/creditLimit/availableToSpend/AvailableToSpend';
import { CardNotSetup } from '#/features/account/creditLimit/availableToSpend/CardNotSetup';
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
  // The hook must stay on the left of ||. On the right it would be skipped while the page is
  // loading, and React requires the same hooks in each render.
  const loading = useLoadAmountToSpend(isCardAdded).isLoading || isLoading;
  // The bottom padding comes last in the style list, so it replaces the vertical padding on that
  // side with the same amount plus the safe area inset.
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
