import { t } from '#/core/i18n/I18n';
import { CashStack } from '#/core/icons/CashStack';
import { s } from '#/core/styles/tachyons';
import { ChallengeProgressCard } from './ChallengeProgressCard';
import type { Quest } from './useQuest';

interface Props {
  quest: Quest;
  title: string;
  onPress: () => void;
}

/** How far the consumer has come, on the shop's and the account's cards. */
export const QuestProgress = ({ quest, title, onPress }: Props) => {
  const { completed, total, timeLeft, barColor } = quest;
  return (
    <ChallengeProgressCard
      barColor={barColor}
      leftChild={<CashStack style={s.mr2} />}
      onPress={onPress}
      progress={completed}
      subtitle={t('loyaltyV2.firstSixtyDays.progress', { complete: completed, total })}
      timeLeft={timeLeft}
      title={title}
      total={total}
    />
  );
};
