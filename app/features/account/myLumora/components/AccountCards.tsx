import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getPromoWalletEnabled, getReferralEnabled } from '#/core/featureFlags/selectors';
import { useIsPainted } from '#/core/helpers/useIsPainted';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { OrdersCard } from '#/features/paying/orders/list/accountTab/OrdersCard';
import { CarbonOffsetCard } from '#/features/rewards/carbonOffset/components/CarbonOffsetCard';
import { getCarbonOffsetEnabled } from '#/features/rewards/carbonOffset/selectors';
import { FirstSixtyDaysQuestAuTerms } from '#/features/rewards/loyalty/quest/FirstSixtyDaysQuestAuTerms';
import { getIsMembershipOffered } from '#/features/rewards/membership/selectors';
import { MembershipCard } from '#/features/rewards/membership/signUp/MembershipCard';
import { PromotionsCard } from '#/features/rewards/promoWallet/components/PromotionsCard';
import { ReferAFriendCard } from '#/features/rewards/referral/components/ReferAFriendCard';
import { HelpSupportButton } from '#/features/service/helpCentre/components/HelpSupportButton';
import { Summary } from './Summary';

/** They scroll over the summary, which a scroll view lifts to 10 when it pins it. */
const cards = { zIndex: 11, gap: sizes.ma3 };

const summary = <Summary />;

/** The summary is painted first: the requests and the lower cards would hold it up. */
export const AccountCards = memo(function AccountCards() {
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
