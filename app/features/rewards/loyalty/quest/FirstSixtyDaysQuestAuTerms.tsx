import { View } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { AU_TERMS_LINK, QuestSmallPrint } from './QuestSmallPrint';
import { useQuest } from './useQuest';

/** What the asterisks of the quest's Australian texts point at. With `isCard`, a block of its own. */
export const FirstSixtyDaysQuestAuTerms = ({ isCard = true }: { isCard?: boolean }) => {
  const country = useAppSelector(getCountryCode);
  const { isEnabled, isOver, hasEnded, isComplete, hasEntered, isEligible } = useQuest(country);
  const isDue = !isOver && (!hasEnded || (isComplete && hasEntered));
  if (country !== 'AU' || !isEnabled || !isDue || !isEligible) return null;
  return (
    <View style={isCard && [s.bg_white, s.mt3, s.ph3, s.pt3, s.pb5]}>
      <QuestSmallPrint text="auQuestTerms" termsLink={AU_TERMS_LINK} size="f8" />
    </View>
  );
};
