import { TouchableOpacity } from 'react-native';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { t } from '../../i18n/I18n';
import { OverflowIcon } from '../../icons/OverflowIcon';
import { getIsLumoraCardAdded } from '../../lumoraCard/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { HIT_SLOP } from '../../sharedComponents/buttons/hitSlop';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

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
