import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { t } from '#/core/i18n/I18n';
import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { cancelPreApproval } from '#/features/inStore/preApprovals/actions';
import { FineDots } from '#/features/inStore/preApprovals/FineDots';
import {
  cancelCardCvv,
  submitCardCvv,
  TOKENIZE_CARD_REQUEST,
} from '#/features/paying/cards/actions';
import type { CardFormValues } from '#/features/paying/cards/cardForm/cardFormState';
import { LMCardForm } from '#/features/paying/cards/cardForm/LMCardForm';
import { getDefaultCard } from '#/features/paying/cards/selectors';
import type { CardRecord } from '#/features/paying/cards/types';
import { useSetUpEvent } from './useSetUpEvent';

const toFormValues = (card: CardRecord): CardFormValues => ({
  ...card,
  cardExpiryMonth: card.expiry?.slice(5, 7),
  cardExpiryYear: card.expiry?.slice(2, 4),
});

/** The payment waits for one answer: the code, or that none comes. */
export const LumoraCardCVV = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const logEvent = useSetUpEvent();
  const { bottom } = useSafeAreaInsets();
  const isKeyboardShown = useKeyboardStatus();
  const card = useAppSelector(getDefaultCard);
  const isLoading = useIsLoading(TOKENIZE_CARD_REQUEST, true);
  const ending = useRef<'submitted' | 'closed'>(undefined);

  useEffect(
    () => () => {
      if (ending.current !== 'submitted') dispatch(cancelCardCvv());
    },
    [dispatch],
  );

  const submit = ({ cardSecurityCode }: CardFormValues) => {
    if (ending.current || !cardSecurityCode) return;
    ending.current = 'submitted';
    dispatch(submitCardCvv(cardSecurityCode));
    goBack();
  };
  const close = () => {
    if (ending.current) return;
    ending.current = 'closed';
    logEvent('Switched to In-Store Card');
    dispatch(cancelPreApproval());
  };

  return (
    <LMKeyboardAvoidingView style={s.flx_i}>
      <LMBottomSheet
        closeButtonPosition="right"
        hidePill
        navigation={useNavigation()}
        onClose={close}
        showCloseButton
      >
        <View style={{ marginBottom: isKeyboardShown ? 0 : bottom }}>
          <LMText I18nId="POS.card.inStore.bottomSheetCvv.header" style={s.f5} />
          <FineDots style={s.mv3} />
          <LMText
            accessibilityRole="header"
            I18nId="POS.card.inStore.bottomSheetCvv.title"
            style={[s.f5, s.b, s.mb3]}
          />
          <LMCardForm
            buttonTitle={t('POS.card.inStore.bottomSheetCvv.button')}
            cardExpiryEditable={false}
            cardNameEditable={false}
            cardNumberEditable={false}
            dismissKeyboard={false}
            hideFormWhenLoading
            highlightBorderWhenFocus
            initialCard={card && toFormValues(card)}
            isLoading={isLoading}
            onSubmit={submit}
            showCardHolderName={false}
            showCardTypeInFront
          />
        </View>
      </LMBottomSheet>
    </LMKeyboardAvoidingView>
  );
};
