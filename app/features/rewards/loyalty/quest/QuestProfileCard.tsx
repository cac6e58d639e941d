import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCountryCode } from '#/core/requests/context';
import { QuestProgress } from './QuestProgress';
import { useQuest } from './useQuest';
import { useQuestCardEvents } from './useQuestCardEvents';
import { useQuestLoads } from './useQuestLoads';

/** On the account tab. After the quest's end, only for who has entered. */
export const QuestProfileCard = () => {
  const country = getCountryCode();
  const quest = useQuest(country);
  const { isComplete, hasEntered, currency } = quest;
  const isDue = !quest.isOver && (!quest.hasEnded || (isComplete && hasEntered));
  const isShown = quest.isEnabled && quest.isEligible && isDue;
  useQuestLoads(country);
  const logPress = useQuestCardEvents('profile', isShown, quest);

  const handlePress = () => {
    logPress();
    NavigationService.navigate(
      isComplete && hasEntered ? 'questSuccessScreen' : 'firstSixtyDaysQuestScreen',
    );
  };
  if (!isShown) return null;
  const title = t('loyaltyV2.firstSixtyDays.win', { currency });
  return (
    <QuestProgress
      quest={quest}
      title={country === 'AU' ? `${title}*` : title}
      onPress={handlePress}
    />
  );
};
