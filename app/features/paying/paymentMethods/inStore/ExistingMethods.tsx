import { Fragment } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import { getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LearnApplePayLink } from '#/features/paying/applePay/components/LearnApplePayLink';
import {
  getIsApplePayPreferredPaymentMethod,
  getIsApplePayStandardPossibleAndUsable,
} from '#/features/paying/applePay/selectors';
import { BankAccountListItem } from '#/features/paying/bankAccounts/components/BankAccountListItem';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { getErrorMessage } from '#/features/paying/cards/selectors';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { WalletSetUp } from '../components/WalletSetUp';
import type { ListEntry } from '../types';
import { PaymentCardListItem } from './PaymentCardListItem';
import { PaymentListFooter } from './PaymentListFooter';
import type { Picks } from './usePicks';

interface Props {
  entries: ListEntry[];
  picks: Picks;
  editMode: boolean;
  onCardDelete: (token: string) => void;
  showDoneButton?: boolean;
}

const box: ViewStyle = { borderRadius: 12 };

export const ExistingMethods = ({ entries, picks, showDoneButton, ...editing }: Props) => {
  const goBack = useGoBack();
  const paysByCard = useAppSelector(getPreferredPaymentMethod) === 'CREDIT_CARD';
  const hasTindlePay = useAppSelector(isTindlePayAvailable);
  const isWalletUsable = useAppSelector(getIsApplePayStandardPossibleAndUsable);
  const isWalletPreferred = useAppSelector(getIsApplePayPreferredPaymentMethod);
  const isDirectToWallet = useAppSelector(getIsDirectToWalletEnabled);
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  const errorMessage = useAppSelector(getErrorMessage);

  const getNote = () => {
    if (entries.some(entry => !('token' in entry)))
      return t('cards.achPaymentDisableLabel', { activeLMCardName });
    return isDirectToWallet && isWalletUsable ? t('cards.applePayListItem.disabledLabel') : null;
  };
  const note = getNote();

  const renderEntry = (entry: ListEntry, index: number) => (
    <Fragment key={'token' in entry ? entry.token : entry.id}>
      {index > 0 ? <LineSeparator /> : null}
      {'token' in entry ? (
        <PaymentCardListItem
          {...editing}
          card={entry}
          selected={entry.preferred && paysByCard}
          onPress={picks.pickCard}
        />
      ) : (
        <BankAccountListItem account={entry} isValid={false} smallIcon />
      )}
    </Fragment>
  );

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={s.pv3}>
        {entries.length > 0 || hasTindlePay || isWalletUsable ? (
          <View accessibilityRole="radiogroup" style={[s.ba, s.b__gray80, box]}>
            {entries.map(renderEntry)}
            <PaymentListFooter picks={picks} hasRowsAbove={entries.length > 0} />
          </View>
        ) : null}
        {isDirectToWallet ? null : <WalletSetUp />}
        {note ? <LMText style={[s.f7, s.gray40, s.mt3]}>{note}</LMText> : null}
      </ScrollView>
      {errorMessage ? <LMErrorText style={[s.f6, s.mt2]}>{errorMessage}</LMErrorText> : null}
      {showDoneButton ? (
        <LMButton
          semiRounded
          disabled={!picks.hasChosen}
          I18nId="cards.paymentContainer.continue"
          onPress={goBack}
          style={s.mt2}
        />
      ) : null}
      {isWalletPreferred && !isDirectToWallet ? <LearnApplePayLink style={s.tc} /> : null}
    </>
  );
};
