import { LayoutAnimation, type ViewStyle } from 'react-native';

import { getPromptACH } from '#/core/featureFlags/selectors';
import { isAndroid } from '#/core/helpers/platform';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { ApplePayListItemNew } from '#/features/paying/applePay/components/ApplePayListItemNew';
import { BankAccountListItem } from '#/features/paying/bankAccounts/components/BankAccountListItem';
import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';
import { existingCardSecurityCodeChanged } from '#/features/paying/cards/actions';
import { getErrorKey } from '#/features/paying/cards/selectors';
import type { CardRecord } from '#/features/paying/cards/types';
import { TindlePayListItem } from '#/features/paying/tindlePay/components/TindlePayListItem';
import { getTindlePaymentMethod, getTindlePayTag } from '#/features/paying/tindlePay/selectors';
import { OptionBox } from '../components/OptionBox';
import { CardListItemNew } from './CardListItemNew';
import { isPaymentMethodDisplayDisabled } from './selectionRules';
import { type Chooser, MISSING_CODE } from './useChooser';

/** The box draws the lines. */
const unlined: ViewStyle = { borderWidth: 0, marginTop: 0, marginBottom: 0 };

/** A card's row may open for its security code. */
const configureAnimation = () =>
  LayoutAnimation.configureNext(
    isAndroid
      ? {
          duration: 300,
          create: { type: 'easeInEaseOut', property: 'opacity' },
          update: { type: 'easeInEaseOut' },
        }
      : LayoutAnimation.Presets.easeInEaseOut,
  );

export const SavedMethods = ({ chooser }: { chooser: Chooser }) => {
  const { selection, orderPaymentType, wallet } = chooser;
  const dispatch = useAppDispatch();
  const tindlePay = useAppSelector(getTindlePaymentMethod);
  const tindleTag = useAppSelector(getTindlePayTag);
  const promptsBank = useAppSelector(getPromptACH);
  const wasCodeMissed = useAppSelector(getErrorKey) === MISSING_CODE;

  const renderCardRow = (card: CardRecord) => (
    <CardListItemNew
      key={card.token}
      card={card}
      disabled={isPaymentMethodDisplayDisabled(orderPaymentType, card)}
      selected={card === chooser.card}
      onPress={token => {
        configureAnimation();
        chooser.handleSelectCard(token);
      }}
      showCVVInput
      existingCardSecurityCode={chooser.securityCode}
      isCodeMissing={wasCodeMissed && chooser.lacksCode}
      onSecurityCodeChanged={code => dispatch(existingCardSecurityCodeChanged(code))}
      applePaySelected={selection.isApplePay}
      isApplePayPossibleAndUsable={wallet.isStandardUsable}
      isBrowsingOrder
    />
  );

  const renderBankRow = (account: BankAccountRecord) => (
    <BankAccountListItem
      key={account.id}
      account={account}
      isValid={
        chooser.isBankEligible &&
        account.status === 'LINKED' &&
        !isPaymentMethodDisplayDisabled(orderPaymentType, account)
      }
      selected={account === chooser.account}
      prompt={promptsBank && (selection.isApplePay || Boolean(chooser.card))}
      onPress={chooser.handleSelectBankAccount}
      style={unlined}
    />
  );

  return (
    <OptionBox accessibilityRole="radiogroup">
      {chooser.hasTindlePay ? (
        <TindlePayListItem
          selectable
          selected={selection.isTindlePay}
          tindleTag={tindleTag}
          disabled={isPaymentMethodDisplayDisabled(orderPaymentType, tindlePay)}
          onPress={chooser.onSelectTindlePay}
          style={unlined}
        />
      ) : null}
      {chooser.cards.map(renderCardRow)}
      {chooser.accounts.map(renderBankRow)}
      {wallet.isListed ? (
        <ApplePayListItemNew
          selectable
          selected={selection.isApplePay}
          onPress={chooser.onSelectApplePay}
          style={unlined}
        />
      ) : null}
    </OptionBox>
  );
};
