import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { CashStack } from '#/core/icons/CashStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMProgressBar } from '#/core/sharedComponents/progress/LMProgressBar';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { Countdown } from '#/features/shopping/ads/components/Countdown';
import { ACHIEVEMENT_ART } from './AchievementArt';
import { AchievementCard } from './AchievementCard';
import { getAchievementsList } from './achievements';
import { FirstSixtyDaysQuestAuTerms } from './FirstSixtyDaysQuestAuTerms';
import type { Quest } from './useQuest';

/** The last hours are counted down. */
const COUNTED_HOURS = 48;

const TimeLeft = ({ end }: { end: dayjs.Dayjs }) => {
  const isFocused = useIsFocused();
  if (!end.isValid()) return null;
  if (end.diff(dayjs(), 'hour') <= COUNTED_HOURS) {
    return (
      <Countdown
        endTime={end.toISOString()}
        isQuiet
        // The quest opens shops above itself: nobody is to be thrown out of them.
        onTimeEnd={() => isFocused && NavigationService.navigate('shopDirectory')}
        testID="questCountdown"
      />
    );
  }
  return (
    <View style={[s.bg_gray96, s.br5, s.ph3, s.pv1]}>
      <LMMarkupText style={s.f6}>
        {t('loyaltyV2.firstSixtyDays.endsIn', { daysLeft: end.diff(dayjs(), 'day') })}
      </LMMarkupText>
    </View>
  );
};

export const QuestContent = ({ country, quest }: { country: CountryCode; quest: Quest }) => {
  const { end, completed, total, currency, barColor } = quest;
  const subtitle = t('loyaltyV2.firstSixtyDays.winSubtitle', { achievementCount: total });
  return (
    <>
      <View style={[s.flx_row, s.aic, s.jcsb]}>
        <CashStack />
        <TimeLeft end={end} />
      </View>
      <LMText
        I18nId="loyaltyV2.firstSixtyDays.win"
        interpolationValues={{ currency }}
        role="heading"
        style={[s.f2, s.b, s.mt2]}
      />
      <LMText style={s.mt1}>{country === 'AU' ? `${subtitle}*` : subtitle}</LMText>
      <LMText
        I18nId="loyaltyV2.firstSixtyDays.progress"
        interpolationValues={{ complete: completed, total }}
        style={[s.f6, s.b, s.mt3, s.mb2]}
      />
      <LMProgressBar
        accessibilityLabel={t('loyaltyV2.firstSixtyDays.progress', { complete: completed, total })}
        barColor={barColor}
        height={6}
        max={total}
        now={completed}
      />
      <View style={[s.flx_row, s.flx_wrap, s.jcsb, s.mt3]}>
        {getAchievementsList(country).map(({ id, titleId, cta }) => (
          <AchievementCard
            key={id}
            id={id}
            title={t(titleId)}
            cta={cta && t(cta)}
            icon={ACHIEVEMENT_ART[id]}
          />
        ))}
      </View>
      <FirstSixtyDaysQuestAuTerms isCard={false} />
    </>
  );
};
