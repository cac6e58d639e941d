import { useAppSelector } from '#/core/state/hooks';
import { getAffiliateOffersEnabled } from '../selectors';
import { ActiveOffersV1 } from './ActiveOffersV1';
import { LoyaltyActiveOffersScreenV2 } from './LoyaltyActiveOffersScreenV2';
import { OffersPage } from './OffersPage';
import { useOffersPage } from './useOffersPage';

/** The offers that a member has claimed, and those that are over. */
export const LoyaltyActiveOffersScreen = () => {
  const { isOn, leave, retry } = useOffersPage();
  const areDiscountsOn = useAppSelector(getAffiliateOffersEnabled);
  if (!isOn || retry) return <OffersPage onBack={leave} onRetry={retry} />;
  return areDiscountsOn ? (
    <LoyaltyActiveOffersScreenV2 onBack={leave} />
  ) : (
    <ActiveOffersV1 onBack={leave} />
  );
};
