import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { SegmentedControl, Tab } from '#/core/sharedComponents/pickers/SegmentedControl';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { handlePlaidStart } from '#/features/paying/bankAccounts/actions';
import {
  listCards,
  selectExistingPaymentMethodAction,
  selectNewPaymentMethodAction,
} from '#/features/paying/cards/actions';
import { getCardsState, getHasListFailed } from '#/features/paying/cards/selectors';
import { ConfirmArea } from './ConfirmArea';
import { NewMethodTab } from './NewMethodTab';
import { SavedMethods } from './SavedMethods';
import type { ChooserProps } from './types';
import { useChooser } from './useChooser';

const frame: ViewStyle = { minHeight: 52, borderRadius: 16, borderWidth: 0.5, padding: 8 };
/** Takes back the error card's own margins. */
const flush: ViewStyle = { marginHorizontal: -sizes.ma3, marginTop: -sizes.ma3 };

/** Picks how an order or an agreement is paid. What the choice does is up to the screen around it. */
export const PaymentContainerNew = (props: ChooserProps) => {
  const { routeName, navigateFrom, paymentMethod, showFailureModal = false, children } = props;
  const dispatch = useAppDispatch();
  const chooser = useChooser(props);
  const newCardTabSelected = useAppSelector(state => getCardsState(state).newCardTabSelected);
  const hasListFailed = useAppSelector(getHasListFailed);
  const [isLinkingBank, setIsLinkingBank] = useState(false);
  const [hasLinkedBank, setHasLinkedBank] = useState(false);

  useEffect(() => {
    amplitudeClient.logEventWithProps('View Order Payment', { routeName: navigateFrom });
  }, [routeName, navigateFrom]);

  const onSelectPaymentMethodTab = () => {
    dispatch(selectExistingPaymentMethodAction());
    setIsLinkingBank(false);
  };
  const onSelectNewPaymentMethodTab = () => dispatch(selectNewPaymentMethodAction());

  const linkBankAccount = () => {
    setIsLinkingBank(true);
    dispatch(
      handlePlaidStart(({ data }) => {
        setHasLinkedBank(true);
        onSelectPaymentMethodTab();
        chooser.handleSelectBankAccount(data.account.id);
      }),
    );
  };

  if (chooser.isBusy) {
    return (
      <StepPage>
        {children}
        <ContainerLoader />
      </StepPage>
    );
  }

  const hasTabs = chooser.cards.length > 0 || paymentMethod !== 'CREDIT_CARD' || hasLinkedBank;
  const isChoosing = hasTabs && !newCardTabSelected;
  return (
    <StepPage button={isChoosing ? <ConfirmArea chooser={chooser} /> : null}>
      {children}
      {hasListFailed && chooser.cards.length === 0 ? (
        <View style={flush}>
          <LMDefaultErrorCard onPress={() => dispatch(listCards())} />
        </View>
      ) : null}
      {hasTabs ? (
        <SegmentedControl style={[s.mb3, s.b__gray80, frame]}>
          <Tab
            I18nId="payments.container.paymentMethodsTab"
            selected={!newCardTabSelected}
            onPress={onSelectPaymentMethodTab}
          />
          <Tab
            I18nId="payments.container.newCardTabNew"
            selected={newCardTabSelected}
            onPress={onSelectNewPaymentMethodTab}
          />
        </SegmentedControl>
      ) : null}
      {isChoosing ? (
        <SavedMethods chooser={chooser} />
      ) : (
        <NewMethodTab
          chooser={chooser}
          showFailureModal={showFailureModal}
          isLinkingBank={isLinkingBank}
          onLinkBankAccount={linkBankAccount}
        />
      )}
    </StepPage>
  );
};
