import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMBackButton } from '../../sharedComponents/buttons/LMBackButton';
import { LMDefaultErrorCard } from '../../sharedComponents/containers/LMDefaultErrorCard';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import type { ShareContext } from '../sharing/offerLinks';
import { OffersShareButton } from '../sharing/OffersShareButton';

interface Props {
  onBack: () => void;
  /** With one, the page can be shared. */
  shareContext?: ShareContext;
  /** After a failure. */
  onRetry?: () => void;
  children?: ReactNode;
}

// The tip under the share button covers the top of the page.
const above = { zIndex: 1 };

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
      {onRetry ? <LMDefaultErrorCard onPress={onRetry} /> : children}
    </View>
  );
};
