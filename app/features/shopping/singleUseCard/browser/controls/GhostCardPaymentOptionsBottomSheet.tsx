import type { RefObject } from 'react';
import { View } from 'react-native';

import { environment } from '#/core/config/environment';
import { t } from '#/core/i18n/I18n';
import { formatMoney, type MoneyText } from '#/core/i18n/money';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { isEligibleForAdjust } from '../../cartRules';
import type { GhostCardMerchant } from '../../merchant';
import type { SingleUseCardTokens } from '../../types';
import { MerchantLogo } from './MerchantLogo';
import { PlainSheet } from './PlainSheet';
import { useAdjustToSuggestion } from './useAdjustToSuggestion';

interface Props {
  merchant: GhostCardMerchant;
  virtualCardAmount: MoneyText;
  /** A charge that was declined. */
  updateVirtualCardAmount?: MoneyText;
  /** What the cart has grown to. */
  suggestedCardAmount?: MoneyText;
  tokens?: SingleUseCardTokens;
  ref: RefObject<SheetHandle | null>;
  onApplyPress: () => void;
  onUpdatePress: () => void;
  onCustomAdjustPress: () => void;
  onCancelPress: () => void;
  onInsufficientAmountFlowPressForDev: () => void;
}

const UpdateButton = ({ amount, ...button }: LMButtonProps & { amount: MoneyText }) => (
  <LMButton
    {...button}
    semiRounded
    type="primary-dark"
    I18nId="ghostCard.browser.optionUpdateAmount"
    interpolationValues={{ amount: formatMoney(amount) }}
  />
);

const Link = (props: { I18nId: string; disabled?: boolean; onPress: () => void }) => (
  <View style={[s.mt3, s.pv1, s.aic]}>
    <LMBlueLink {...props} style={[s.f5, s.tc, props.disabled && s.gray40]} />
  </View>
);

export const GhostCardPaymentOptionsBottomSheet = ({
  merchant,
  virtualCardAmount,
  updateVirtualCardAmount,
  suggestedCardAmount,
  tokens,
  ref,
  ...on
}: Props) => {
  const { adjust, isBusy, errorMessage } = useAdjustToSuggestion(merchant, virtualCardAmount, () =>
    ref.current?.close(),
  );

  const renderMainAction = () => {
    if (updateVirtualCardAmount) {
      return <UpdateButton amount={updateVirtualCardAmount} onPress={on.onUpdatePress} />;
    }
    if (
      !suggestedCardAmount ||
      !isEligibleForAdjust(virtualCardAmount, suggestedCardAmount, true)
    ) {
      return (
        <LMButton
          type="primary-dark"
          semiRounded
          I18nId="ghostCard.browser.optionApply"
          onPress={on.onApplyPress}
        />
      );
    }
    if (!tokens) return null;
    return (
      <>
        <LMText style={[s.f6, s.mb3]}>
          {`${t('ghostCard.browser.editPaymentOptions.detectCardAdjustment')} `}
          <LMText
            I18nId="ghostCard.browser.editPaymentOptions.suggestCardAdjustment"
            style={[s.f6, s.b]}
          />
        </LMText>
        {errorMessage ? <LMErrorText style={[s.f6, s.mb3]}>{errorMessage}</LMErrorText> : null}
        <UpdateButton
          amount={suggestedCardAmount}
          loading={isBusy}
          disabled={isBusy}
          onPress={() => adjust(tokens, suggestedCardAmount)}
        />
        <Link
          I18nId="ghostCard.browser.optionUpdateCustomAmount"
          disabled={isBusy}
          onPress={on.onCustomAdjustPress}
        />
      </>
    );
  };

  return (
    <PlainSheet ref={ref} enableContentPanningGesture={false}>
      <View style={[s.flx_row, s.aic, s.mb4, s.pr4]}>
        <MerchantLogo merchant={merchant} />
        <View style={[s.flx_i, s.ml3]}>
          <LMText
            accessibilityRole="header"
            I18nId="ghostCard.browser.editPaymentOptions.heading"
            style={[s.f6, s.gray40]}
          />
          <LMText style={[s.f2, s.b]}>{formatMoney(virtualCardAmount)}</LMText>
        </View>
      </View>
      {renderMainAction()}
      <Link I18nId="ghostCard.browser.optionCancel" disabled={isBusy} onPress={on.onCancelPress} />
      {environment.isDev ? (
        <Link
          I18nId="ghostCard.browser.optionDevAdjustAmount"
          onPress={on.onInsufficientAmountFlowPressForDev}
        />
      ) : null}
    </PlainSheet>
  );
};
