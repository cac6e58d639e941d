import { useState } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';
import { readAmount } from './amountText';
import { confirmAmountText, getMaximum, openConfirmation, outOfBoundsText } from './customAmount';
import { getNotation } from './notation';

export interface PartialPaymentProps extends Pick<ScreenProps, 'navigation'> {
  order: OrderRecord;
}

/** An amount of one's own, typed on the phone's keyboard. */
export const PartialPaymentV1 = ({ order, navigation }: PartialPaymentProps) => {
  const [text, setText] = useState<string>();
  const maximum = getMaximum(order);
  const { symbol, separator } = getNotation(maximum.currency);
  const amount = readAmount(text ?? '', separator, maximum.amount);
  const money = amount === undefined ? undefined : { ...maximum, amount };

  const onPressConfirmAmount = () => {
    // A second tap would close the screen under the sheet.
    if (!money || !navigation.isFocused()) return;
    navigation.goBack();
    openConfirmation(order, money);
    amplitudeClient.logEventWithProps('Custom Payment Drawer - Confirm Amount Clicked', {
      customAmount: text?.replace(',', '.'),
      orderId: order.id,
    });
  };

  return (
    <>
      <LMText
        I18nId="orders.partialPayment.customPayment"
        interpolationValues={{ repayment: t('repayment') }}
        style={s.f5}
      />
      <View style={[s.flx_row, s.aic, s.mt3, s.ph3, s.pv2, s.br4, s.bg_white]}>
        <LMText style={[s.f3, s.b, s.mr2]}>{symbol}</LMText>
        <LMValidatedInput
          borderless
          standardPlaceholder
          autoFocus
          keyboardType="decimal-pad"
          returnKeyType="next"
          placeholder={t('orders.installmentPayment.enterAmount')}
          accessibilityLabel={t('orders.partialPayment.input.accessibilityLabel')}
          value={text ?? ''}
          onChangeText={setText}
          fontSize={s.f3}
          containerStyle={s.flx_i}
          testID="customAmountInput"
        />
      </View>
      {text !== undefined && !money ? (
        <LMErrorText style={[s.f6, s.mt2]}>{outOfBoundsText(maximum)}</LMErrorText>
      ) : null}
      <LMButton
        semiRounded
        disabled={!money}
        onPress={onPressConfirmAmount}
        style={s.mt4}
        testID="confirmCustomAmountButton"
      >
        {confirmAmountText(money)}
      </LMButton>
    </>
  );
};
