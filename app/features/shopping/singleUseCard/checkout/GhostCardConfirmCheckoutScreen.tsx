import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsTracker } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { MoneyText } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';
import { handleCardFailure } from '../errors';
import type { GhostCardMerchant } from '../merchant';
import { refreshBrowserSilently } from '../refreshBrowserSilently';
import type { SingleUseCardTokens } from '../types';
import { GhostCardScreenHeader } from './GhostCardScreenHeader';

interface Props {
  merchant: GhostCardMerchant;
  tokens: SingleUseCardTokens;
  requestedAmount: MoneyText;
}

const close = () => refreshBrowserSilently();

/** Asks the stack: a screen that was closed stays mounted while it slides out. */
const isConfirming = ({ token }: SingleUseCardTokens) =>
  NavigationService.openRoutes().some(
    ({ name, params }) =>
      name === 'ghostCardConfirmCheckout' && (params as Props).tokens.token === token,
  );

/** Fetches the card that was approved on the portal, and hands it to the browser. */
export const GhostCardConfirmCheckoutScreen = ({ merchant, tokens, requestedAmount }: Props) => {
  const [hasFailed, setHasFailed] = useState(false);

  const [confirm] = useActOnce(async () => {
    setHasFailed(false);
    try {
      const { data } = await mobileApiProxyClient.confirmSingleUseCard(tokens);
      // After a link or a sign-out, an open browser is another store's or somebody else's.
      if (!isConfirming(tokens)) return;
      refreshBrowserSilently({
        virtualCard: data.paymentDetails.virtualCard,
        virtualCardAmount: requestedAmount,
        tokens,
        // These belonged to an earlier card.
        orderPlaced: undefined,
        updateVirtualCardAmount: undefined,
      });
      analyticsTracker.trackEvent('single_use_payment_confirm_checkout', {
        merchantName: merchant.name,
      });
    } catch (error) {
      setHasFailed(true);
      handleCardFailure(error, 'confirm');
    }
  });
  const confirmOnOpening = useEffectEvent(confirm);
  useEffect(() => confirmOnOpening(), []);

  // A card is handed out once: leaving while it is on its way would lose it.
  useBackButton(hasFailed ? close : undefined);

  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      {hasFailed ? <GhostCardScreenHeader onClosePress={close} /> : null}
      <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
        {hasFailed ? (
          <>
            <LMErrorText I18nId="errors.default3" style={s.tc} />
            <LMBlueLink I18nId="sharedComponents.tryAgain" onPress={() => confirm()} style={s.f5} />
          </>
        ) : (
          <LMActivityIndicator />
        )}
      </View>
    </SafeAreaView>
  );
};
