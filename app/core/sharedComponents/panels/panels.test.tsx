import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setLocale } from '#/core/i18n/locale';
import { METRICS } from '#/test/metrics';
import { getTabCentre } from './getTabCentre';
import { LMMegaToast } from './LMMegaToast';

it('points at the centre of a tab', () => {
  expect(getTabCentre(375, 5, 2)).toBe(187.5);
});

describe('LMMegaToast', () => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
  beforeAll(() => setLocale('en-US'));
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

  const draw = (onClosePress: () => void, show = true) => (
    <SafeAreaProvider initialMetrics={METRICS}>
      <LMMegaToast autoClose invertStatusBar show={show} onClosePress={onClosePress} />
    </SafeAreaProvider>
  );

  it('closes by itself, and says so once', () => {
    const onClosePress = jest.fn();
    render(draw(onClosePress));
    wait(6000);
    expect(setBarStyle).toHaveBeenLastCalledWith('light-content');
    expect(onClosePress).not.toHaveBeenCalled();
    wait(1000);
    expect(setBarStyle).toHaveBeenLastCalledWith('dark-content');
    wait(10_000);
    expect(onClosePress).toHaveBeenCalledTimes(1);
  });

  it('forgets its time when closed by hand', () => {
    const onClosePress = jest.fn();
    render(draw(onClosePress));
    wait(1000);
    fireEvent.press(screen.getByLabelText('Close'));
    screen.rerender(draw(onClosePress, false));
    wait(10_000);
    expect(onClosePress).toHaveBeenCalledTimes(1);
  });

  it('leaves no light status bar behind when its screen goes', () => {
    render(draw(jest.fn()));
    wait(1000);
    screen.unmount();
    expect(setBarStyle).toHaveBeenLastCalledWith('dark-content');
  });
});
