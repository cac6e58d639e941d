import { useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getPromoWalletEnabled } from '#/core/featureFlags/selectors';
import { I18n, t } from '#/core/i18n/I18n';
import { formatNumberAsMoney, getCurrencySymbol } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { withLatinDigits } from '#/core/sharedComponents/inputs/withLatinDigits';
import { LMPaymentDateListHorizontal } from '#/core/sharedComponents/instalments/LMPaymentDateListHorizontal';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMFlashingText } from '#/core/sharedComponents/text/LMFlashingText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { calculatePaymentAmounts } from '../calculatePaymentAmounts';
import { type DatedContract, listPaymentDates } from '../listPaymentDates';
import { ActivePromoBanner } from '../promo/ActivePromoBanner';
import { readAmount } from './readAmount';

interface Props {
  repaymentContract?: DatedContract;
}

const INSTALMENTS = 4;
const MAX_LENGTH = 7;
const DOT = { width: 1, height: 1 };

const openPromoWallet = () => {
  Keyboard.dismiss();
  NavigationService.navigate('promoWallet', { backTitle: ' ' });
};

export const PaymentCalculatorScreen = ({ repaymentContract }: Props) => {
  const country = useAppSelector(getCountryCode);
  const hasPromoWallet = useAppSelector(getPromoWalletEnabled);
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');

  const amount = readAmount(text, I18n.currentLocale());
  const dates = listPaymentDates(repaymentContract);
  // Where consumers pay in three, three quarters would understate the price.
  const count = Math.min(dates.length, INSTALMENTS);
  const amounts = amount
    ? calculatePaymentAmounts(amount, country, count)
    : Array<string>(count).fill('...');

  return (
    <SafeAreaView edges={['bottom']} style={s.flx_i}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]} keyboardShouldPersistTaps="handled">
        <LMTitleText I18nId="preApprovals.calculatorModal.header" />
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => input.current?.focus()}
          style={[s.mt4, s.aic]}
        >
          <View style={s.flx_row} testID="calculatorAmount">
            <LMText adjustsFontSizeToFit numberOfLines={1} style={[s.b, s.f1]}>
              {text ? formatNumberAsMoney(amount, country) : getCurrencySymbol(country)}
            </LMText>
            {text ? null : (
              <LMFlashingText aria-hidden style={[s.f1, s.primary]}>
                |
              </LMFlashingText>
            )}
          </View>
          <LMText I18nId="preApprovals.calculatorModal.payment" style={[s.f5, s.gray40, s.tc]} />
          <TextInput
            ref={input}
            accessibilityLabel={t('preApprovals.calculatorModal.payment')}
            testID="purchaseAmount"
            autoCapitalize="none"
            autoFocus
            keyboardType="numeric"
            maxLength={MAX_LENGTH}
            onChangeText={withLatinDigits({ keyboardType: 'numeric', onChangeText: setText })}
            returnKeyType="go"
            style={styles.unseen}
            value={text}
          />
        </Pressable>
        <LMDottedLine dotColor={palette.black} dotDimensions={DOT} spacing={1} style={s.mv4} />
        <LMText
          accessibilityRole="header"
          I18nId="preApprovals.calculatorModal.paymentSchedule"
          style={[s.b, s.f5, s.mb3]}
        />
        <LMPaymentDateListHorizontal paymentDates={dates} paymentAmounts={amounts} />
        <ActivePromoBanner onPress={hasPromoWallet ? openPromoWallet : undefined} style={s.mt3} />
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  // Screen readers pass by what is fully transparent.
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0.011 },
});
