import { useRef } from 'react';
import { View } from 'react-native';

import { useIsMounted } from '#/core/helpers/useIsMounted';
import { t } from '#/core/i18n/I18n';
import { formatMoney, type MoneyText } from '#/core/i18n/money';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { s, sizes } from '#/core/styles/tachyons';
import { adjustCard } from '../changeCard';
import { handleCardFailure } from '../errors';
import type { GhostCardMerchant } from '../merchant';
import { refreshBrowserSilently, updateBrowserCard } from '../refreshBrowserSilently';
import { showCardToast } from '../showCardToast';
import type { GhostCardResult, SingleUseCardTokens } from '../types';

interface Props {
  merchant: GhostCardMerchant;
  tokens: SingleUseCardTokens;
  /** What the merchant tried to charge. */
  updateVirtualCardAmount: MoneyText;
}

/** Offers to raise the card to a charge that was declined. */
export const GhostCardInsufficientAmountScreen = ({
  merchant: { name: merchantName },
  tokens,
  updateVirtualCardAmount: amount,
}: Props) => {
  const isMounted = useIsMounted();
  const hasLeft = useRef(false);

  /** The sheet may be closed while the update runs: it is left once. */
  const navigateBackToBrowser = (result: GhostCardResult) => {
    const params = { ...result, orderPlaced: true };
    if (hasLeft.current || !isMounted()) updateBrowserCard(tokens.token, params);
    else refreshBrowserSilently(params);
    hasLeft.current = true;
  };
  const leavePending = () => {
    if (!hasLeft.current) navigateBackToBrowser({ updateVirtualCardAmount: amount });
  };

  const [update, isUpdating] = useActOnce(async () => {
    try {
      const granted = await adjustCard(tokens, amount);
      const isEnough = Number(granted.amount) >= Number(amount.amount);
      navigateBackToBrowser({
        virtualCardAmount: granted,
        updateVirtualCardAmount: isEnough ? undefined : amount,
      });
    } catch (error) {
      leavePending();
      const refusal = t('ghostCard.insufficientAmount.toast.error');
      const content = handleCardFailure(error, 'adjust', refusal);
      showCardToast({ content, type: 'FAILURE', duration: TOAST_DURATION.LONG });
    }
  });

  return (
    <LMBottomSheet hidePill showCloseButton showLogo goBack={false} onClose={leavePending}>
      <LMTitleText
        I18nId="ghostCard.insufficientAmount.heading"
        interpolationValues={{ merchantName }}
        style={s.mv3}
      />
      <LMHtmlText
        html={t('ghostCard.insufficientAmount.subHeading', { merchantName })}
        fontSize={sizes.f5}
      />
      <View style={[s.flx_row, s.aic, s.jcsb, s.mv4]}>
        <LMText I18nId="ghostCard.insufficientAmount.amountText" style={[s.flx_i, s.f5, s.b]} />
        <LMText style={[s.f3, s.b, s.ml3]}>{formatMoney(amount)}</LMText>
      </View>
      <LMButton
        semiRounded
        I18nId="ghostCard.insufficientAmount.buttonText"
        loading={isUpdating}
        disabled={isUpdating || !(Number(amount.amount) > 0)}
        onPress={() => update()}
        style={s.mb3}
      />
    </LMBottomSheet>
  );
};
