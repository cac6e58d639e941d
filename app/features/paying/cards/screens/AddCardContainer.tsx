import { useLayoutEffect, useState } from 'react';

import { sentenceCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showBillingAddress } from '#/features/account/address/addressConfig';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { closeOrderErrorModal } from '#/features/paying/orders/actions';
import { listCards, paymentAddCard, resetNewCard } from '../actions';
import { LMCardForm } from '../cardForm/LMCardForm';
import { AddressItem } from '../components/AddressItem';
import { CardFailureModal } from '../components/CardFailureModal';
import { type BackRouteName, isBackRouteName } from '../paymentNavigation/addCardRoutes';
import * as selectors from '../selectors';
import type { CardParams, CardRecord } from '../types';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** Where to go once the card is added, in place of one screen back. */
  backRouteName?: BackRouteName | null;
}

const addedToast = ({ brand, truncatedNumber }: CardRecord) =>
  showToast({
    type: 'SUCCESS',
    content: t('cards.addCard.toast', {
      brand: brand?.length > 2 ? sentenceCase(brand) : '',
      truncatedNumber: truncatedNumber ?? '',
    }),
  });

export const AddCardContainer = ({ navigation, backRouteName }: Props) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const needsAddress = showBillingAddress(useAppSelector(getCountryCode));
  const isPosting = useAppSelector(selectors.getIsPosting);
  const hasCards = useAppSelector(selectors.hasCards);
  const errorMessage = useAppSelector(selectors.getErrorMessage);
  const showsFailure = useAppSelector(selectors.getShowFailureModal);
  const isChallenged = useAppSelector(selectors.get3DSChallengeState) !== null;
  const isScanning = useAppSelector(selectors.getIsCompleteAddScanning);
  const newCard = useAppSelector(selectors.getNewCard);
  // The loader takes the form's place, and the form starts anew from these afterwards.
  const [submitted, setSubmitted] = useState<CardParams>();

  useLayoutEffect(() => {
    // What failed on another screen says nothing of this card.
    dispatch(closeOrderErrorModal());
    // Opened by a link, it doesn't know yet whether there is another card to prefer.
    const { isFetching, hasDoneFirstFetch, hasListFailed } = selectors.getCardsState(
      store.getState(),
    );
    if (!isFetching && !hasDoneFirstFetch && !hasListFailed) dispatch(listCards());
    return () => void dispatch(resetNewCard());
  }, [dispatch, store]);

  const onAdded = (card: CardRecord) => {
    dispatch(addedToast(card));
    dispatch(listCards());
    if (!navigation.isFocused()) return;
    if (isBackRouteName(backRouteName)) NavigationService.navigate(backRouteName);
    else navigation.goBack();
  };

  const submit = (values: CardParams) => {
    const state = store.getState();
    if (selectors.getIsPosting(state)) return;
    setSubmitted(values);
    const address = selectors.getBillingAddress(state);
    dispatch(paymentAddCard({ ...values, address }, 'PROFILE', onAdded));
  };

  return (
    <>
      <LMLoadingContainer
        scroll
        isLoading={isPosting}
        header={<LMHeader headerStyle={s.mb4}>{t('cards.addCard.header')}</LMHeader>}
        style={pageMargins}
      >
        <LMCardForm
          initialCard={submitted ?? newCard}
          onSubmit={submit}
          buttonTitle={t('cards.addCard.createCard')}
          showTogglePreferred={hasCards}
          disableAutofocus={Boolean(submitted) || isChallenged || showsFailure || isScanning}
        >
          {needsAddress ? <AddressItem /> : null}
          {errorMessage && !showsFailure ? (
            <LMErrorText style={[s.f6, s.mt3]}>{errorMessage}</LMErrorText>
          ) : null}
        </LMCardForm>
      </LMLoadingContainer>
      <CardFailureModal />
    </>
  );
};
