import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getLoyaltyStatus } from '../actions';
import { getHasLoyaltyFailed, getIsLoyaltyEnabled, getMayBeInLoyalty } from '../selectors';
import type { ShareContext } from '../sharing/offerLinks';
import { OffersShareButton } from '../sharing/OffersShareButton';
import { OffersGridLoading } from './OffersGrid';

interface Props {
  onBack: () => void;
  /** With one, the page can be shared. */
  shareContext?: ShareContext;
  /** After a failure. */
  onRetry?: () => void;
  /** Left out where the program is off. */
  children?: ReactNode;
}

// The tip under the share button covers the top of the page.
const above = { zIndex: 1 };

/** The program may count as off only because its status hasn't come. */
const ProgramStatus = () => {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(state => getIsLoyaltyEnabled(state) || !getMayBeInLoyalty(state));
  const hasFailed = useAppSelector(getHasLoyaltyFailed);
  if (isKnown) return null;
  return hasFailed ? (
    <LMDefaultErrorCard onPress={() => dispatch(getLoyaltyStatus())} />
  ) : (
    <OffersGridLoading count={2} />
  );
};

export const OffersPage = ({ onBack, shareContext, onRetry, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      style={[s.flx_i, s.bg_white, { paddingTop: top, paddingBottom: bottom }]}
      testID="loyaltyOffersPage"
    >
      <View style={[s.flx_row, s.aic, s.jcsb, above]}>
        <LMBackButton color={palette.black} onPress={onBack} />
        {shareContext ? <OffersShareButton context={shareContext} /> : null}
      </View>
      {onRetry ? <LMDefaultErrorCard onPress={onRetry} /> : (children ?? <ProgramStatus />)}
    </View>
  );
};
