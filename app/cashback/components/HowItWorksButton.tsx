import { TouchableOpacity } from 'react-native';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { t } from '../../i18n/I18n';
import { InfoIconItalic } from '../../icons/InfoIconItalic';
import { NavigationService } from '../../navigation/NavigationService';
import { HIT_SLOP } from '../../sharedComponents/buttons/hitSlop';
import { s } from '../../styles/tachyons';

export const HowItWorksButton = ({ context }: { context?: string }) => {
  const openHelp = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.CASHBACK_HOW_IT_WORKS_CLICKED, {
      context,
    });
    NavigationService.navigate('cashbackHowItWorks', { logParams: { context } });
  };
  return (
    <TouchableOpacity
      accessibilityLabel={t('lumoraCard.howItWorks.title')}
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      onPress={openHelp}
      style={s.pa3}
      testID="howItWorksBtn"
    >
      <InfoIconItalic />
    </TouchableOpacity>
  );
};
