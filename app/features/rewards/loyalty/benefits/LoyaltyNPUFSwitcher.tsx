import { useEffect } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { changeNPUFEnrollment, getNPUFEnrollment } from '../actions';
import * as selectors from '../selectors';

const RETRY_TIME = 3000;
const LABEL = 'loyaltyV2.benefits.npufSwitcherLabel';

/** Asks whether the consumer pays nothing up front until an answer has come. */
const useEnrollment = () => {
  const dispatch = useAppDispatch();
  const enrollment = useAppSelector(selectors.getNPUFEnrollment);
  const { error: isUnknown, isFetching } = enrollment;
  const ask = useEffectEvent(() => {
    if (!isFetching) dispatch(getNPUFEnrollment());
  });
  useEffect(() => {
    if (!isUnknown) return undefined;
    ask();
    const timer = setInterval(() => ask(), RETRY_TIME);
    return () => clearInterval(timer);
  }, [isUnknown]);
  return enrollment;
};

/** Switches paying nothing up front on and off. */
export const LoyaltyNPUFSwitcher = () => {
  const dispatch = useAppDispatch();
  const { isEnrolled = false, isFetching, error: isUnknown } = useEnrollment();
  const canBeSwitched = useAppSelector(selectors.getLoyaltyV2NPUFOptInEnabled);
  const isTooEarly = useAppSelector(
    state =>
      selectors.getNPUFTenureRequirementEnabled(state) &&
      !selectors.getHasBeenOneYearSinceFirstOrder(state),
  );
  const [updateNPUFEnrollmentStatus] = useActOnce(() => {
    dispatch(changeNPUFEnrollment(!isEnrolled));
    amplitudeClient.logEventWithProps('Loyalty - NPUF Toggle State', {
      npufIsEnrolled: !isEnrolled,
    });
  }, isFetching);

  if (isUnknown || !canBeSwitched || isTooEarly) return null;
  return (
    <View style={[s.flx_row, s.aic, s.jcsb, s.bt, s.b__gray80, s.pv3, s.mt3]}>
      <LMText I18nId={LABEL} style={[s.f5, s.b, s.flx_i, s.mr3]} />
      <LMSwitch
        accessibilityLabel={t(LABEL)}
        disabled={isFetching}
        onValueChange={updateNPUFEnrollmentStatus}
        value={isEnrolled}
      />
    </View>
  );
};
