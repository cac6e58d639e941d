import { Animated, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsFetchingConsumer } from '#/features/account/consumer/selectors';
import { getTaxShippingMessage } from '../../amountRules';
import { AmountField } from './AmountField';
import { ConsumerDetails } from './ConsumerDetails';
import type { PurchaseAmountParams } from './types';
import { usePurchaseAmount } from './usePurchaseAmount';
import { useSubmitAmount } from './useSubmitAmount';

interface Props {
  params: PurchaseAmountParams;
  footOpacity: Animated.Value;
}

export const PurchaseAmountForm = ({ params, footOpacity }: Props) => {
  const amount = usePurchaseAmount(params);
  const { submit, isSubmitting, failure, clearFailure } = useSubmitAmount(params, amount);
  const isBusy = useAppSelector(getIsFetchingConsumer) || isSubmitting;
  const { requested, suggested, cartAmount, isAnalysing } = amount;

  const isAdjusting = Boolean(params.existingCheckout);
  // The field is hidden during the analysis, and no portal shows an adjusted amount afterwards.
  const isDisabled = isBusy || !amount.isValid || (isAdjusting && isAnalysing);
  const send = () => {
    if (!isDisabled) submit();
  };
  const change = (text: string) => {
    if (!isSubmitting && amount.change(text)) clearFailure();
  };
  const message = failure ?? amount.ruleMessage;

  return (
    <>
      <View style={[s.flx_g1, s.mb3]}>
        <LMHeader subheader={t('ghostCard.createCard.subHeading')}>
          {t(isAdjusting ? 'ghostCard.adjustCard.heading' : 'ghostCard.createCard.heading')}
        </LMHeader>
        <View style={[s.mt4, s.mb3]}>
          <AmountField
            value={requested.amount}
            isLoading={isAnalysing}
            onChangeText={change}
            onSubmitEditing={send}
          />
        </View>
        <LMText aria-hidden={isAnalysing} style={[s.f6, s.mb2, isAnalysing && s.o_0]}>
          {getTaxShippingMessage(requested.amount, cartAmount, suggested)}
        </LMText>
        {message ? (
          <LMErrorText style={s.f6}>{message}</LMErrorText>
        ) : (
          <LMText style={[s.f6, s.mb2]}> </LMText>
        )}
      </View>
      <Animated.View style={{ opacity: footOpacity }}>
        <ConsumerDetails />
        <LMButton
          semiRounded
          I18nId={
            isAdjusting
              ? 'ghostCard.createCard.adjustCardButton'
              : 'ghostCard.createCard.continueButton'
          }
          loading={isBusy}
          disabled={isDisabled}
          onPress={send}
        />
      </Animated.View>
    </>
  );
};
