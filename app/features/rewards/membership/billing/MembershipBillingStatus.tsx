import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useBackButton } from '#/core/navigation/useBackButton';
import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getMembershipBillingStatus } from '../actions';

/** Where the billing page leads back to. Only the flow that it starts leads on. */
export const MembershipBillingStatus = ({ referenceId }: { referenceId: string }) => {
  const dispatch = useAppDispatch();
  const isAmerican = useAppSelector(getCountryCode) === 'US';
  useBackButton();

  // A second payment comes back to the screen that is open already, even with the same reference.
  useWhileFocused(() => dispatch(getMembershipBillingStatus(referenceId)), referenceId);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white, s.ph3]}>
      <ScrollView style={s.flx_i}>
        <LMTitleText I18nId="membership.billingPending.title" style={[s.mt5, s.mb3]} />
        <LMText I18nId="membership.billingPending.description" style={s.f5} />
        <View aria-busy style={[s.aic, s.mt4]}>
          <LMLoadingLogo />
          <LMText I18nId="membership.billingPending.loading" style={[s.f6, s.b, s.tc, s.mv4]} />
        </View>
      </ScrollView>
      {isAmerican ? (
        <LMText
          I18nId="membership.billingPending.disclaimer"
          style={[s.f8, s.gray50, s.mv3]}
          testID="billingDisclaimer"
        />
      ) : null}
    </SafeAreaView>
  );
};
