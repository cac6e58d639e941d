import { View } from 'react-native';

import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMModalWrapper } from '#/core/sharedComponents/containers/LMModalWrapper';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMLargeAmount } from '#/core/sharedComponents/instalments/LMLargeAmount';
import { TooltipTriangle } from '#/core/sharedComponents/panels/TooltipTriangle';
import { LMGradientSeparator } from '#/core/sharedComponents/rows/LMGradientSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW } from '#/features/inStore/preApprovals/actions';
import { getAmountToSpend } from '#/features/inStore/preApprovals/selectors';

export const AvailableToSpendModal = () => {
  const goBack = useGoBack();
  const country = useAppSelector(getCountryCode);
  const amount = useAppSelector(state => Number(getAmountToSpend(state).amount));
  const isLoading = useAppSelector(state =>
    IsLoading(state, INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW),
  );
  useCloseKeys(goBack);
  return (
    <LMModalWrapper showCloseButton={false} style={[s.mh3, s.br4, { marginTop: 70 + sizes.ma6 }]}>
      <View style={[s.bg_primary, s.pv3, s.ph4]}>
        <LMText
          accessibilityRole="header"
          I18nId="orders.availableToSpend.modal.spendAnyAmount"
          semibold
          style={[s.tc, s.mh2]}
        >
          {' '}
          <LMText I18nId="orders.availableToSpend.modal.upto" style={s.b} />
        </LMText>
        <LMCloseButton color={palette.black} onPress={goBack} small />
      </View>
      <TooltipTriangle height={8} style={s.asc} />
      <View style={s.pa4}>
        {isLoading ? (
          <LMActivityIndicator style={[s.asc, s.mb2]} />
        ) : (
          <>
            <LMLargeAmount amount={amount} countryCode={country} testID="amount" />
            <LMGradientSeparator />
          </>
        )}
        <LMText
          I18nId="orders.availableToSpend.modal.amountWillChange"
          style={[s.tc, s.f6, s.gray40, s.mt2]}
        />
      </View>
    </LMModalWrapper>
  );
};
