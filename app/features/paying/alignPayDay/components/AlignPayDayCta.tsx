import { useEffect } from 'react';
import { TouchableOpacity, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { titleCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { useAlignPayDayData } from '../hooks';
import { getWeekdayName } from '../weekdays';
import { outline } from './outline';

const row: ViewStyle = { minHeight: sizes.h3 };

/** The row of the payment settings that shows the pay day and leads to its choice. */
export const AlignPayDayCta = () => {
  const { preferredPaymentDay: day } = useAlignPayDayData();

  useEffect(() => {
    amplitudeClient.logEvent(analyticsEventNames.SETTING_CHOOSE_PREFERRED_DAY_VIEWED);
  });

  const openPicker = () => {
    amplitudeClient.logEvent(analyticsEventNames.SETTING_CHOOSE_PREFERRED_DAY_CLICKED);
    NavigationService.navigate('alignPayDayPicker', { day });
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      onPress={openPicker}
      style={[s.flx_row, s.aic, s.pa3, outline, row]}
      testID="alignPayDayCta"
    >
      <LMText style={[s.f5, s.flx_i, s.mr2]}>
        {day ? titleCase(getWeekdayName(day)) : t('consumer.alignPayDay.paymentSelect.cta')}
      </LMText>
      <ChevronIconThin color={palette.gray70} size={sizes.h1} />
    </TouchableOpacity>
  );
};
