import {
  createNavigationContainerRef,
  NavigationContainer,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, createRef } from 'react';
import { Animated, Dimensions, ScrollView, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setLocale } from '#/core/i18n/locale';
import { useBackButton } from '#/core/navigation/useBackButton';
import { forgetCalls, recordedCalls } from '#/platform/measuring/calls.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { closing, rising } from '#/test/fakeSheetPackage';
import { METRICS } from '#/test/metrics';
import { LMBottomSheet, type LMBottomSheetHandle } from './LMBottomSheet';
import { LMBottomSheetDynamic } from './LMBottomSheetDynamic';
import { LMBottomSheetDynamicV2 } from './LMBottomSheetDynamicV2';
import { LMBottomSheetV2 } from './LMBottomSheetV2';
import { LMBottomSheetV3 } from './LMBottomSheetV3';
import type { SheetHandle } from './sheetHandle';
import { useSheetRoute } from './useSheetRoute';

jest.mock('./useSheetPackage', () => jest.requireActual('#/test/fakeSheetPackage'));

const mockEscapeListeners: (() => boolean)[] = [];
jest.mock('#/platform/system/escapeKey', () => ({
  onEscapeKey: (listener: () => boolean) => {
    mockEscapeListeners.unshift(listener);
    return () => mockEscapeListeners.splice(mockEscapeListeners.indexOf(listener), 1);
  },
}));
const pressEscape = () => mockEscapeListeners.some(listener => listener());

type Routes = Record<'home' | 'page' | 'sheet' | 'inbox', undefined>;
const Stack = createStackNavigator<Routes>();
const container = createNavigationContainerRef<Routes>();
const Empty = () => null;

const openRoutes = () => container.getRootState()!.routes.map(({ name }) => name);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const open = (screens: { page?: ComponentType; sheet?: ComponentType }, ...routes: string[]) => {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <NavigationContainer
        ref={container}
        initialState={{ routes: ['home', ...routes].map(name => ({ name })) }}
      >
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="home" component={Empty} />
          <Stack.Screen name="page" component={screens.page ?? Empty} />
          <Stack.Screen name="sheet" component={screens.sheet ?? Empty} />
          <Stack.Screen name="inbox" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  wait(500);
};

const first = createRef<LMBottomSheetHandle>();
const later = createRef<SheetHandle>();
const onClose = jest.fn();
const FirstGeneration = () => (
  <LMBottomSheet
    ref={first}
    navigation={useNavigation()}
    hidePill
    showCloseButton
    onClose={onClose}
  >
    <Text onLayout={() => {}}>Sort by</Text>
  </LMBottomSheet>
);
const SecondGeneration = () => {
  const { sheetRef, handleClose } = useSheetRoute(later, onClose);
  return (
    <LMBottomSheetV2 ref={sheetRef} onClose={handleClose}>
      {null}
    </LMBottomSheetV2>
  );
};

beforeAll(() => setLocale('en-US'));
beforeEach(() => {
  jest.useFakeTimers();
  rising.isDone = true;
  closing.time = 300;
});
afterEach(() => jest.useRealTimers());

describe.each<[string, ComponentType, () => void]>([
  ['that moves by itself', FirstGeneration, () => first.current?.closeBottomSheet()],
  ['that its screen closes', SecondGeneration, () => later.current?.close()],
  [
    'that is a route',
    () => (
      <LMBottomSheetV3 ref={later} onClose={onClose}>
        {null}
      </LMBottomSheetV3>
    ),
    () => later.current?.close(),
  ],
  [
    'as tall as its content',
    () => <LMBottomSheetDynamicV2 ref={later} onClose={onClose} />,
    () => later.current?.close(),
  ],
])('a sheet %s', (_kind, sheet, close) => {
  beforeEach(() => open({ sheet }, 'page', 'sheet'));

  it.each([
    ["Android's back button", pressHardwareBack],
    ['Escape', pressEscape],
    ['its own button', close],
  ])('leaves once by %s', (_way, press: () => unknown) => {
    act(() => void press());
    wait(100);
    act(() => void press());
    wait(1000);
    expect(openRoutes()).toEqual(['home', 'page']);
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  it('leaves alone when a link opens a screen over it meanwhile', () => {
    act(() => {
      close();
      container.navigate('inbox');
    });
    wait(1000);
    expect(openRoutes()).toEqual(['home', 'page', 'inbox']);
  });

  it('takes no other screen along when a link has already removed it', () => {
    act(() => {
      close();
      container.reset({ routes: [{ name: 'home' }, { name: 'inbox' }] });
    });
    wait(1000);
    expect(openRoutes()).toEqual(['home', 'inbox']);
  });

  it('leaves the keys to a screen over it', () => {
    act(() => container.navigate('inbox'));
    wait(500);
    expect([pressHardwareBack(), pressEscape()]).toEqual([false, false]);
  });
});

describe('a sheet on a screen that takes the back button itself', () => {
  const goBackInPage = jest.fn();
  const Page = ({ index }: { index: number }) => {
    useBackButton(goBackInPage);
    return <LMBottomSheetDynamic ref={later} index={index} enablePanDownToClose />;
  };
  const pressBack = () => {
    act(() => void pressHardwareBack());
    wait(500);
  };

  it.each([
    ['from the start', 0, () => {}],
    ['later', -1, () => later.current?.expand()],
    [
      'after a visit to another screen',
      -1,
      () => {
        later.current?.expand();
        container.navigate('inbox');
        container.goBack();
      },
    ],
  ])('open %s, it is closed first', (_when, index, prepare) => {
    const OpenPage = () => <Page index={index} />;
    open({ page: OpenPage }, 'page');
    act(prepare);
    wait(500);
    pressBack();
    expect(goBackInPage).not.toHaveBeenCalled();
    pressBack();
    expect(goBackInPage).toHaveBeenCalledTimes(1);
    act(() => container.navigate('inbox'));
    pressBack();
    expect(goBackInPage).toHaveBeenCalledTimes(1);
  });

  it('closed while it is still rising, it leaves the next press to the screen', () => {
    rising.isDone = false;
    const OpenPage = () => <Page index={0} />;
    open({ page: OpenPage }, 'page');
    pressBack();
    expect(goBackInPage).not.toHaveBeenCalled();
    pressBack();
    expect(goBackInPage).toHaveBeenCalledTimes(1);
  });
});

it.each([
  [1.25, {}, false],
  [1.3, {}, true],
  [1.3, { hasOwnScroll: true }, false],
])('with words %d times as large, a sheet with %j scrolls: %s', (fontScale, props, scrolls) => {
  const window = Dimensions.get('window');
  const get = jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, fontScale });
  const Sheet = () => <LMBottomSheetDynamicV2 {...props} />;
  open({ sheet: Sheet }, 'sheet');
  expect(screen.UNSAFE_queryAllByType(ScrollView)).toHaveLength(scrolls ? 1 : 0);
  get.mockRestore();
});

describe('the first generation', () => {
  it('tells of one close, however often its button is pressed', () => {
    forgetCalls();
    open({ sheet: FirstGeneration }, 'sheet');
    fireEvent.press(screen.getByLabelText('Close'));
    fireEvent.press(screen.getByLabelText('Close'));
    expect(recordedCalls().flatMap(({ details }) => details)).toEqual([
      'Bottom sheet close - Clicked',
    ]);
  });

  it.each([
    [true, ['home']],
    [false, ['home', 'sheet']],
  ])('does something once it has closed, then goes back: %s', (goBack, routes) => {
    open({ sheet: FirstGeneration }, 'sheet');
    const routesThen: string[][] = [];
    first.current?.closeBottomSheetAndDo(() => routesThen.push(openRoutes()), goBack);
    wait(400);
    expect(routesThen).toEqual([['home', 'sheet']]);
    expect(openRoutes()).toEqual(routes);
  });

  it('follows the finger that drags it', () => {
    const spring = jest.spyOn(Animated, 'spring');
    open({ sheet: FirstGeneration }, 'sheet');
    const [sheet] = screen.UNSAFE_getAllByProps({ accessibilityViewIsModal: true });
    fireEvent(sheet, 'layout', { nativeEvent: { layout: { height: 400 } } });
    const pageY = METRICS.frame.height - 300;
    fireEvent(screen.getByRole('header'), 'responderMove', { nativeEvent: { pageY } });
    expect(spring.mock.lastCall?.[1].toValue).toBe(300);
  });
});
