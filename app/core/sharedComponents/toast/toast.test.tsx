import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, KeyboardAvoidingView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { action, NO_ACTION } from '#/core/state/actions';
import { DEVICE_LOGIN_SUCCESS, LOGIN_REQUEST } from '#/features/comingIn/auth/actions';
import * as screenReader from '#/platform/device/screenReader';
import { rootReducer } from '#/shell/rootReducer';
import { METRICS } from '#/test/metrics';
import { LMKeyboardAvoidingView } from '../containers/LMKeyboardAvoidingView';
import { removeAllToasts, removeToast, setTabShown, showToast } from './actions';
import { LMToastContainer } from './LMToastContainer';
import { toast as reducer } from './reducer';
import type { ToastInput } from './types';

const START = action(NO_ACTION);

describe('the queue', () => {
  const queue = (...inputs: ToastInput[]) =>
    inputs.reduce((state, input) => reducer(state, showToast(input)), reducer(undefined, START));

  it('holds a toast once, whatever its callback', () => {
    const { messages } = queue({ content: 'a' }, { content: 'a', onCtaPress: () => {} });
    expect(messages).toHaveLength(1);
    expect(messages[0]).toMatchObject({ type: 'DEFAULT', postion: 'TOP', duration: 3000 });
  });

  it('takes a drawn view that refers to itself', () => {
    const style: Record<string, unknown> = {};
    style.self = style;
    const leftChild = <View style={style} />;
    expect(queue({ content: 'a', leftChild }).messages).toHaveLength(1);
  });

  it('refuses a toast without words', () => {
    expect(queue({ content: '' }, { headline: 'a' }).messages).toEqual([]);
  });

  it('removes by id, and the oldest without one', () => {
    const state = queue(...['a', 'b', 'c'].map(id => ({ id, content: id })));
    const ids = (action: object) =>
      reducer(state, { type: '', ...action }).messages.map(({ id }) => id);
    expect(ids(removeToast('b'))).toEqual(['c', 'a']);
    expect(ids(removeToast())).toEqual(['c', 'b']);
    expect(ids(removeAllToasts())).toEqual([]);
  });
});

describe('LMToastContainer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

  const draw = () => {
    const store = createStore(rootReducer);
    store.dispatch({
      type: DEVICE_LOGIN_SUCCESS,
      token: { accessToken: 'a', expiresInSeconds: 900 },
    });
    render(
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={METRICS}>
          <LMToastContainer>
            <View testID="screens">
              <LMKeyboardAvoidingView />
            </View>
          </LMToastContainer>
        </SafeAreaProvider>
      </Provider>,
    );
    return (action: object) => {
      act(() => {
        store.dispatch({ type: '', ...action });
      });
    };
  };

  it('shows a toast for its time, and iPhones say it', () => {
    const say = jest.spyOn(screenReader, 'announce');
    const dispatch = draw();
    dispatch(showToast({ content: 'Saved' }));
    expect(say).toHaveBeenLastCalledWith('Saved', 'high');
    wait(2900);
    screen.getByText('Saved');
    wait(800);
    expect(screen.queryByText('Saved')).toBeNull();
  });

  it('waits for who has left the app', () => {
    const onAppState = jest.spyOn(AppState, 'addEventListener');
    draw()(showToast({ content: 'Paid' }));
    const tell = (state: 'active' | 'background') =>
      act(() => onAppState.mock.calls.forEach(([, listener]) => (listener as Function)(state)));
    tell('background');
    wait(60_000);
    tell('active');
    wait(2900);
    screen.getByText('Paid');
    wait(800);
    expect(screen.queryByText('Paid')).toBeNull();
  });

  it('starts the time anew after a login', () => {
    const dispatch = draw();
    dispatch(showToast({ content: 'Saved' }));
    wait(2000);
    dispatch({ type: LOGIN_REQUEST });
    expect(screen.queryByText('Saved')).toBeNull();
    wait(5000);
    dispatch({ type: DEVICE_LOGIN_SUCCESS, token: { accessToken: 'a', expiresInSeconds: 900 } });
    wait(2900);
    screen.getByText('Saved');
  });

  it('tells news one by one, and not while a sheet lies over the tabs', () => {
    const dispatch = draw();
    dispatch(showToast({ content: 'Earned', isNews: true }));
    dispatch(showToast({ content: 'Found', isNews: true }));
    screen.getByText('Earned');
    expect(screen.queryByText('Found')).toBeNull();

    dispatch(setTabShown(false));
    dispatch(showToast({ content: 'Saved' }));
    wait(5000);
    expect(screen.queryByText('Earned')).toBeNull();
    dispatch(setTabShown(true));
    wait(2900);
    screen.getByText('Earned');
    wait(800);
    expect(screen.queryByText('Earned')).toBeNull();
    screen.getByText('Found');
  });

  it('keeps a toast that can only be answered', () => {
    const onCtaPress = jest.fn();
    const dispatch = draw();
    dispatch(
      showToast({
        content: 'Declined',
        ctaText: 'Retry',
        duration: 'INDEFINITE',
        tapToDismiss: false,
        onCtaPress,
      }),
    );
    fireEvent.press(screen.getByText('Declined'));
    wait(60_000);
    fireEvent.press(screen.getByText('Retry'));
    expect(onCtaPress).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Declined')).toBeNull();
  });

  it.each([
    ['3000', 3000, 0],
    ['no time', 'INDEFINITE', 90],
  ] as const)('with %s to leave takes %s points from the screens', (_time, duration, room) => {
    const dispatch = draw();
    dispatch(showToast({ content: 'Declined', duration }));
    const event = { nativeEvent: { layout: { height: 90 } } };
    fireEvent(screen.getByText('Declined'), 'layout', event);
    const around = screen.getByTestId('screens').parent?.parent;
    expect(around).toHaveStyle({ paddingTop: room, paddingBottom: 0 });
    const { keyboardVerticalOffset } = screen.UNSAFE_getByType(KeyboardAvoidingView).props;
    expect(keyboardVerticalOffset).toBe(room);
  });

  it('leaves when tapped', () => {
    const dispatch = draw();
    dispatch(showToast({ content: 'Saved', duration: 'INDEFINITE' }));
    fireEvent.press(screen.getByText('Saved'));
    wait(400);
    expect(screen.queryByText('Saved')).toBeNull();
  });
});
