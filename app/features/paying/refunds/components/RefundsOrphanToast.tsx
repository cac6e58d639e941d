/*
 * Shows a card toast while the store holds unmatched refunds, and starts the matching flow from
 * its button. Visibility follows the refund list in the store, so the toast goes once a fresh list
 * comes back empty. The card's content reports its height to the parent, if the parent asks for
 * it.
 */
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getLogOrphanedRefundEvents } from '#/core/featureFlags/selectors';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCardToast } from '#/core/sharedComponents/panels/LMCardToast';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { navigateToOrphanedRefund } from '../actions';
import { getShouldShowOrphanRefunds } from '../selectors';

interface Props {
  /**
   * Gets the height of the inner view, measured without its bottom margin, so `bottomInset` isn't
   * counted in it.
   */
  setRefundToastHeight?: (height: number) => void;
  /** Where no tab bar keeps it clear of the phone's lower edge. */
  bottomInset?: number;
}

/** Rises while a refund waits to be matched to its order. */
export const RefundsOrphanToast = ({ setRefundToastHeight, bottomInset }: Props) => {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(getShouldShowOrphanRefunds);
  const isLogging = useAppSelector(getLogOrphanedRefundEvents);

  // Doesn't choose a screen itself: the saga behind the action opens the refund picker, or goes
  // straight to the orders when a single refund is held.
  const completeRefund = () => {
    // The flag governs the analytics event alone; navigation goes ahead either way.
    if (isLogging) {
      amplitudeClient.logEventWithProps('Pressed - Orphan Refund Toast - V2', {
        category: 'Instore',
      });
    }
    dispatch(navigateToOrphanedRefund());
  };

  return (
    <LMCardToast visible={isVisible}>
      <View
        onLayout={event => setRefundToastHeight?.(event.nativeEvent.layout.height)}
        style={{ marginBottom: bottomInset }}
      >
        <LMText I18nId="orders.refunds.orphan.toast.title" style={[s.f5, s.b, s.white]} />
        <LMText I18nId="orders.refunds.orphan.toast.text" style={[s.f6, s.white, s.mt1, s.mb3]} />
        <LMButton
          small
          semiRounded
          type="transparent"
          I18nId="orders.refunds.orphan.toast.cta"
          onPress={completeRefund}
        />
      </View>
    </LMCardToast>
  );
};
