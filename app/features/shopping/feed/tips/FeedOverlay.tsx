import { logCardAmplitudeEvent } from '#/core/analytics/actions';
import { getLumoraCardEnabled, getOrphanedRefundEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { RefundsOrphanToast } from '#/features/paying/refunds/components/RefundsOrphanToast';
import { getShouldShowOrphanRefunds } from '#/features/paying/refunds/selectors';
import { getInStorePromo } from '#/features/rewards/promoEvents/selectors';
import { getIsIntroTipDue } from '#/features/shopping/favorites/selectors';
import { InStoreLMCardTooltip } from './InStoreLMCardTooltip';
import { InStorePromoTooltip } from './InStorePromoTooltip';
import { TipLayer } from './TipLayer';
import { useCardPrompt } from './useCardPrompt';

/** At most one notice floats over the feed. Tips wait for the one at the header's heart. */
export const FeedOverlay = () => {
  const dispatch = useAppDispatch();
  const shouldShowOrphanRefunds = useAppSelector(getShouldShowOrphanRefunds);
  const isOrphanedRefundEnabled = useAppSelector(getOrphanedRefundEnabled);
  const isLumoraCardEnabled = useAppSelector(getLumoraCardEnabled);
  const inStorePromo = useAppSelector(getInStorePromo);
  const isIntroTipDue = useAppSelector(getIsIntroTipDue);
  const cardPrompt = useCardPrompt();

  if (shouldShowOrphanRefunds && isOrphanedRefundEnabled) return <RefundsOrphanToast />;
  const hasCardTip = isLumoraCardEnabled && !cardPrompt.isSeen;
  if (isIntroTipDue || (!hasCardTip && !inStorePromo)) return null;

  return (
    <TipLayer>
      {hasCardTip ? (
        <InStoreLMCardTooltip
          onCardCTAPress={cardPrompt.markSeen}
          logCardEvent={name => dispatch(logCardAmplitudeEvent(name, { category: 'Instore' }))}
        />
      ) : (
        <InStorePromoTooltip inStorePromo={inStorePromo} />
      )}
    </TipLayer>
  );
};
