import { View } from 'react-native';

import { getCountryCode } from '../../consumer/selectors';
import { INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW } from '../../preApprovals/actions';
import { getAmountToSpend } from '../../preApprovals/selectors';
import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { LMCloseButton } from '../../sharedComponents/buttons/LMCloseButton';
import { LMModalWrapper } from '../../sharedComponents/containers/LMModalWrapper';
import { useEscapeKey } from '../../sharedComponents/containers/useEscapeKey';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMLargeAmount } from '../../sharedComponents/instalments/LMLargeAmount';
import { TooltipTriangle } from '../../sharedComponents/panels/TooltipTriangle';
import { LMGradientSeparator } from '../../sharedComponents/rows/LMGradientSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { IsLoading } from '../../state/loading/selectors';
import { palette } from '../../styles/palette';
import { s, sizes } from '../../styles/tachyons';

export const AvailableToSpendModal = () => {
  const goBack = useGoBack();
  const country = useAppSelector(getCountryCode);
  const amount = useAppSelector(state => Number(getAmountToSpend(state).amount));
  const isLoading = useAppSelector(state =>
    IsLoading(state, INITIATE_CREATE_PRE_APPROVAL_SUMMARY_FLOW),
  );
  useEscapeKey(goBack);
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
          <LMActivityIndicator accessibilityLabel="appLoadingIndicator" style={[s.asc, s.mb2]} />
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
