import { ScrollView, View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { cashbackOptInRoutine } from '../actions';
import { regionalText } from '../regionalText';
import { getHasJoinedCashback } from '../selectors';

const openOptOut = () => {
  amplitudeClient.logEvent(analyticsEventNames.CASHBACK_SETTINGS_OPT_OUT_CLICK);
  NavigationService.navigate('cashbackOptOutBottomSheet', { logParams: { context: 'settings' } });
};

export const CashbackOffersSettingsScreen = () => {
  const dispatch = useAppDispatch();
  const hasJoined = useAppSelector(getHasJoinedCashback);
  const isJoining = useIsLoading(cashbackOptInRoutine.REQUEST, true);
  const [optIn] = useActOnce(() => {
    amplitudeClient.logEvent(analyticsEventNames.CASHBACK_SETTINGS_OPT_IN_CLICK);
    dispatch(cashbackOptInRoutine.request({ shouldShowErrorOnFailure: true }));
  }, isJoining);

  return (
    <ScrollView contentContainerStyle={[s.ph3, s.pb4]} style={s.bg_white}>
      <LMTitleText I18nId="cashback.settings.title" />
      <LMDottedLine style={s.mv3} />
      <View style={[s.flx_row, s.aic, s.jcsb]}>
        <LMText I18nId="cashback.settings.subtitle" style={[s.flx_i, s.f5, s.b, s.mr2]} />
        <LMButton
          I18nId={`cashback.settings.${hasJoined ? 'optOut' : 'optIn'}`}
          loading={isJoining}
          onPress={hasJoined ? openOptOut : optIn}
          semiRounded
          shimmerOnTop
          small
          testID="optInOutButton"
          type="primary-dark"
        />
      </View>
      <LMText style={[s.f6, s.gray50, s.mt3]}>
        {regionalText(`cashback.settings.opted${hasJoined ? 'In' : 'Out'}Description`)}
      </LMText>
    </ScrollView>
  );
};
