import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CurvyLine } from '#/core/icons/CurvyLine';
import { Diamond } from '#/core/icons/Diamond';
import { LargeCashStack } from '#/core/icons/LargeCashStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCountryCode } from '#/core/requests/context';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { confettiAnimation } from '#/core/sharedComponents/toast/confettiAnimation';
import { s, sizes } from '#/core/styles/tachyons';
import { Lottie } from '#/platform/views/lottie';
import { QuestProgress } from './QuestProgress';
import { type Quest, useQuest } from './useQuest';
import { useQuestCardEvents } from './useQuestCardEvents';
import { useQuestLoads } from './useQuestLoads';

const LAST_MINUTE = 60_000;

/** False from the quest's last moment on, if the card is drawn again in the minute before. */
const useIsRunning = ({ end }: Quest) => {
  const [isRunning, setIsRunning] = useState(true);
  const left = end.diff();
  useEffect(() => {
    if (!(left >= 0 && left <= LAST_MINUTE)) return undefined;
    const timer = setTimeout(() => setIsRunning(false), left);
    return () => clearTimeout(timer);
  }, [left]);
  return isRunning;
};

const Art = ({ isComplete }: { isComplete: boolean }) => (
  <View aria-hidden pointerEvents="none" style={[s.absolute_fill, s.of_hidden]}>
    {isComplete ? (
      <Lottie
        autoPlay
        loop
        resizeMode="cover"
        source={confettiAnimation}
        speed={0.75}
        // On a phone the player takes no height from its animation.
        style={[s.w_100, { aspectRatio: confettiAnimation.w / confettiAnimation.h }]}
      />
    ) : (
      <>
        <LargeCashStack style={[s.absolute, styles.firstNotes]} />
        <Diamond style={[s.absolute, styles.diamond]} />
        <CurvyLine style={[s.absolute, styles.line]} />
        <LargeCashStack style={[s.absolute, styles.secondNotes]} />
      </>
    )}
  </View>
);

const getSubtitle = (country: string, { isComplete, total, currency }: Quest) => {
  const isAustralian = country === 'AU';
  const text = () => {
    if (isComplete) return t('loyaltyV2.firstSixtyDays.questCompleteSubtitle');
    return isAustralian
      ? t('loyaltyV2.firstSixtyDays.winSubtitle', { achievementCount: total })
      : t('loyaltyV2.firstSixtyDays.winSubtitleMain', { currency });
  };
  return isAustralian ? `${text()}*` : text();
};

/** Invites who hasn't entered yet, in the shop's feed. */
export const FirstSixtyDaysCard = () => {
  const country = getCountryCode();
  const { width } = useWindowDimensions();
  const quest = useQuest(country);
  const { isEnabled, isEligible, isComplete, hasEnded, hasEntered, currency } = quest;
  const isRunning = useIsRunning(quest);
  const isShown = isEnabled && isEligible && !hasEnded && isRunning && !hasEntered;
  useQuestLoads(country);
  const logPress = useQuestCardEvents('shop', isShown, quest);

  const handlePress = () => {
    if (quest.end.diff() < 0) return;
    NavigationService.navigate('firstSixtyDaysQuestScreen');
    logPress();
  };
  if (!isShown) return null;
  const title = t('loyaltyV2.firstSixtyDays.win', { currency });
  return (
    <View
      style={[s.w_100, s.mv3, s.pv4, isComplete ? s.bg_primary : s.bg_gray96]}
      testID="sixtyDaysCard"
    >
      <Art isComplete={isComplete} />
      <LMText semibold style={[s.f3, s.mh3]}>
        {title}
      </LMText>
      <View style={[s.flx_row, s.aic, s.mh3, s.mt1, s.mb2]}>
        <LMText style={[s.f6, { maxWidth: width - 2.2 * sizes.h3 }]}>
          {getSubtitle(country, quest)}
        </LMText>
        {isComplete ? (
          <LMButton
            I18nId="loyaltyV2.firstSixtyDays.enterNow"
            onPress={handlePress}
            semiRounded
            small
            style={s.ml2}
            type="primary-dark"
          />
        ) : null}
      </View>
      <QuestProgress quest={quest} title={title} onPress={handlePress} />
    </View>
  );
};

const { h1, h3 } = sizes;
const styles = StyleSheet.create({
  firstNotes: { top: 0, right: -h1 },
  diamond: { top: 1.4 * h3, right: 1.5 * h1 },
  line: { top: 1.05 * h3, right: 0.2 * h1 },
  secondNotes: { top: 1.4 * h3, right: -h1 },
});
