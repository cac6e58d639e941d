import { TouchableOpacity } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { s } from '#/core/styles/tachyons';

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
