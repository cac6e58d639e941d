/*
 * Puts together the rewards hub: a pinned header, the white content with cashback, offers, gift
 * cards and benefits, the black bonus points and, for those who can join, a panel over the foot.
 * Two chained paint flags let the lower parts in step by step, and the second one is also handed
 * to the hook that loads data. Refs from useScrollToSection mark the sections that scrollTo can
 * name. When loyalty is disabled, a back button is all that is drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useIsPainted } from '#/core/helpers/useIsPainted';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMAccountDeactivatedNotification } from '#/features/account/consumer/components/LMAccountDeactivatedNotification';
import { getIsAccountSelfDeactivated } from '#/features/account/consumer/selectors';
import { LoyaltyGPCContainer } from '../challenges/LoyaltyGPCContainer';
import { LoyaltyGiftCardSection } from '../giftCards/LoyaltyGiftCardSection';
import { LoyaltyOfferSections } from '../offers/LoyaltyOfferSections';
import { getIsEnrolled, getIsLocked, getIsLoyaltyEnabled, getLoyaltyStatus } from '../selectors';
import { HubCashback } from './HubCashback';
import { HubHeader } from './HubHeader';
import { LoyaltyBonusPointsSection } from './LoyaltyBonusPointsSection';
import { LoyaltyFixedOptInSection } from './LoyaltyFixedOptInSection';
import { LoyaltyTierBenefitsSection } from './LoyaltyTierBenefitsSection';
import { useDueScreens } from './useDueScreens';
import { useHubLoads } from './useHubLoads';
import { useScrollToSection } from './useScrollToSection';

interface Props {
  /** "offers", "giftCards", "benefits" or "bonusPoints". */
  scrollTo?: string;
  /**
   * Just its truthiness counts; the screen turns it into a boolean.
   */
  reloadOffers?: unknown;
}

/**
 * Child indices of the scroll view. HubHeader must stay the first child, or something else gets
 * pinned.
 */
const PINNED = [0];

/**
 * Stays false during a fetch and after an error, so the panel does not ask someone to join while
 * the enrollment is unknown.
 */
const getCanJoin = (state: RootState) => {
  const { isEnrolled, isFetching, errorMessage } = getLoyaltyStatus(state);
  return !isEnrolled && !isFetching && !errorMessage;
};

/**
 * Goes to the profile by name and not back through the history.
 */
const WayBack = () => (
  <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_white, s.aifs]}>
    <LMBackButton color={palette.black} onPress={() => NavigationService.navigate('profile')} />
  </SafeAreaView>
);

interface StageProps {
  isHeadPainted: boolean;
  areOffersPainted: boolean;
}

type SectionsProps = Pick<ReturnType<typeof useScrollToSection>, 'sections'>;

/**
 * The plain views are there to hold the refs that scrolling aims at.
 */
const LowerSections = ({ sections }: SectionsProps) => (
  <>
    <LoyaltyGPCContainer screenContext="hub" />
    <View ref={sections.giftCards}>
      <LoyaltyGiftCardSection screenContext="Nuvra Hub" containerStyle={styles.giftCards} />
    </View>
    <View ref={sections.benefits}>
      <LoyaltyTierBenefitsSection subTitle={t('loyaltyV2.benefits.subTitle')} />
    </View>
  </>
);

const Hub = ({
  scrollTo,
  isHeadPainted,
  areOffersPainted,
}: StageProps & Pick<Props, 'scrollTo'>) => {
  const isLocked = useAppSelector(getIsLocked);
  // Decides on the spacer at the foot, which makes room for the opt-in panel. Unlike the panel,
  // the spacer does not wait for the status to load.
  const isEnrolled = useAppSelector(getIsEnrolled);
  const { sections, scrollProps } = useScrollToSection(scrollTo);
  // Matches whatever ends the page: the white content while locked, when bonus points are left
  // out, and the black section otherwise.
  const ground = isLocked ? s.bg_white : s.bg_black;
  return (
    <ScrollView
      {...scrollProps}
      bounces={false}
      contentContainerStyle={s.bg_primary}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={PINNED}
      style={ground}
      testID="loyaltyHub"
    >
      <HubHeader />
      <View style={[s.bg_white, styles.content, isLocked && s.br__top]}>
        {isHeadPainted ? (
          <>
            <HubCashback />
            <LoyaltyOfferSections screenContext="hub" carouselRef={sections.offers} />
          </>
        ) : null}
        {areOffersPainted ? <LowerSections sections={sections} /> : null}
      </View>
      {isLocked || !areOffersPainted ? null : (
        <View ref={sections.bonusPoints} style={styles.overHeader}>
          <LoyaltyBonusPointsSection />
        </View>
      )}
      {isEnrolled ? null : <View style={[ground, styles.overHeader, styles.roomForPanel]} />}
    </ScrollView>
  );
};

/** The rewards tab. It is painted in three steps, from the top: each would hold up the one before. */
export const LoyaltyScreen = ({ scrollTo, reloadOffers }: Props) => {
  const isHeadPainted = useIsPainted();
  // Fed with the first flag, so that the offers and what is below them wait for the head.
  const areOffersPainted = useIsPainted(isHeadPainted);
  const isEnabled = useAppSelector(getIsLoyaltyEnabled);
  const canJoin = useAppSelector(getCanJoin);
  const isDeactivated = useAppSelector(getIsAccountSelfDeactivated);
  useHubLoads(areOffersPainted, Boolean(reloadOffers));
  useDueScreens();

  // Comes after the hooks, because React needs the same hooks in the same order on every render.
  // The loads and due screens hooks are therefore called for a disabled program too.
  if (!isEnabled) return <WayBack />;
  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_primary]}>
      {isDeactivated ? <LMAccountDeactivatedNotification /> : null}
      <Hub areOffersPainted={areOffersPainted} isHeadPainted={isHeadPainted} scrollTo={scrollTo} />
      {canJoin ? <LoyaltyFixedOptInSection /> : null}
    </SafeAreaView>
  );
};

/**
 * At 11 the content lies above both the pinned header and the bonus points, whose top 50 are
 * hidden beneath its rounded corners. The bonus points and the spacer come after the header and
 * share its 10, so they slide over it when scrolled.
 */
const styles = StyleSheet.create({
  // A scroll view lifts its pinned header to 10. Of equals, the later one lies on top.
  overHeader: { zIndex: 10 },
  content: { zIndex: 11, borderRadius: 24, paddingTop: 24, paddingBottom: 24, minHeight: 300 },
  giftCards: { marginBottom: 24 },
  roomForPanel: { height: 130 },
});
