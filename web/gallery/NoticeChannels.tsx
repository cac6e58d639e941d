import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import { snackBarRootSaga } from '#/core/sharedComponents/snackBar/sagas';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { LMToastContainer } from '#/core/sharedComponents/toast/LMToastContainer';
import { toastRootSaga } from '#/core/sharedComponents/toast/sagas';
import type { AppAction } from '#/core/state/actions';
import { openSwitchboard, spawn } from '#/core/state/effects';
import { s } from '#/core/styles/tachyons';
import { DEVICE_LOGIN_SUCCESS } from '#/features/comingIn/auth/actions';
import { rootReducer } from '#/shell/rootReducer';

/** A store in which a consumer is signed in and nothing but the two channels runs. */
const createNoticeStore = () => {
  const saga = createSagaMiddleware();
  const store: Store = createStore(rootReducer, applyMiddleware(saga));
  saga.run(function* run() {
    yield* openSwitchboard();
    yield* spawn(toastRootSaga);
    yield* spawn(snackBarRootSaga);
  });
  store.dispatch({ type: DEVICE_LOGIN_SUCCESS, token: {} });
  return store;
};

const BURST = 50;

/** The channels at work: single notices, and many at once. */
export const NoticeChannels = () => {
  const [store] = useState(createNoticeStore);
  const [count, setCount] = useState(1);
  const send = (howMany: number, notify: (text: string) => AppAction) => {
    for (let number = count; number < count + howMany; number++) {
      store.dispatch(notify(String(number)));
    }
    setCount(count + howMany);
  };
  const toast = (number: string) => showToast({ content: `Toast ${number}`, postion: 'BOTTOM' });
  const snackBar = (number: string) =>
    queueSnackBar({ message: `Snack bar ${number}`, duration: 400 });
  return (
    <Provider store={store}>
      <View style={[s.of_hidden, { height: 560 }]}>
        <LMToastContainer>
          <View style={{ gap: 8 }}>
            <LMButton onPress={() => send(1, toast)}>One toast</LMButton>
            <LMButton onPress={() => send(BURST, toast)}>Fifty toasts</LMButton>
            <LMButton onPress={() => send(1, snackBar)}>One snack bar</LMButton>
            <LMButton onPress={() => send(BURST, snackBar)}>Fifty snack bars</LMButton>
          </View>
        </LMToastContainer>
        <SnackBarContainer />
      </View>
    </Provider>
  );
};
