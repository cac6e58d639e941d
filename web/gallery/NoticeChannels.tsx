import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { DEVICE_LOGIN_SUCCESS } from '../../app/auth/actions';
import { LMButton } from '../../app/sharedComponents/buttons/LMButton';
import { queueSnackBar } from '../../app/sharedComponents/snackBar/actions';
import { snackBarRootSaga } from '../../app/sharedComponents/snackBar/sagas';
import { SnackBarContainer } from '../../app/sharedComponents/snackBar/SnackBarContainer';
import { showToast } from '../../app/sharedComponents/toast/actions';
import { LMToastContainer } from '../../app/sharedComponents/toast/LMToastContainer';
import { toastRootSaga } from '../../app/sharedComponents/toast/sagas';
import { rootReducer } from '../../app/shell/rootReducer';
import type { AppAction } from '../../app/state/actions';
import { s } from '../../app/styles/tachyons';

/** A store in which a consumer is signed in and nothing but the two channels runs. */
const createNoticeStore = () => {
  const saga = createSagaMiddleware();
  const store: Store = createStore(rootReducer, applyMiddleware(saga));
  saga.run(toastRootSaga);
  saga.run(snackBarRootSaga);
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
      <View style={{ height: 560, gap: 8 }}>
        <LMButton onPress={() => send(1, toast)}>One toast</LMButton>
        <LMButton onPress={() => send(BURST, toast)}>Fifty toasts</LMButton>
        <LMButton onPress={() => send(1, snackBar)}>One snack bar</LMButton>
        <LMButton onPress={() => send(BURST, snackBar)}>Fifty snack bars</LMButton>
        <View pointerEvents="box-none" style={[s.absolute_fill, s.of_hidden]}>
          <LMToastContainer />
          <SnackBarContainer />
        </View>
      </View>
    </Provider>
  );
};
