import { useEffect } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { isShortPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { setEntryPointIterable } from '../actions';
import { PayDayBanner } from '../components/PayDayBanner';

/** The offer that the link of a marketing message opens. */
export const AlignPayDayDrawer = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    amplitudeClient.logEvent(analyticsEventNames.POP_UP_CHOOSE_PREFERRED_DAY_VIEWED);
  });

  const tryIt = () => {
    amplitudeClient.logEvent(analyticsEventNames.POP_UP_CHOOSE_PREFERRED_DAY_CLICKED);
    dispatch(setEntryPointIterable(true));
    NavigationService.navigate('alignPayDayPicker', { day: null });
  };

  return (
    <LMBottomSheetDynamicV2>
      <PayDayBanner />
      <View style={[s.asfs, s.bg_primary, s.br5, s.ph2, s.mt3]}>
        <LMText I18nId="consumer.profileTab.loyalty" style={[s.f7, s.b]} />
      </View>
      <LMText
        accessibilityRole="header"
        I18nId="consumer.alignPayDay.drawer.title"
        style={[isShortPhone ? s.f4 : s.f3, s.b, s.mv2]}
      />
      <LMText style={isShortPhone ? s.f6 : s.f5}>
        {t('consumer.alignPayDay.drawer.content').trim()}
      </LMText>
      <LMText I18nId="consumer.alignPayDay.drawer.warning" style={[s.f6, s.gray50, s.mv3]} />
      <LMButton semiRounded I18nId="consumer.alignPayDay.drawer.cta" onPress={tryIt} />
    </LMBottomSheetDynamicV2>
  );
};
