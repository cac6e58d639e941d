import AsyncStorage from '@react-native-async-storage/async-storage';
import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from '@react-navigation/native';
import { PureComponent } from 'react';
import {
  AccessibilityInfo,
  AppState,
  KeyboardAvoidingView,
  PixelRatio,
  type AppStateStatus,
  type ColorValue,
  type NativeEventSubscription,
} from 'react-native';
import { type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import { isProdInstance } from '#/core/config/buildInstance';
import { getVersion } from '#/core/config/deviceFacts';
import { environment } from '#/core/config/environment';
import { setSettings, type AppSettings } from '#/core/config/settings';
import {
  asyncValuesToSetBeforeRunningTest,
  TEST_DEVICE_ID,
} from '#/core/constants/firstLaunchMarks';
import { ROKT_ACCOUNT_ID_BY_COUNTRY_CODE } from '#/core/constants/outsideServices';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';
import { isAndroid, isIOS } from '#/core/helpers/platform';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { KestroDebugUI } from '#/core/requests/kestro/KestroDebugUI';
import { LMStatusBar } from '#/core/sharedComponents/progress/LMStatusBar';
import { LMToastContainer } from '#/core/sharedComponents/toast/LMToastContainer';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import { s } from '#/core/styles/tachyons';
import { getBiometricsStatus, migrateToBiometricsV2 } from '#/features/comingIn/biometrics/actions';
import { iterableInit } from '#/features/comingIn/launch/actions';
import {
  accessibilityStatusChange,
  connectionStatusChange,
  deviceActions,
} from '#/features/service/device/actions';
import { onConnectivityChange, type ConnectivityRecord } from '#/platform/device/connectivity';
import { getInitialMetrics } from '#/platform/device/screen';
import { onScreenshot } from '#/platform/device/screenshots';
import { setCrashAttribute } from '#/platform/measuring/crashLog';
import { setCrashTag } from '#/platform/measuring/crashReporting';
import { configureThreatmetrix } from '#/platform/security/threatmetrix';
import { startBannerAds, startPostCheckoutOffers } from '#/platform/services/partnerSdks';
import { getUpdateMetadata, withUpdates } from '#/platform/services/updates';
import { CodepushManager } from './CodepushManager';
import { EnvBanner } from './EnvBanner';
import { AppNavigationContainer } from './navigators/AppNavigationContainer';
import { isNavigatorRoute } from './navigators/navigatorRoutes';
import { preloadNext } from './navigators/preloadNext';
import { customStatusBarSceneKeys } from './navigators/statusBar';
import { SplashScreen } from './PrivacyCover';
import { store } from './store';
import { warmUp } from './warmUp';
import { withCrashReports } from './withCrashReports';

type NavigationRef = NavigationContainerRef<ParamListBase>;

interface Props {
  appSettings: AppSettings;
}

interface State {
  statusBarColor?: ColorValue;
  statusBarStyle: 'dark-content' | 'light-content';
  initialMetrics: Metrics | null;
}

/** Android may end the view while the app runs on, as for another text size: the next one begins where it was. */
let lastState: NavigationState | undefined;

class Root extends PureComponent<Props, State> {
  override state: State = {
    statusBarStyle: 'dark-content',
    // Reading them makes a browser lay out the page.
    initialMetrics: getInitialMetrics(),
  };

  private navigation: NavigationRef | null = null;
  private initialState = lastState;
  private previousRouteName?: string;
  private appState?: NativeEventSubscription;
  private screenReader?: NativeEventSubscription;
  private stopConnectivity?: () => void;
  private stopScreenshots?: () => void;

  constructor(props: Props) {
    super(props);
    const { appSettings } = props;
    const { defaultRegion } = appSettings;
    setSettings(appSettings);
    warmUp();
    analyticsTracker.init();
    store.dispatch(iterableInit(appSettings.iterableAPIKey));
    configureThreatmetrix(appSettings.threatmetrix);
    setCrashTag('app.region', defaultRegion);

    if (environment.isTest) {
      for (const [key, value] of asyncValuesToSetBeforeRunningTest) {
        void AsyncStorage.setItem(key, value);
      }
      analyticsTracker.setDeviceId(TEST_DEVICE_ID);
    }

    amplitudeClient.init(
      isProdInstance() ? appSettings.amplitudeProductionKey : appSettings.amplitudeDevelopmentKey,
    );

    const offersAccount =
      ROKT_ACCOUNT_ID_BY_COUNTRY_CODE[DEFAULT_COUNTRY_CODES_BY_REGION[defaultRegion]];
    if (offersAccount) startPostCheckoutOffers(offersAccount, getVersion());
    if (!environment.isTest) startBannerAds();
  }

  override componentDidMount() {
    this.appState = AppState.addEventListener('change', this.handleAppStateChange);
    this.stopConnectivity = this.handleNetworkConnectivity();
    this.handleAccessibility();
    void getUpdateMetadata().then(
      update => update && setCrashAttribute('codepushBuild', update.label),
    );
    if (isIOS) {
      this.stopScreenshots = onScreenshot(() =>
        amplitudeClient.logEventWithProps('Screenshot taken', {
          currentScreen: NavigationService.currentRoute()?.name,
        }),
      );
    }
  }

  override componentWillUnmount() {
    this.appState?.remove();
    this.screenReader?.remove();
    this.stopConnectivity?.();
    this.stopScreenshots?.();
  }

  handleAppStateChange = (appState: AppStateStatus) => {
    if (appState === 'active') {
      // iOS may have started the app unseen, without a window to measure, and may never tell the metrics later.
      // A function, since a first drawing that ends just now sets `navigation` before React calls it.
      this.setState(() => (this.navigation ? null : { initialMetrics: getInitialMetrics() }));
      store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
    } else if (appState === (isIOS ? 'inactive' : 'background')) {
      store.dispatch({ type: deviceActions.APP_DID_ENTER_BACKGROUND });
    }
  };

  handleNetworkConnectivity = () => onConnectivityChange(this.handleConnectivityChange);

  handleConnectivityChange = (connectivity?: ConnectivityRecord | null) => {
    if (connectivity) store.dispatch(connectionStatusChange(connectivity));
  };

  handleAccessibility = () => {
    this.screenReader = AccessibilityInfo.addEventListener(
      'screenReaderChanged',
      screenReaderEnabled => {
        store.dispatch(
          accessibilityStatusChange({ screenReaderEnabled, fontScale: PixelRatio.getFontScale() }),
        );
      },
    );
  };

  onRefUpdateCallback = (navigation: NavigationRef | null) => {
    if (this.navigation || !navigation) return;
    this.navigation = navigation;
    NavigationService.setTopLevelNavigator(navigation);
    // Every feature starts listening within this dispatch, before the requests that follow.
    store.dispatch({ type: APP_DID_MOUNT });
    store.dispatch(migrateToBiometricsV2.request());
    store.dispatch(getBiometricsStatus.request());
    // Before a later view stands, the phone has already told that the app is shown.
    if (this.initialState) store.dispatch({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  };

  onStateChange = (state?: NavigationState) => {
    lastState = state;
    const route = this.navigation?.getCurrentRoute();
    if (!route || route.name === this.previousRouteName) return;
    // While its script loads, a navigator seems to be a screen. Its first screen is reported right after.
    if (isNavigatorRoute(route.name)) return;
    const { backgroundColor = 'transparent', barStyle = 'dark-content' } =
      customStatusBarSceneKeys[route.name] ?? {};
    store.dispatch(navigateToRouteRoutine.trigger({ route: route.name, params: route.params }));
    preloadNext(route.name);
    this.previousRouteName = route.name;
    this.setState({ statusBarColor: backgroundColor, statusBarStyle: barStyle });
  };

  override render() {
    const { statusBarColor, statusBarStyle, initialMetrics } = this.state;
    return (
      <Provider store={store}>
        <CodepushManager>
          {/* It takes its metrics only as it begins. */}
          <SafeAreaProvider
            key={initialMetrics ? 'measured' : 'unmeasured'}
            initialMetrics={initialMetrics}
          >
            <EnvBanner />
            <KestroDebugUI />
            <LMStatusBar customColor={statusBarColor} barStyle={statusBarStyle} translucent />
            <LMToastContainer>
              {/* Android no longer shrinks an app for the keyboard. On iOS each screen makes its own room. */}
              <KeyboardAvoidingView behavior="padding" enabled={isAndroid} style={s.flx_i}>
                <AppNavigationContainer
                  initialState={this.initialState}
                  onRefUpdate={this.onRefUpdateCallback}
                  onStateChange={this.onStateChange}
                />
              </KeyboardAvoidingView>
            </LMToastContainer>
            {/* Not only at the start: it is the app's face in the list of open apps. */}
            <SplashScreen />
          </SafeAreaProvider>
        </CodepushManager>
      </Provider>
    );
  }
}

export const App = withCrashReports(withUpdates(Root));
