import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabView } from 'react-native-tab-view';

import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMTabSelector } from '#/core/sharedComponents/progress/LMTabSelector';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import {
  deleteCard,
  doCloseFailureModal,
  paymentAddCard,
  resetNewCard,
} from '#/features/paying/cards/actions';
import { getCards, getIsPosting } from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';
import { storeTabSelected } from '#/features/shopping/stores/actions';
import { getIsFetchingMethods } from '../selectors';
import { useLoadMethods } from '../useLoadMethods';
import { ExistingMethods } from './ExistingMethods';
import { NewPaymentMethod } from './NewPaymentMethod';
import { PaymentListHeader } from './PaymentListHeader';
import { usePicks } from './usePicks';

interface Props {
  showDoneButton?: boolean;
  /** A pick that the back-end accepts closes the screen. */
  saveOnSelect?: boolean;
}

const getTabs = () => [
  { key: 'existing', title: t('cards.paymentContainer.paymentMethodsTab') },
  { key: 'new', title: t('cards.paymentContainer.newCardTabNew') },
];

/** Picks the method that pays for purchases in a store. */
export const PaymentListContainer = ({ showDoneButton, saveOnSelect = false }: Props) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const cards = useAppSelector(getCards);
  const bankAccounts = useAppSelector(state =>
    getAchAddBankEnabled(state) ? getBankAccountsSaved(state) : null,
  );
  const isPosting = useAppSelector(getIsPosting);
  const isFetching = useAppSelector(getIsFetchingMethods);
  const picks = usePicks(saveOnSelect);
  const [editMode, setEditMode] = useState(false);
  const [index, setIndex] = useState(0);
  // The loader takes the form's place, and the form starts anew from these afterwards.
  const [newCard, setNewCard] = useState<CardParams>();
  const entries = [...cards, ...(bankAccounts ?? [])];
  const tabs = getTabs();

  const load = useEffectEvent(useLoadMethods());
  useEffect(() => {
    load();
    // A failure that was shown here as a text must not open as a dialog elsewhere.
    return () => void dispatch(doCloseFailureModal());
  }, [dispatch]);

  const changeTab = (next: number) => {
    Keyboard.dismiss();
    setIndex(next);
    dispatch(storeTabSelected(tabs[next].key));
    dispatch(resetNewCard());
  };

  const addCard = (card: CardParams) => {
    setNewCard(card);
    dispatch(
      paymentAddCard(card, 'PROFILE', () => {
        changeTab(0);
        setNewCard(undefined);
      }),
    );
  };

  const removeCard = (token: string) => {
    setEditMode(false);
    dispatch(deleteCard('in-store', token));
  };

  const mayEdit = entries.length > 1 && index === 0;
  return (
    <LMLoadingContainer
      isLoading={isPosting || (isFetching && entries.length === 0)}
      style={[s.pa0, s.ph3, { paddingBottom: bottom + sizes.pb3 }]}
    >
      <PaymentListHeader
        editMode={editMode}
        onToggleEditMode={mayEdit ? () => setEditMode(!editMode) : undefined}
      />
      <TabView
        lazy
        swipeEnabled={false}
        // A field that takes the focus while its tab slides in drags the whole pager sideways.
        animationEnabled={false}
        // The pager would take that focus away again, and the empty field would complain.
        keyboardDismissMode="none"
        navigationState={{ index, routes: tabs }}
        onIndexChange={changeTab}
        renderTabBar={props => <LMTabSelector {...props} tabs={tabs} textStyle={s.f7} />}
        renderScene={({ route }) =>
          route.key === 'new' ? (
            <NewPaymentMethod initialCard={newCard} onSubmit={addCard} />
          ) : (
            <ExistingMethods
              entries={entries}
              picks={picks}
              editMode={editMode}
              onCardDelete={removeCard}
              showDoneButton={showDoneButton}
            />
          )
        }
      />
    </LMLoadingContainer>
  );
};
