import { View } from 'react-native';

import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { HeroPage } from '../HeroPage';
import { QuestContent } from './QuestContent';
import { QuestFooter } from './QuestFooter';
import { QuestHero } from './QuestHero';
import { useQuest } from './useQuest';
import { useQuestProgressLoad } from './useQuestLoads';

/** What there is to do in the first sixty days, how much of it is done, and the way into the sweepstakes. */
export const FirstSixtyDaysQuestScreen = () => {
  const country = useAppSelector(getCountryCode);
  const quest = useQuest(country);
  useQuestProgressLoad(country);
  return (
    <HeroPage
      hero={<QuestHero />}
      onBack={useGoBack()}
      footer={<QuestFooter country={country} quest={quest} />}
      style={s.bg_white}
    >
      <View style={[s.bg_white, s.pa3]}>
        <QuestContent country={country} quest={quest} />
      </View>
    </HeroPage>
  );
};
