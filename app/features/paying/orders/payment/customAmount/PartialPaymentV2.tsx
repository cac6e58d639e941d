import { useState } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMNumericKeypadV2 } from '#/core/sharedComponents/codes/LMNumericKeypadV2';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderRecord } from '../../types';
import { AmountPage } from '../components/AmountPage';
import { isOutOfBounds, pressKey } from './amountText';
import { confirmAmountText, getMaximum, openConfirmation, outOfBoundsText } from './customAmount';
import { getNotation } from './notation';
import { TypedAmount } from './TypedAmount';
import { useShake } from './useShake';

const stage: ViewStyle = { flexGrow: 1 };
/** Holds the error's two lines, so that nothing moves under the thumb when it comes. */
const caption: ViewStyle = { minHeight: 48 };

/** An amount of one's own, typed on the app's keypad. */
export const PartialPaymentV2 = ({ order }: { order: OrderRecord }) => {
  const [text, setText] = useState('0');
  const { shake, shakeStyle } = useShake();
  const maximum = getMaximum(order);
  const { currency } = maximum;
  const hasError = isOutOfBounds(text, maximum.amount);
  const money = !hasError && Number(text) > 0 ? { amount: Number(text), currency } : undefined;

  const handleKey = (key: string) => {
    const next = pressKey(text, key, maximum.amount);
    if (next === undefined || (!hasError && isOutOfBounds(next, maximum.amount))) shake();
    setText(next ?? text);
  };

  const onPressConfirmAmount = () => {
    if (money) openConfirmation(order, money);
  };

  return (
    <AmountPage
      buttonText={confirmAmountText(money)}
      disabled={!money}
      onConfirm={onPressConfirmAmount}
    >
      <View style={[s.jcc, stage]}>
        <Animated.View style={shakeStyle}>
          <TypedAmount text={text} currency={currency} hasError={hasError} />
        </Animated.View>
        <View style={[s.mt1, caption]}>
          {hasError ? (
            <LMErrorText style={[s.f6, s.b, s.tc]}>{outOfBoundsText(maximum)}</LMErrorText>
          ) : (
            <LMText style={[s.f6, s.b, s.tc]}>{t('orders.installmentPayment.customAmount')}</LMText>
          )}
        </View>
      </View>
      <LMNumericKeypadV2 separator={getNotation(currency).separator} onKeyPressed={handleKey} />
    </AmountPage>
  );
};
