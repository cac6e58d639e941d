import { useEffect } from 'react';

import { getIsLoyaltyGPCEnabled } from '#/core/featureFlags/selectors';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getLoyaltyGPC } from '../actions';
import { getIsHeldoutFromGroupPointChallenges } from '../selectors';
import { LoyaltyJoinGPCSection } from './components/LoyaltyJoinGPCSection';
import { LoyaltyMyGPCSection } from './components/LoyaltyMyGPCSection';

interface Props {
  /** Where it stands: "hub" or "shopTab". */
  screenContext: string;
}

/** The consumer's team challenges, and those that can be joined. */
export const LoyaltyGPCContainer = ({ screenContext }: Props) => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getIsLoyaltyGPCEnabled);
  const isHeldOut = useAppSelector(getIsHeldoutFromGroupPointChallenges);
  useEffect(() => {
    dispatch(getLoyaltyGPC());
  }, [dispatch]);

  if (!isEnabled || isHeldOut) return null;
  return (
    <>
      <LoyaltyMyGPCSection screenContext={screenContext} />
      <LoyaltyJoinGPCSection screenContext={screenContext} />
    </>
  );
};
