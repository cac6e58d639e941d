/*
 * Runs the card tutorial as a horizontal pager, with its pages chosen by feature flags and
 * country. Scrolling is the single source of the active page: a button only scrolls, and the
 * scroll events then update the indicator, the visible page and the log. The tutorial ends through
 * the last page's button, a pull past the last page, the close button or the activation page's
 * footer text. Where each exit leads is decided in useTutorialExits.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import {
  getCardOnboardingExperimentLmCardBenefits,
  getCardOnboardingExperimentSimplifyTutorialEnabledTwo,
  getIsDirectToWalletEnabled,
} from '#/core/featureFlags/selectors';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { shouldHideInStoreSoftNotification } from '../actions';
import { useSetUpEvent } from '../setUp/useSetUpEvent';
import {
  ACTIVATE_PAGE,
  BENEFITS_PAGE,
  LumoraCardTutorialPageData as getPages,
} from './LumoraCardTutorialPageData';
import { TutorialPage } from './TutorialPage';
import { useTutorialExits } from './useTutorialExits';

/** A pull this far past the last page counts as its button. */
const OVER_SCROLL = 50;

interface Props {
  /** Not read: whether a sign-up waits is the slice's to say. */
  fromRegistration?: boolean;
}

export const LumoraCardTutorialContainer = (_props: Props) => {
  const dispatch = useAppDispatch();
  const logEvent = useSetUpEvent();
  const { width } = useWindowDimensions();
  const { continueToLumoraCard, skipTutorial } = useTutorialExits();
  const pages = getPages(
    useAppSelector(getIsDirectToWalletEnabled),
    useAppSelector(getCardOnboardingExperimentSimplifyTutorialEnabledTwo),
    useAppSelector(getCardOnboardingExperimentLmCardBenefits),
    useAppSelector(getCountryCode),
  );

  const pager = useRef<ScrollView>(null);
  // A ref and not state, because scroll events keep coming during a pull and each must see at once
  // that the tutorial has already continued.
  const hasOverScrolled = useRef(false);
  const [scrollX] = useState(() => new Animated.Value(0));
  const [activePage, setActivePage] = useState(0);

  useEffect(() => {
    dispatch(shouldHideInStoreSoftNotification());
  }, [dispatch]);
  // Logs step 1 on mount and then each change of page, so turning back to a page logs it again.
  useEffect(() => logEvent(`Viewed Tutorial Step ${activePage + 1}`), [logEvent, activePage]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize } = nativeEvent;
    // A browser reports a screen that lies under another as empty.
    if (contentSize.width === 0) return;
    scrollX.setValue(contentOffset.x);
    // With two pages of 400 the content is 800 wide and the last page rests at 400, where the sum
    // is 0. An offset of 450 gives 50 and does nothing yet; 451 continues.
    if (!hasOverScrolled.current && contentOffset.x + width - contentSize.width > OVER_SCROLL) {
      hasOverScrolled.current = true;
      continueToLumoraCard();
    }
    // The extra 1 accepts an offset that stops just short of a page: at a width of 400, 399.5
    // counts as page 1. A bounce to -20 would give -1, which the lower bound turns into 0.
    setActivePage(Math.max(0, Math.floor((contentOffset.x + 1) / width)));
  };
  // Takes the index of the page to show, so the last page's button passes pages.length and leaves
  // the tutorial.
  const turnTo = (page: number) => {
    if (page < pages.length) pager.current?.scrollTo({ x: page * width, animated: true });
    else continueToLumoraCard();
  };

  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <View style={[s.flx_row, s.aic, s.jcsb, s.pl3, s.pr2, s.pv2]}>
        <View>
          {pages.length > 1 ? (
            <LMPageIndicator
              activePage={activePage}
              scrollWidth={width}
              scrollX={scrollX}
              totalPages={pages.length}
            />
          ) : null}
        </View>
        <LMCloseButton
          color={palette.black}
          onPress={skipTutorial}
          relative
          small
          testID="skipTutorial"
          type="thicker"
        />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        onScroll={follow}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={s.flx_i}
        testID="tutorialPages"
      >
        {pages.map((page, place) => (
          <TutorialPage
            key={page.key}
            canSkip={page.key === ACTIVATE_PAGE}
            onPress={() => turnTo(place + 1)}
            onSkip={skipTutorial}
            page={page}
            shouldAnimate={page.key === BENEFITS_PAGE}
            visible={place === activePage}
          />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
};
