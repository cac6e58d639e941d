import { View } from 'react-native';

import { logCardAmplitudeEvent } from '#/core/analytics/actions';
import { getLumoraCardEnabled, getOrphanedRefundEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { RefundsOrphanToast } from '#/features/paying/refunds/components/RefundsOrphanToast';
import { getShouldShowOrphanRefunds } from '#/features/paying/refunds/selectors';
import { getInStorePromo } from '#/features/rewards/promoEvents/selectors';
import { InStoreLMCardTooltip } from './InStoreLMCardTooltip';
import { InStorePromoTooltip } from './InStorePromoTooltip';
import { useCardPrompt } from './useCardPrompt';

/** At most one notice floats over the feed. */
export const FeedOverlay = () => {
  const dispatch = useAppDispatch();
  const shouldShowOrphanRefunds = useAppSelector(getShouldShowOrphanRefunds);
  const isOrphanedRefundEnabled = useAppSelector(getOrphanedRefundEnabled);
  const isLumoraCardEnabled = useAppSelector(getLumoraCardEnabled);
  const inStorePromo = useAppSelector(getInStorePromo);
  const cardPrompt = useCardPrompt();

  if (shouldShowOrphanRefunds && isOrphanedRefundEnabled) return <RefundsOrphanToast />;
  const hasCardTip = isLumoraCardEnabled && !cardPrompt.isSeen;
  if (!hasCardTip && !inStorePromo) return null;

  return (
    <View pointerEvents="box-none" style={[s.absolute_fill, s.jcfe]}>
      {hasCardTip ? (
        <InStoreLMCardTooltip
          onCardCTAPress={cardPrompt.markSeen}
          logCardEvent={name => dispatch(logCardAmplitudeEvent(name, { category: 'Instore' }))}
        />
      ) : (
        <InStorePromoTooltip inStorePromo={inStorePromo} />
      )}
    </View>
  );
};
