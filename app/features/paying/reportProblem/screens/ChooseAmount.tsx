import { useState } from 'react';
import { View } from 'react-native';

import { isValidDecimalNumber } from '#/core/helpers/validators/isValidDecimalNumber';
import { toCents } from '#/core/i18n/cents';
import { t } from '#/core/i18n/I18n';
import { formatMoney, getCurrencySymbolByCurrency } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { FieldError } from '#/core/sharedComponents/inputs/FieldError';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { UPDATE_AMOUNT_AND_DATE } from '../actions';
import type { ReportStepProps } from '../types';

const isPartOf = (total: number, text: string) =>
  isValidDecimalNumber(text) && toCents(text) > 0 && toCents(text) < toCents(total);

export const ChooseAmount = ({ order }: ReportStepProps) => {
  const dispatch = useAppDispatch();
  const [isCustom, setIsCustom] = useState(false);
  const [typed, setTyped] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  const { amount: total = 0, currency } = order.orderSummary?.orderAmountAfterRefund ?? {};

  const type = (text: string) => {
    setTyped(text);
    setIsRefused(false);
  };
  const confirm = () => {
    const custom = typed.replaceAll(',', '.');
    if (isCustom && !isPartOf(total, custom)) return setIsRefused(true);
    const amount = isCustom ? custom : String(total);
    dispatch({ type: UPDATE_AMOUNT_AND_DATE, amount, expectedDate: '' });
    return NavigationService.navigate('uploadContainer', { order });
  };

  return (
    <StepPage button={<StepButton I18nId="orders.reportProblem.continue2" onPress={confirm} />}>
      <LMTitleText I18nId="orders.reportProblem.disputeAmount" style={s.mb4}>
        {total && currency ? ` ${formatMoney({ amount: total, currency })} ${currency}` : null}
      </LMTitleText>
      <LMCheckbox selected={isCustom} onPress={() => setIsCustom(!isCustom)}>
        <LMText I18nId="orders.reportProblem.notTheSame" style={s.f5} />
      </LMCheckbox>
      {isCustom ? (
        <View style={s.mt4}>
          <LMText I18nId="orders.reportProblem.value" style={[s.f5, s.b]} />
          <View style={[s.flx_row, s.aic]}>
            {currency ? (
              <LMText style={[s.f3, s.b, s.mt3, s.mr2]}>
                {getCurrencySymbolByCurrency(currency)}
              </LMText>
            ) : null}
            <LMTextInput
              standardPlaceholder
              accessibilityLabel={t('orders.reportProblem.value')}
              keyboardType="decimal-pad"
              // An iPhone's number pad covers the button, and has no other key that closes it.
              returnKeyType="done"
              theme={isRefused ? 'error' : 'default'}
              value={typed}
              onChangeText={type}
              containerStyle={s.flx_i}
            />
          </View>
          {isRefused ? <FieldError error={t('orders.reportProblem.invalidAmount')} /> : null}
        </View>
      ) : null}
    </StepPage>
  );
};
