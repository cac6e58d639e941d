import { TouchableOpacity } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { OverflowIcon } from '#/core/icons/OverflowIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';

export const MembershipManagementButton = () => {
  const isInStoreSetup = useAppSelector(getIsLumoraCardAdded);
  const open = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.MEMBERSHIP_MANAGEMENT_CLICK, {
      context: 'in-store',
      isInStoreSetup,
    });
    NavigationService.navigate('membershipManagement');
  };
  return (
    <TouchableOpacity
      accessibilityLabel={t('POS.card.lumoraCard.availToSpend.manageMembership')}
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      onPress={open}
      style={[s.br5, s.of_hidden, s.b__black, { borderWidth: isInStoreSetup ? 0 : 2 }]}
      testID="membershipManagementBtn"
    >
      <OverflowIcon fill={isInStoreSetup ? palette.gray94 : palette.transparent} />
    </TouchableOpacity>
  );
};
