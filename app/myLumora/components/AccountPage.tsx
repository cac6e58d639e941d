import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CarbonOffsetCard } from '../../carbonOffset/components/CarbonOffsetCard';
import { getCarbonOffsetEnabled } from '../../carbonOffset/selectors';
import { getPromoWalletEnabled, getReferralEnabled } from '../../featureFlags/selectors';
import { HelpSupportButton } from '../../helpCentre/components/HelpSupportButton';
import { useIsPainted } from '../../helpers/useIsPainted';
import { FirstSixtyDaysQuestAuTerms } from '../../loyalty/quest/FirstSixtyDaysQuestAuTerms';
import { getIsMembershipOffered } from '../../membership/activeMemberSelectors';
import { MembershipCard } from '../../membership/signUp/MembershipCard';
import { OrdersCard } from '../../orders/list/card/OrdersCard';
import { PromotionsCard } from '../../promoWallet/components/PromotionsCard';
import { ReferAFriendCard } from '../../referral/components/ReferAFriendCard';
import { useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';
import { Summary } from './Summary';

/** They scroll over the summary, which a scroll view lifts to 10 when it pins it. */
const cards = { zIndex: 11, gap: sizes.ma3 };

const summary = <Summary />;

/** The summary is painted first: the requests and the lower cards would hold it up. */
export const AccountPage = memo(function AccountPage() {
  const isPainted = useIsPainted();
  const isMembershipOffered = useAppSelector(getIsMembershipOffered);
  const hasReferral = useAppSelector(getReferralEnabled);
  const hasCarbonOffset = useAppSelector(getCarbonOffsetEnabled);
  const hasPromotions = useAppSelector(getPromoWalletEnabled);

  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_gray96]}>
      <ScrollView stickyHeaderIndices={[0]} contentContainerStyle={s.pb6}>
        <View>{summary}</View>
        <View style={[s.bg_gray96, cards]}>
          <OrdersCard mayLoad={isPainted} />
          {isPainted && isMembershipOffered ? <MembershipCard /> : null}
          {isPainted && hasReferral ? <ReferAFriendCard /> : null}
          {isPainted && hasCarbonOffset ? <CarbonOffsetCard /> : null}
          {isPainted && hasPromotions ? <PromotionsCard /> : null}
          <FirstSixtyDaysQuestAuTerms />
        </View>
      </ScrollView>
      <HelpSupportButton />
    </SafeAreaView>
  );
});
