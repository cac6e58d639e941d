import { TouchableOpacity } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CashStack } from '#/core/icons/CashStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { useQuest } from './useQuest';

const SIZE = 0.65 * sizes.h3;
/** Over the lower edge of the avatar above it. */
const overlap = { marginTop: -1.4 * sizes.h1 };

/** Marks the avatar of who has entered, until the winners have been told. */
export const QuestProfileBadge = () => {
  const country = useAppSelector(getCountryCode);
  const { isEnabled, isComplete, hasEntered, isOver, currency } = useQuest(country);
  if (!isEnabled || !isComplete || !hasEntered || isOver) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('loyaltyV2.firstSixtyDays.sweepsEntrySuccess', { currency })}
      onPress={() => NavigationService.navigate('questSuccessScreen')}
      style={[s.asc, overlap]}
      testID="questBadge"
    >
      <CashStack width={SIZE} height={SIZE} />
    </TouchableOpacity>
  );
};
