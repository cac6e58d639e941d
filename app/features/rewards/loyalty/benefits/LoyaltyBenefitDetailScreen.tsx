import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { isRecord } from '#/core/helpers/foreignValues';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { getLoyaltyStatus } from '../actions';
import { getPointsToTier } from '../giftCards/eligibility';
import { LoyaltyGiftCardSection } from '../giftCards/LoyaltyGiftCardSection';
import { getTierTitle } from '../giftCards/tierTitle';
import { getNextTiersGiftCards } from '../offers/selectors';
import * as selectors from '../selectors';
import type { LoyaltyTier, LoyaltyTierBenefit } from '../types';
import { BenefitDetailLoading } from './BenefitDetailLoading';
import { LoyaltyNPUFSwitcher } from './LoyaltyNPUFSwitcher';

interface Props {
  benefit?: LoyaltyTierBenefit;
  /** Without blanks, as a link names one. */
  benefitTitle?: string;
  unlocked?: boolean;
  /** The benefit's own. */
  benefitTier?: LoyaltyTier;
}

/** Of a tier that has yet to be reached: what it takes, and the gift cards from that tier on. */
const useTierGiftCards = (benefitTier?: LoyaltyTier) => {
  const tiers = useAppSelector(selectors.getLoyaltyTiers);
  const nextTiers = useAppSelector(selectors.getNextTiers);
  const points = useAppSelector(selectors.getCurrentPoints);
  const { nextTiersGiftCards } = useAppSelector(getNextTiersGiftCards);
  const name = benefitTier?.tierName ?? '';
  const first = nextTiers.findIndex(({ tierId }) => tierId === benefitTier?.tierId);
  return {
    title: getTierTitle(getPointsToTier(name, tiers, points), name).join(' '),
    tiersToShow: nextTiers.slice(Math.max(first, 0)).map(({ tierName }) => tierName),
    hasCards: nextTiersGiftCards.length > 0,
  };
};

const ActionButton = ({ benefit }: { benefit: LoyaltyTierBenefit }) => {
  const currentTierId = useAppSelector(selectors.getCurrentTier)?.tierId;
  const { title, actionLink: url, actionTitle } = benefit;
  if (!url) return null;
  const open = () => {
    amplitudeClient.logEventWithProps('Loyalty - Benefit Action - Pressed', {
      currentTierId,
      title,
      url,
      screenContext: 'leafPage',
    });
    openLinkingURL({ url });
  };
  return (
    <LMButton semiRounded type="primary-dark" onPress={open} style={[s.mh3, s.mt3]}>
      {actionTitle ?? ''}
    </LMButton>
  );
};

const BenefitPage = ({
  benefit,
  hasTierGiftCards,
  benefitTier,
}: {
  benefit: LoyaltyTierBenefit;
  hasTierGiftCards: boolean;
  benefitTier?: LoyaltyTier;
}) => {
  const tierGiftCards = useTierGiftCards(benefitTier);
  return (
    <ScrollView contentContainerStyle={styles.page} testID="loyaltyBenefitDetail">
      <View style={s.mh3}>
        <LMText accessibilityRole="header" style={[s.f1, s.b, s.mb3]}>
          {hasTierGiftCards ? tierGiftCards.title : benefit.title}
        </LMText>
        {(benefit.contents ?? []).map((html, index) => (
          <LMHtmlText key={index} html={html} fontSize={sizes.f5} lineHeight={s.lh_f5} />
        ))}
        {benefit.npufBenefit ? <LoyaltyNPUFSwitcher /> : null}
      </View>
      <View style={s.mv3}>
        {hasTierGiftCards && tierGiftCards.hasCards ? (
          <LoyaltyGiftCardSection
            autoScroll
            hideHeader
            screenContext="Nuvra Hub"
            tiersToShow={tierGiftCards.tiersToShow}
          />
        ) : null}
        <ActionButton benefit={benefit} />
      </View>
    </ScrollView>
  );
};

/** What one benefit of a tier is. A benefit that isn't found leads to the list of them. */
export const LoyaltyBenefitDetailScreen = (props: Props) => {
  const { benefitTitle, unlocked, benefitTier } = props;
  const dispatch = useAppDispatch();
  const { errorMessage, isFetching, hasDoneFirstFetch } = useAppSelector(
    selectors.getLoyaltyStatus,
  );
  const isTiered = useAppSelector(selectors.getGiftCardTieringEnabled);
  const found = useAppSelector(state => selectors.getBenefitByTitle(state)(benefitTitle));
  // A link can only give a text here.
  const given = isRecord(props.benefit) ? props.benefit : undefined;
  const benefit = given ?? found;

  const isMissing = hasDoneFirstFetch && !isFetching && !errorMessage && !benefit;
  const showBenefits = useEffectEvent(() =>
    NavigationService.navigate('loyalty', { scrollTo: 'benefits' }),
  );
  useEffect(() => {
    if (isMissing) showBenefits();
  }, [isMissing]);

  if (errorMessage) {
    return (
      <View style={[s.flx_i, s.jcc, s.bg_white]}>
        <LMDefaultErrorCard onPress={() => dispatch(getLoyaltyStatus())} />
      </View>
    );
  }
  const isReady = hasDoneFirstFetch && !isFetching && benefit;
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white]}>
      <View style={s.aifs}>
        <LMBackButton color={palette.black} onPress={() => NavigationService.navigate('loyalty')} />
      </View>
      {isReady ? (
        <BenefitPage
          benefit={benefit}
          benefitTier={benefitTier}
          hasTierGiftCards={isTiered && unlocked !== true && given?.benefitType === 'giftCard'}
        />
      ) : (
        <BenefitDetailLoading />
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({ page: { flexGrow: 1, justifyContent: 'space-between' } });
