/*
 * Lists the benefits of the current tier, followed by those of the tiers above, which are always
 * drawn as not unlocked. Content picks between error card, placeholders and lists from the loyalty
 * status. The lists for the current and the higher tiers share one component, which adds what it
 * reads from the store about the consumer. How many higher tiers are visible is local state in
 * NextTiers, so it is lost when that part unmounts, as it does during a fetch.
 */
import { useState } from 'react';
import {
  LayoutAnimation,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import * as actions from '../actions';
import { LoyaltySectionHeader } from '../offers/LoyaltySectionHeader';
import {
  getCurrentBenefits,
  getCurrentTier,
  getIsEnrolled,
  getIsLocked,
  getLoyaltyStatus,
  getNextTiers,
} from '../selectors';
import type { LoyaltyTier, LoyaltyTierBenefit } from '../types';
import { LoyaltyBenefit, LoyaltyBenefitLoading } from './LoyaltyBenefit';

interface BenefitsProps {
  benefits: readonly LoyaltyTierBenefit[];
  /**
   * The tier that the benefits belong to, which for the tiers above differs from the consumer's
   * own.
   */
  benefitTier?: LoyaltyTier;
  unlocked: boolean;
}

/**
 * Tier and unlocked state pass straight through to each benefit. The consumer's own tier is added
 * from the store, so a benefit gets both its tier and the current one.
 */
const Benefits = ({ benefits, ...rest }: BenefitsProps) => {
  const isEnrolled = useAppSelector(getIsEnrolled);
  const currentTierId = useAppSelector(getCurrentTier)?.tierId;
  return benefits.map((benefit, position) => (
    <LoyaltyBenefit
      // A title may come back in another tier.
      key={`${benefit.title}${position}`}
      {...rest}
      benefit={benefit}
      context="loyaltyScreen"
      currentTierId={currentTierId}
      isEnrolled={isEnrolled}
      position={position}
    />
  ));
};

/**
 * A tier that comes without benefits still gets its heading, over an empty list.
 */
const NextTier = ({ tier }: { tier: LoyaltyTier }) => (
  <View style={s.mt3}>
    <LMText
      I18nId="loyaltyV2.benefits.title"
      accessibilityRole="header"
      interpolationValues={{ tierName: tier.tierName }}
      style={[s.f4, s.b, s.mh3]}
    />
    <LMText I18nId="loyaltyV2.benefits.nextBenefitsSubtitle" style={[s.f6, s.mh3, s.mb2]} />
    <Benefits benefits={tier.benefits ?? []} benefitTier={tier} unlocked={false} />
  </View>
);

/**
 * Collapsed, it shows the first of the next tiers. With three of them the button switches between
 * one and three; with one or none there is nothing to unfold, and the button is left out.
 */
const NextTiers = () => {
  const nextTiers = useAppSelector(getNextTiers);
  const currentTierId = useAppSelector(getCurrentTier)?.tierId;
  const [isShowingAll, setIsShowingAll] = useState(false);

  const toggle = () => {
    // Logs the unfolding and not the folding back. The value read here is the one from before the
    // press.
    if (!isShowingAll) {
      amplitudeClient.logEventWithProps('Loyalty - Benefits Show All Button - Pressed', {
        currentTierId,
      });
    }
    // Must run before the state change, since it animates the next layout that follows.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsShowingAll(!isShowingAll);
  };
  return (
    <>
      {(isShowingAll ? nextTiers : nextTiers.slice(0, 1)).map(tier => (
        <NextTier key={tier.tierId} tier={tier} />
      ))}
      {nextTiers.length > 1 ? (
        <LMButton
          onPress={toggle}
          small
          style={[s.asc, s.mt3]}
          textStyle={s.f6}
          type="primary-dark"
        >
          {isShowingAll
            ? t('loyaltyV2.benefits.showLessButton')
            : t('loyaltyV2.benefits.showAllButton')}
        </LMButton>
      ) : null}
    </>
  );
};

/**
 * Used below the header, which therefore stays in place through errors and fetches.
 */
const Content = () => {
  const dispatch = useAppDispatch();
  const { errorMessage, isFetching } = useAppSelector(getLoyaltyStatus);
  const isLocked = useAppSelector(getIsLocked);
  const tier = useAppSelector(getCurrentTier);
  const benefits = useAppSelector(getCurrentBenefits);
  // Comes before the fetch check, so the card wins when both are set.
  if (errorMessage) {
    return <LMDefaultErrorCard onPress={() => dispatch(actions.getLoyaltyStatus())} />;
  }
  if (isFetching) {
    return (
      <>
        <LoyaltyBenefitLoading />
        <LoyaltyBenefitLoading />
      </>
    );
  }
  // While locked, the consumer's own benefits are still listed, but as not unlocked.
  return (
    <>
      <Benefits benefits={benefits} benefitTier={tier} unlocked={!isLocked} />
      <NextTiers />
    </>
  );
};

interface Props {
  style?: StyleProp<ViewStyle>;
  /**
   * Left out, it gives way to a heading built from the current tier's name.
   */
  title?: string;
  subTitle?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The benefits that the consumer has, and those of the tiers above. */
export const LoyaltyTierBenefitsSection = ({ style, title, subTitle, onLayout }: Props) => {
  const tierName = useAppSelector(getCurrentTier)?.tierName ?? '';
  return (
    <View onLayout={onLayout} style={style} testID="loyaltyBenefits">
      <LoyaltySectionHeader
        title={title ?? t('loyaltyV2.benefits.title', { tierName })}
        subTitle={subTitle}
      />
      <Content />
    </View>
  );
};
