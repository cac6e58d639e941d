import { type ComponentType, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { useIsPainted } from '#/core/helpers/useIsPainted';
import { t } from '#/core/i18n/I18n';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMProgressStepper } from '#/core/sharedComponents/progress/LMProgressStepper';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { updateShowHubTutorial } from '../actions';
import { BenefitsPage } from './BenefitsPage';
import { OffersPage } from './OffersPage';
import { ProgressPage } from './ProgressPage';

/** A pull this far past the last page closes the tutorial. */
const OVER_SCROLL = 50;

interface Page {
  key: 'progress' | 'offers' | 'benefits';
  Content: ComponentType;
}

const PAGES: Page[] = [
  { key: 'progress', Content: ProgressPage },
  { key: 'offers', Content: OffersPage },
  { key: 'benefits', Content: BenefitsPage },
];
const LAST_PAGE = PAGES.length - 1;

const TutorialPage = ({ page, onPress }: { page: Page; onPress: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  const { key, Content } = page;
  return (
    <View style={s.flx_i}>
      <View style={s.mh3}>
        <LMText accessibilityRole="header" style={[s.f1, s.b]}>
          {t(`loyaltyV2.hubTutorial.${key}.title`)}
        </LMText>
        <LMText style={[s.f5, s.mt2]}>{t(`loyaltyV2.hubTutorial.${key}.text`)}</LMText>
      </View>
      <ScrollView bounces={false} contentContainerStyle={s.pv4} style={s.flx_i}>
        <Content />
      </ScrollView>
      <View
        style={[s.bg_white, s.ph3, s.pt3, styles.panel, { paddingBottom: bottom || sizes.pb4 }]}
      >
        <LMButton
          semiRounded
          I18nId={
            key === 'benefits'
              ? 'loyaltyV2.hubTutorial.doneButton'
              : 'loyaltyV2.hubTutorial.nextButton'
          }
          onPress={onPress}
          type="primary-dark"
        />
      </View>
    </View>
  );
};

/** Introduces the program with samples, before the first look at the hub. */
export const LoyaltyHubTutorialScreen = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const isClosed = useRef(false);
  const [step, setStep] = useState(0);
  const isPainted = useIsPainted();

  const closeTutorial = (exitMode: 'skip' | 'done' | 'scrollBack') => {
    if (isClosed.current) return;
    isClosed.current = true;
    amplitudeClient.logEventWithProps('Loyalty - Hub Tutorial - Seen', {
      pageNumberReached: step + 1,
      exitMode,
    });
    dispatch(updateShowHubTutorial(false));
    goBack();
  };

  const turnTo = (page: number) => pager.current?.scrollTo({ x: page * width, animated: true });

  const onScrollChange = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize } = nativeEvent;
    // A browser reports a screen that lies under another as empty.
    if (contentSize.width === 0) return;
    if (contentOffset.x + width - contentSize.width > OVER_SCROLL) closeTutorial('scrollBack');
    setStep(Math.max(0, Math.floor((contentOffset.x + 1) / width)));
  };

  return (
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_primary]}>
      <View style={[s.flx_row, s.aic, styles.header]}>
        <View style={[s.flx_i, s.aifs]}>
          {step > 0 ? (
            <LMBackButton color={palette.black} onPress={() => turnTo(step - 1)} />
          ) : null}
        </View>
        <View style={[s.flx_i, s.flx_row, s.aic, s.jcc]}>
          <LMProgressStepper color={palette.black} currentStep={step} totalSteps={PAGES.length} />
        </View>
        <View style={[s.flx_i, s.aife, s.pr2]}>
          <LMCloseButton
            relative
            color={palette.black}
            onPress={() => closeTutorial('skip')}
            type="thicker"
          />
        </View>
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        onScroll={onScrollChange}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={s.flx_i}
        testID="tutorialPages"
      >
        {PAGES.map((page, index) => (
          <View key={page.key} aria-hidden={index !== step} style={[s.h_100, { width }]}>
            {isPainted || index === 0 ? (
              <TutorialPage
                onPress={() => (index === LAST_PAGE ? closeTutorial('done') : turnTo(index + 1))}
                page={page}
              />
            ) : null}
          </View>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  header: { height: 56 },
  panel: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
