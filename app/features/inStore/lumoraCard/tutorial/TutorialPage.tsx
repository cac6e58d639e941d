/*
 * Lays out one tutorial page: title, text and content in a vertical scroller, with the cashback
 * promo, button and footer text fixed below. The page record says what to draw, while the
 * container supplies the handlers and says which page is in view. On an animating page
 * usePageEntrance holds the opacities and hands the turn to the benefits rows, which hand it back
 * when they are done. Other pages show everything from the first render.
 */
import { Animated, ScrollView, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { getCardOnboardingExperimentLmCardBenefitsVariations } from '#/core/featureFlags/fieldSelectors';
import { isShortPhone } from '#/core/helpers/screen';
import { CashbackStarIcon } from '#/core/icons/CashbackStarIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { CashbackPromo } from '#/features/rewards/cashback/components/CashbackPromo';
import { getIsCashbackEnabled } from '#/features/rewards/cashback/selectors';
import { StoresScrollView } from '#/features/shopping/stores/carousels/StoresScrollView';
import { LumoraCardBenefits } from './LumoraCardBenefits';
import type { TutorialPageRecord } from './LumoraCardTutorialPageData';
import { PageArt } from './PageArt';
import { usePageEntrance } from './usePageEntrance';

interface Props {
  page: TutorialPageRecord;
  /** It is the page in view. */
  visible: boolean;
  /** Its footer text skips the tutorial. */
  canSkip: boolean;
  /**
   * Must be right on the first render, because the entrance takes its starting values and stage
   * from it only then.
   */
  shouldAnimate: boolean;
  /**
   * Turns to the next page, or leaves the tutorial from the last one.
   */
  onPress: () => void;
  onSkip: () => void;
}

/**
 * Makes the scroller's content at least as tall as the scroller. Without it PageArt's flexGrow
 * would have no spare height to grow into.
 */
const stretched: ViewStyle = { flexGrow: 1 };
/**
 * Lets the star overlap the promo's top left corner. The zIndex is needed because the promo is
 * rendered after it.
 */
const star: ViewStyle = { position: 'absolute', top: -16, left: -8, zIndex: 1 };

/**
 * Both must hold: cashback is enabled and the benefits experiment's variation shows in-store
 * offers.
 */
const showsCashback = (state: RootState) =>
  getIsCashbackEnabled(state) &&
  getCardOnboardingExperimentLmCardBenefitsVariations(state).showInStoreOffers;

const openTerms = () => NavigationService.navigate('termsWebView');

export const TutorialPage = ({ page, visible, canSkip, shouldAnimate, onPress, onSkip }: Props) => {
  const { width } = useWindowDimensions();
  const hasCashback = useAppSelector(showsCashback);
  const entrance = usePageEntrance(shouldAnimate);
  const { content, footerText, termsLinkText, termsText } = page;

  // Stores and art are told whether the page is in view. The benefits rows wait for the entrance
  // instead: showContent starts them, and contentShown brings in the footer.
  const drawContent = () => {
    if (content.kind === 'stores')
      return <StoresScrollView animated visible={visible} withBorder />;
    if (content.kind !== 'benefits') return <PageArt content={content} visible={visible} />;
    return (
      <LumoraCardBenefits
        animationCompleted={entrance.contentShown}
        showContent={entrance.showContent}
      />
    );
  };
  // The order matters: the shifts come after the scale and so are scaled with it, and at scale 0.5
  // a shift of 10 moves the star by 5. On a still page the scale is 1 and both shifts are 10,
  // which puts the star at left 2 and top -6.
  const transform = [
    { scale: entrance.starScale },
    { translateX: entrance.starX },
    { translateY: entrance.starY },
  ];

  // The width must equal the window's, since the container computes offsets and the active page
  // from it. Neighbouring pages stay mounted, so those out of view are hidden from screen readers.
  return (
    <View aria-hidden={!visible} style={[s.h_100, { width }]}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[stretched, s.ph3]}
        showsVerticalScrollIndicator={false}
        style={s.flx_i}
      >
        <Animated.View style={[isShortPhone ? s.mb3 : s.mv4, { opacity: entrance.title }]}>
          <LMTitleText
            adjustsFontSizeToFit
            numberOfLines={2}
            style={isShortPhone ? [s.f4, s.lh_f4] : [s.f3, s.lh_f3]}
          >
            {page.title}
          </LMTitleText>
          <LMMarkupText style={[s.f5, s.mt2]}>{page.text}</LMMarkupText>
        </Animated.View>
        {drawContent()}
        {termsLinkText ? (
          <LMText accessibilityRole="link" onPress={openTerms} style={[s.f7, s.gray40, s.mt3]}>
            <LMText style={[s.f7, s.underline]}>{termsLinkText.trim()}</LMText> {termsText}
          </LMText>
        ) : null}
      </ScrollView>
      <Animated.View style={[s.pa3, { opacity: entrance.footer }]}>
        {hasCashback ? (
          <View style={s.mb3}>
            <Animated.View aria-hidden style={[star, { transform }]}>
              <CashbackStarIcon />
            </Animated.View>
            <CashbackPromo />
          </View>
        ) : null}
        <Animated.View style={{ opacity: entrance.button }}>
          <LMButton onPress={onPress} semiRounded type={page.buttonType ?? 'primary'}>
            {page.button}
          </LMButton>
        </Animated.View>
        {footerText && !shouldAnimate ? (
          <LMText
            {...(canSkip && { accessibilityRole: 'button', onPress: onSkip })}
            semibold
            style={[s.f6, s.tc, s.pt3, canSkip && s.underline]}
          >
            {footerText}
          </LMText>
        ) : null}
      </Animated.View>
    </View>
  );
};
