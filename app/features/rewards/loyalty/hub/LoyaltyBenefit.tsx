/*
 * Draws one benefit of a tier as a row, and a placeholder for it while loading.
 * `useNothingUpFront` reads the store and works out what an `npufBenefit` adds to the row: a lock,
 * a description or an on/off status. The row's content is built once and then wrapped in a plain
 * view or a button, depending on whether it can be pressed. A press is logged first and then leads
 * to the sheet to join, the detail page or a link.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import * as actions from '../actions';
import {
  getGiftCardTieringEnabled,
  getHasBeenOneYearSinceFirstOrder,
  getLoyaltyV2NPUFOptInEnabled,
  getNPUFEnrollment,
  getNPUFTenureRequirementEnabled,
} from '../selectors';
import type { LoyaltyTier, LoyaltyTierBenefit } from '../types';

interface Props {
  benefit: LoyaltyTierBenefit;
  /** Where the row stands, for the events and for the sheet to join. */
  context: string;
  currentTierId?: string;
  /**
   * Only handed on to the detail page.
   */
  benefitTier?: LoyaltyTier;
  /**
   * Only for the event of a press.
   */
  position: number;
  unlocked?: boolean;
  /** A sample that can't be pressed. */
  tutorialMode?: boolean;
  isEnrolled: boolean;
}

/**
 * The tile and its loader share this size, so the row doesn't shift when the benefit arrives.
 */
const TILE = 48;
const LOCK = '🔒';

const row = [s.flx_row, s.aic, s.pv2, s.ph3];

/** Paying nothing up front can be switched, and may ask for a year as a customer. */
const useNothingUpFront = ({ npufBenefit }: LoyaltyTierBenefit, unlocked: boolean) => {
  const dispatch = useAppDispatch();
  // An error in the store is read as not knowing whether the consumer is enrolled.
  const { isEnrolled, error: isUnknown } = useAppSelector(getNPUFEnrollment);
  const hasTenureRule = useAppSelector(getNPUFTenureRequirementEnabled);
  const hasTenure = useAppSelector(getHasBeenOneYearSinceFirstOrder);
  const canBeSwitched = useAppSelector(getLoyaltyV2NPUFOptInEnabled);

  useEffect(() => {
    // Sent only for an unlocked `npufBenefit` whose enrolment is in error; other rows and locked
    // ones make no request.
    if (npufBenefit && unlocked && isUnknown) dispatch(actions.getNPUFEnrollment());
  }, [dispatch, npufBenefit, unlocked, isUnknown]);

  const isTooEarly = hasTenureRule && !hasTenure;
  // The description and the status exclude each other. With the tenure rule, the description shows
  // while the benefit is locked or the year isn't over; without it, an unlocked benefit shows its
  // status if it can be switched. So an unlocked row under the rule, half a year after the first
  // order, has the lock and the description.
  return {
    isTooEarly: npufBenefit && isTooEarly,
    hasDescription: npufBenefit && hasTenureRule && (!unlocked || isTooEarly),
    hasStatus: npufBenefit && !hasTenureRule && unlocked && canBeSwitched,
    isOn: isEnrolled,
  };
};

/** What a tier brings. Only a row that leads somewhere has a chevron. */
export const LoyaltyBenefit = ({
  benefit,
  context,
  currentTierId,
  benefitTier,
  position,
  unlocked = false,
  tutorialMode = false,
  isEnrolled,
}: Props) => {
  const { title, icon, description, benefitType, actionLink } = benefit;
  // The hook stands to the left of `&&` so that it runs at each render; the other way round it
  // would be skipped for other benefits, which React forbids.
  const isTieredGiftCard = useAppSelector(getGiftCardTieringEnabled) && benefitType === 'giftCard';
  const npuf = useNothingUpFront(benefit, unlocked);
  const openLeafPage = Boolean(benefit.contents?.length);
  const hasAction = !tutorialMode && unlocked && (Boolean(actionLink) || openLeafPage);
  // Wider than `hasAction`: a tiered gift card can be pressed while locked, and so can an unlocked
  // benefit that has neither page nor link. Such a press is still logged, and asks those who
  // aren't members to join.
  const canPress = !tutorialMode && (unlocked || isTieredGiftCard);
  const textColour = tutorialMode ? palette.black : palette.gray40;

  const onPressBenefit = () => {
    amplitudeClient.logEventWithProps('Loyalty - Benefit - Pressed', {
      currentTierId,
      title,
      url: actionLink,
      position,
      context,
      openLeafPage,
    });
    // Joining comes before anything else, and a page with contents wins over a link when a benefit
    // has both.
    if (!isEnrolled) {
      NavigationService.navigate('loyaltyOptInBottomSheet', {
        logParams: { currentScreen: context, triggerContext: 'Benefit' },
      });
    } else if (openLeafPage) {
      NavigationService.navigate('loyaltyBenefitDetail', { benefit, unlocked, benefitTier });
    } else if (actionLink) {
      openLinkingURL({ url: actionLink });
    }
  };

  // Shared by both wrappers below. The lock also stands on an unlocked benefit for as long as it
  // is too early for it.
  const content = (
    <>
      <View
        aria-hidden
        style={[
          s.aic,
          s.jcc,
          s.br4,
          styles.tile,
          tutorialMode ? s.bg_blackTransparent8 : s.bg_gray94,
        ]}
      >
        <LMText maxFontSizeMultiplier={1} style={s.f4}>
          {unlocked && !npuf.isTooEarly ? icon : LOCK}
        </LMText>
      </View>
      <View style={[s.flx_i, s.mh3]}>
        <LMText numberOfLines={1} style={[s.f6, s.b, { color: textColour }]}>
          {title}
        </LMText>
        {npuf.hasDescription ? (
          <LMHtmlText html={description} color={textColour} fontSize={12} lineHeight={s.lh_f7} />
        ) : null}
        {npuf.hasStatus ? (
          <LMText style={[s.f7, { color: textColour }]}>
            {npuf.isOn
              ? t('loyaltyV2.benefits.npufBenefitStatus.on')
              : t('loyaltyV2.benefits.npufBenefitStatus.off')}
          </LMText>
        ) : null}
      </View>
      {hasAction || isTieredGiftCard ? <ChevronIconThin color={palette.gray60} size={16} /> : null}
    </>
  );
  // `accessible` makes a screen reader take the row as one element, as it does with the button
  // below.
  if (!canPress) {
    return (
      <View accessible style={row}>
        {content}
      </View>
    );
  }
  // The row dims under a finger only if it is unlocked and has a link; an opacity of 1 shows no
  // change.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={unlocked && actionLink ? 0.2 : 1}
      onPress={onPressBenefit}
      style={row}
    >
      {content}
    </TouchableOpacity>
  );
};

/**
 * Uses the same row style, tile size and margins as the loaded row, so the list keeps its layout
 * when the benefits replace it.
 */
export const LoyaltyBenefitLoading = () => (
  <View aria-busy style={row} testID="loyaltyBenefitLoading">
    <LMHorizontalLoader width={TILE} height={TILE} style={s.br4} />
    <View style={[s.flx_i, s.mh3]}>
      <LMHorizontalLoader width="50%" height={getLineHeightForFont('f6')} style={s.mb1} />
      <LMHorizontalLoader width="100%" height={getLineHeightForFont('f8')} style={s.mb1} />
      <LMHorizontalLoader width="70%" height={getLineHeightForFont('f8')} />
    </View>
    <ChevronIconThin color={palette.gray60} size={16} />
  </View>
);

/**
 * Can stand below the components, since they read it only when they render, after the module has
 * run.
 */
const styles = StyleSheet.create({ tile: { width: TILE, height: TILE } });
