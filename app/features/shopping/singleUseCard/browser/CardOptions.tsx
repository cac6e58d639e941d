import { type RefObject, useEffect, useState } from 'react';

import { sumAmounts } from '#/core/i18n/cents';
import { t } from '#/core/i18n/I18n';
import type { MoneyText } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { useAppDispatch } from '#/core/state/hooks';
import type { GhostCardBrowserParams, SingleUseCardTokens } from '../types';
import { GhostCardPaymentOptionsBottomSheet } from './controls/GhostCardPaymentOptionsBottomSheet';
import type { CardLogger } from './types';

const RETRIES_WITHOUT_NOTICE = 2;

interface Props {
  params: GhostCardBrowserParams;
  virtualCardAmount: MoneyText;
  suggestedCardAmount?: MoneyText;
  sheet: RefObject<SheetHandle | null>;
  logEvent: CardLogger;
  apply: () => void;
  openAmountScreen: (existingCheckout: SingleUseCardTokens) => void;
}

/** What the options of a live card do. It goes with the card, and its count of retries too. */
export const CardOptions = ({
  params,
  sheet,
  logEvent,
  apply,
  openAmountScreen,
  ...amounts
}: Props) => {
  const { merchant, tokens, updateVirtualCardAmount } = params;
  const dispatch = useAppDispatch();
  const [retries, setRetries] = useState(0);

  useEffect(() => {
    if (retries <= RETRIES_WITHOUT_NOTICE) return;
    dispatch(
      showToast({
        content: t('ghostCard.browser.toast.retryAttempts.title'),
        type: 'DEFAULT',
        duration: TOAST_DURATION.INDEFINITE,
        ctaText: t('ghostCard.browser.toast.retryAttempts.dismiss'),
        onCtaPress: () => logEvent('Max Retry Attempts'),
      }),
    );
  }, [retries, logEvent, dispatch]);

  const applyAgain = () => {
    apply();
    setRetries(retries + 1);
    logEvent('Retry Payment Details Option Click', { numOfRetryAttempts: retries });
  };
  const update = () => {
    if (!tokens || !updateVirtualCardAmount) return;
    NavigationService.navigate('ghostCardInsufficientAmount', {
      updateVirtualCardAmount,
      merchant,
      tokens,
    });
  };
  const enterAmount = () => {
    if (!tokens || !amounts.suggestedCardAmount) return;
    logEvent('Adjust Custom Amount Click');
    openAmountScreen(tokens);
  };
  const cancel = () => {
    if (!tokens) return;
    NavigationService.navigate('ghostCardCancelScreen', { merchant, tokens });
    logEvent('Cancel Purchase Option Click');
  };
  const pretendDecline = () => {
    if (!tokens) return;
    const amount = String(sumAmounts([amounts.virtualCardAmount.amount, 100]));
    NavigationService.navigate('ghostCardInsufficientAmount', {
      ...params,
      tokens,
      updateVirtualCardAmount: { amount, currency: 'USD' },
    });
  };

  const closing = (act: () => void) => {
    act();
    sheet.current?.close();
  };

  return (
    <GhostCardPaymentOptionsBottomSheet
      {...amounts}
      ref={sheet}
      merchant={merchant}
      tokens={tokens}
      updateVirtualCardAmount={updateVirtualCardAmount}
      onApplyPress={() => closing(applyAgain)}
      onUpdatePress={() => closing(update)}
      onCustomAdjustPress={() => closing(enterAmount)}
      onCancelPress={() => closing(cancel)}
      onInsufficientAmountFlowPressForDev={() => closing(pretendDecline)}
    />
  );
};
