import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import { addCardError, newCardDetailsChanged } from '#/features/paying/cards/actions';
import { validateCardCvv } from '#/features/paying/cards/cardValidators';
import {
  getCardsState,
  getIsFirstFetching,
  getIsPosting as getIsPostingCard,
} from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import { getIsPosting as getIsPostingOrder } from '../../selectors';
import { getAchEligibilityBasedOnRoute } from './bankOffer';
import { canPayWith, hasSelectionChanged } from './selectionRules';
import type { ChooserProps, ChooserRoute } from './types';
import { useCurrentMethod } from './useCurrentMethod';
import { useListedCards } from './useListedCards';
import { useSelection } from './useSelection';
import { useWalletOffer } from './useWalletOffer';

export const MISSING_CODE = 'existingCardSecurityCode';

const showLocalisationsByRouteName = (routeName: ChooserRoute) =>
  routeName === 'orderPaymentMain'
    ? {
        confirm: t('payments.container.submitPayment'),
        addCard: t('payments.container.submitPayment'),
      }
    : {
        confirm: t('payments.container.confirm'),
        addCard: t('payments.container.addPaymentMethod'),
      };

/** What is on offer, what is chosen, and the press that hands it on. */
export const useChooser = (props: ChooserProps) => {
  const { routeName, orderPaymentType, confirmAction } = props;
  const dispatch = useAppDispatch();
  const cards = useListedCards(props);
  const selecting = useSelection(routeName);
  useCurrentMethod(props, cards, selecting);
  const wallet = useWalletOffer(props);
  const accounts = useAppSelector(getBankAccountsSaved) ?? [];
  const isBankEligible = useAppSelector(state => getAchEligibilityBasedOnRoute(state, routeName));
  const hasTindlePay = useAppSelector(isTindlePayAvailable);
  const securityCode = useAppSelector(state => getCardsState(state).existingCardSecurityCode);
  const isWorking = useAppSelector(
    state => getIsFirstFetching(state) || getIsPostingCard(state) || getIsPostingOrder(state),
  );
  const isBusy = isWorking || Boolean(props.isPosting);

  const { selection } = selecting;
  const card = cards.find(({ token }) => token === selection.cardToken);
  const lacksCode =
    card?.cvvRequired && !validateCardCvv({ ...card, cardSecurityCode: securityCode }).isValid;
  const account = accounts.find(({ id }) => String(id) === String(selection.bankAccountId));
  const shouldButtonBeDisabled =
    !canPayWith({ selection, card, account, hasTindlePay }) ||
    (Boolean(props.buttonDisabledUntilSelectionChanges) && !hasSelectionChanged(selection, props));

  const confirmSaved = () => {
    if (lacksCode) {
      dispatch(addCardError(t('payments.container.clientSideValidation'), MISSING_CODE));
      return;
    }
    confirmAction({
      cardParams: { token: selection.cardToken, cardSecurityCode: securityCode, id: card?.id },
      isNewCard: false,
      isPayingWithApplePay: selection.isApplePay,
      isPayingWithTindlePay: selection.isTindlePay,
      isPayingWithBankAccount: selection.bankAccountId !== null,
      selectedBankAccountId: selection.bankAccountId,
    });
  };

  const confirmNew = (cardParams: CardParams) => {
    // The loader takes the form's place. After a refusal the form starts anew from these.
    dispatch(newCardDetailsChanged(cardParams));
    confirmAction({
      cardParams,
      isNewCard: true,
      isPayingWithApplePay: false,
      isPayingWithTindlePay: false,
      isPayingWithBankAccount: false,
      selectedBankAccountId: selection.bankAccountId,
    });
  };

  const [handleContinuePressed] = useActOnce(
    (newCard?: CardParams) => (newCard ? confirmNew(newCard) : confirmSaved()),
    isBusy,
  );

  return {
    ...selecting,
    texts: showLocalisationsByRouteName(routeName),
    orderPaymentType,
    cards,
    accounts,
    wallet,
    isBankEligible,
    hasTindlePay,
    card,
    account,
    securityCode,
    lacksCode,
    isBusy,
    shouldButtonBeDisabled,
    handleContinuePressed,
  };
};

export type Chooser = ReturnType<typeof useChooser>;
