import { ACH_BANK_ACCOUNT_METHOD_TYPE } from '#/core/constants/bankAccounts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import {
  getIsApplePayPreferredPaymentMethod,
  getIsApplePayStandardPossibleAndUsable,
} from '#/features/paying/applePay/selectors';
import type { CardRecord } from '#/features/paying/cards/types';
import { TindlePayListItem } from '#/features/paying/tindlePay/components/TindlePayListItem';
import {
  getIsTindlePayPreferredPaymentMethod,
  getTindlePayTag,
  isTindlePayAvailable,
} from '#/features/paying/tindlePay/selectors';
import { PaymentListItem } from '../components/PaymentListItem';
import { getConsumersPreferredKind } from '../selectors';
import type { ListEntry } from '../types';
import { BankAccountListItem } from './BankAccountListItem';
import { PaymentListFooterV2 } from './PaymentListFooterV2';

interface Props {
  entries: ListEntry[];
}

const handleCardSelected = (card: CardRecord) =>
  NavigationService.navigate('paymentDetails', { card });

const handleApplePaySelected = () =>
  NavigationService.navigate('paymentDetails', { isApplePay: true });

/** Tindle Pay, cards, bank accounts and wallet pay, as one outlined block. */
export const SavedMethodRows = ({ entries }: Props) => {
  const preferredKind = useAppSelector(getConsumersPreferredKind);
  const hasTindlePay = useAppSelector(isTindlePayAvailable);
  const tindleTag = useAppSelector(getTindlePayTag);
  const isTindlePayPreferred = useAppSelector(getIsTindlePayPreferredPaymentMethod);
  const isWalletUsable = useAppSelector(getIsApplePayStandardPossibleAndUsable);
  const isWalletPreferred = useAppSelector(getIsApplePayPreferredPaymentMethod);
  const hasEntries = entries.length > 0;

  const handleTindlePaySelected = () => NavigationService.navigate('paymentDetails', { tindleTag });

  const renderEntry = (entry: ListEntry, index: number) => {
    const ends = {
      isFirstItem: index === 0 && !hasTindlePay,
      isLastItem: index === entries.length - 1 && !isWalletUsable,
    };
    return 'token' in entry ? (
      <PaymentListItem
        key={entry.token}
        {...ends}
        card={entry}
        showPreferredLabel={preferredKind === 'CREDIT_CARD' && entry.preferred}
        isApplePayPossibleAndUsable={isWalletUsable}
        onPress={handleCardSelected}
      />
    ) : (
      <BankAccountListItem
        key={entry.id}
        {...ends}
        bankAccount={entry}
        showPreferredLabel={preferredKind === ACH_BANK_ACCOUNT_METHOD_TYPE && entry.preferred}
        isValid
      />
    );
  };

  return (
    <>
      {hasTindlePay ? (
        <TindlePayListItem
          tindleTag={tindleTag}
          profilePaymentMethods
          showPreferredLabel={isTindlePayPreferred}
          isOnlyMethod={!hasEntries && !isWalletUsable}
          onPress={handleTindlePaySelected}
        />
      ) : null}
      {entries.map(renderEntry)}
      <PaymentListFooterV2
        isApplePayPreferredPaymentMethod={isWalletPreferred}
        updatePreferredPaymentMethod={handleApplePaySelected}
        hasPaymentMethods={hasEntries || isWalletUsable || hasTindlePay}
        isOnlyMethod={!hasEntries && !hasTindlePay}
      />
    </>
  );
};
