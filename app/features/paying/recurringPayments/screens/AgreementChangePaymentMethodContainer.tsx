/*
 * Lets the consumer pick another payment method for an agreement. The chooser starts from the
 * agreement's present method, and its confirmed choice is dispatched as an update, whose progress
 * and failure come back through the details entry and the posting flag. The screen doesn't load
 * the agreement itself: it reads what the store holds. Leaving it clears the error, as closing the
 * modal does.
 */
import { useMemo } from 'react';

import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { useOnLeave } from '#/core/navigation/useOnLeave';
import { FailureModal } from '#/core/sharedComponents/panels/FailureModal';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getCard } from '#/features/paying/cards/selectors';
import { PaymentType } from '#/features/paying/orders/orderEnums';
import { PaymentContainerNew } from '#/features/paying/orders/payment/chooser/PaymentContainerNew';
import { ChoiceHeading } from '#/features/paying/orders/payment/components/ChoiceHeading';
import type { PaymentMethodChoice } from '#/features/paying/orders/payment/types';
import { closeAgreementErrorModal, updatePaymentMethodForBillingAgreement } from '../actions';
import { getBillingAgreementByIdData, getIsPosting } from '../selectors';
import type { BillingAgreementId } from '../types';

interface AgreementProps {
  agreementId: BillingAgreementId;
}

/**
 * Closing goes through the store: the reducer resets `showFailureModal` and the error together,
 * which unmounts this modal and keeps the details.
 */
const AgreementPaymentFailureModal = ({
  modalErrorText,
  agreementId,
}: AgreementProps & { modalErrorText: string }) => {
  const dispatch = useAppDispatch();
  return (
    <FailureModal
      message={modalErrorText}
      onClose={() => dispatch(closeAgreementErrorModal(agreementId))}
    />
  );
};

export const AgreementChangePaymentMethodContainer = ({
  agreementId,
  navigation,
}: AgreementProps & Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  // Without an entry every field is undefined, so the chooser falls back to its defaults and no
  // modal shows.
  const { details, isFetching, showFailureModal, errorMessage } =
    useAppSelector(getBillingAgreementByIdData(agreementId)) ?? {};
  const isPosting = useAppSelector(getIsPosting(agreementId));
  // Card lookup goes by string, so an id of 42 becomes "42"; a missing or null method gives
  // undefined.
  const cardId = details?.paymentMethod?.id?.toString();
  // The agreement holds the card's id while the chooser wants its token, hence the lookup. The
  // memo keeps one selector until the card changes, instead of making a new one on every render.
  const card = useAppSelector(useMemo(() => getCard(cardId), [cardId]));

  // A closed wallet sheet or a mistyped card leaves an error, which would take the agreement's place.
  useOnLeave(navigation, () => dispatch(closeAgreementErrorModal(agreementId)));

  const handleChangePaymentMethod = (choice: PaymentMethodChoice) => {
    // A bank account carries no card to send, so this choice dispatches nothing.
    if (choice.isPayingWithBankAccount) return;
    dispatch(
      updatePaymentMethodForBillingAgreement(
        agreementId,
        choice.cardParams,
        choice.isNewCard,
        choice.isPayingWithApplePay,
        choice.isPayingWithTindlePay,
      ),
    );
  };

  // The modal needs both the flag and a message. An error recorded with the flag down, as
  // `hideError` leaves it, therefore shows none.
  return (
    <>
      <PaymentContainerNew
        routeName="agreementChangePaymentMethod"
        paymentMethod={details?.paymentMethod?.type ?? 'CREDIT_CARD'}
        paymentMethodId={card?.token}
        orderPaymentType={PaymentType.PBI}
        buttonDisabledUntilSelectionChanges
        showFailureModal={showFailureModal}
        isPosting={isPosting || isFetching}
        confirmAction={handleChangePaymentMethod}
      >
        <ChoiceHeading
          title={t('payments.container.changePaymentMethod')}
          description={t('orders.recurringPaymentsDetails.upcomingPayments')}
        />
      </PaymentContainerNew>
      {showFailureModal && errorMessage ? (
        <AgreementPaymentFailureModal modalErrorText={errorMessage} agreementId={agreementId} />
      ) : null}
    </>
  );
};
