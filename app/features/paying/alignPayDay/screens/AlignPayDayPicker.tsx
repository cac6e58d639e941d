import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { DayList } from '../components/DayList';
import { PayDayPage } from '../components/PayDayPage';
import { useIsEntryPointIterable } from '../hooks';
import type { PayDay } from '../types';

interface Props extends Pick<ScreenProps, 'route'> {
  /** The day to start from. */
  day?: PayDay | null;
}

export const AlignPayDayPicker = ({ day, route }: Props) => {
  const isFromMarketing = useIsEntryPointIterable();
  const [pick, setPick] = useState(day);
  // So that the switch is off behind the sheet that asks whether to turn it off.
  const selected = useIsFocused() ? pick : null;
  const label = t('consumer.alignPayDay.deleteDrawer.title');

  const choose = (preferredDay: PayDay) => {
    amplitudeClient.logEventWithProps(
      isFromMarketing
        ? analyticsEventNames.POP_UP_PREFERRED_DAY_CLICKED
        : analyticsEventNames.SETTING_PREFERRED_DAY_CLICKED,
      { preferredDay, routeName: route, previousChoice: day },
    );
    setPick(preferredDay);
  };
  const goOn = () => {
    if (selected) NavigationService.navigate('alignPayDayConfirm', { day: selected });
  };

  return (
    <PayDayPage
      titleId="consumer.alignPayDay.picker.title"
      button={
        <LMButton
          semiRounded
          disabled={!selected || selected === day}
          I18nId="consumer.alignPayDay.picker.cta"
          onPress={goOn}
        />
      }
    >
      <View style={[s.flx_row, s.aic, s.mt2, s.mb3]}>
        <LMText style={[s.f5, s.b, s.flx_i, s.mr3]}>{label}</LMText>
        <LMSwitch
          accessibilityLabel={label}
          disabled={!selected}
          onValueChange={() => NavigationService.navigate('alignPayDayDeleteDrawer')}
          value={Boolean(selected)}
        />
      </View>
      <DayList onPick={choose} selected={selected} />
      <LMText I18nId="consumer.alignPayDay.picker.note" style={[s.f6, s.gray50, s.mt3]} />
    </PayDayPage>
  );
};
