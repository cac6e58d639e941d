import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { createHash, randomUUID, webcrypto } from 'node:crypto';

import {
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
  HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
} from '#/core/constants/storageKeys';
import { HAS_SHOWN_LOYALTY_HUB_TUTORIAL } from '#/features/rewards/loyalty/constants';
import type { PhoneChoice } from '#/platform/device/phoneChoice.web';
import { type PhoneOptions, writeFlags } from '../support/phone';
import { asInstalled } from './installedModules';

type System = 'android' | 'ios';

export interface Surroundings {
  system: System;
  choice: Partial<PhoneChoice>;
  language: string;
  /** On top of the chosen set. */
  flags: PhoneOptions['flags'];
  backEnd: string;
  /** The shell has no modules of its own. */
  isBare: boolean;
  /** The views as the script finds them by one another. */
  dom: object;
  /** Sends an event to the script. */
  emit: (name: string, body: unknown) => void;
  tellFault: (...details: unknown[]) => void;
}

/** Modules of the shell whose methods answer nothing; those of the others answer with a promise. */
const SILENT = new Set([
  'AmplitudeHelper',
  'FacebookEventsHelper',
  'FirebaseAnalyticsHelper',
  'FirebasePerformanceHelper',
  'IterableHelper',
  'ThreatmetrixHelper',
]);

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PIXELS = { ...WINDOW, width: 1170, height: 2532, densityDpi: 480 };
const ERROR_LINES = 12;

const SHOWN_TIPS = [
  HAS_SHOWN_CARD_CTA_PROMPT,
  HAS_SHOWN_FAVORITES_INTRO_TOOLTIP,
  HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET,
  HAS_SHOWN_INSTORE_TOOL_TIP,
  HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT,
  HAS_SHOWN_LOYALTY_HUB_TUTORIAL,
];

interface ReportedError {
  message: string;
  stack?: { methodName: string; lineNumber: number }[];
}

const listeners = { addListener: () => {}, removeListeners: () => {} };
const constants = (values: object) => ({ getConstants: () => values });

/** Answers whatever it is asked with nothing. */
const obliging = (known: object, isSilent = false) => {
  const answer = () => (isSilent ? undefined : Promise.resolve(null));
  return new Proxy<Record<string, unknown>>(
    { ...listeners, getConstants: () => ({}), ...known },
    {
      get: (module, name) => {
        if (typeof name !== 'string' || name in module || name === 'then')
          return Reflect.get(module, name);
        return /^[A-Z]/.test(name) ? function NativeClass() {} : answer;
      },
    },
  );
};

/** Of a phone that has shown its tips. */
const createStorage = () => {
  const stored = new Map(SHOWN_TIPS.map(tip => [tip, 'true']));
  return {
    legacy_multiGet: async (keys: string[]) => keys.map(key => [key, stored.get(key) ?? null]),
    legacy_multiSet: async (entries: [string, string][]) =>
      entries.forEach(([key, value]) => stored.set(key, value)),
    legacy_multiRemove: async (keys: string[]) => keys.forEach(key => stored.delete(key)),
    legacy_getAllKeys: async () => [...stored.keys()],
    legacy_clear: async () => stored.clear(),
  };
};

const createKeychain = () => {
  const stored = new Map<string, object>();
  const keep = (key: string, entry: object) => {
    stored.set(key, entry);
    return { storage: 'phone' };
  };
  return obliging({
    getGenericPasswordForOptions: async ({ service = '' }) => stored.get(service) ?? false,
    setGenericPasswordForOptions: async ({ service = '' }, username: string, password: string) =>
      keep(service, { username, password, service }),
    hasGenericPasswordForOptions: async ({ service = '' }) => stored.has(service),
    resetGenericPasswordForOptions: async ({ service = '' }) => stored.delete(service),
    getInternetCredentialsForServer: async (server: string) => stored.get(server) ?? false,
    setInternetCredentialsForServer: async (server: string, username: string, password: string) =>
      keep(server, { username, password, server }),
    hasInternetCredentialsForOptions: async ({ server }: { server: string }) => stored.has(server),
    resetInternetCredentialsForOptions: async ({ server }: { server: string }) =>
      stored.delete(server),
    canCheckAuthentication: async () => true,
  });
};

interface Query {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string };
  responseType: string;
}

const createNetwork = ({ system, emit }: Surroundings) => {
  const running = new Map<number, AbortController>();
  const bodies = new Map<string, Buffer>();
  let lastAnswer = Date.now();
  let lastId = 0;

  const send = async (id: number, { method, url, headers, data, responseType }: Query) => {
    const controller = new AbortController();
    running.set(id, controller);
    let failure: string | null = null;
    try {
      const { signal } = controller;
      const response = await fetch(url, { method, headers, body: data?.string, signal });
      const body = Buffer.from(await response.arrayBuffer());
      const { status } = response;
      const told = Object.fromEntries(response.headers);
      emit('didReceiveNetworkResponse', [id, status, told, response.url]);
      if (responseType === 'blob') {
        bodies.set(String(id), body);
        emit('didReceiveNetworkData', [id, { blobId: String(id), offset: 0, size: body.length }]);
      } else if (body.length > 0) {
        emit('didReceiveNetworkData', [
          id,
          body.toString(responseType === 'base64' ? 'base64' : 'utf8'),
        ]);
      }
    } catch (error) {
      failure = String(error);
    }
    running.delete(id);
    lastAnswer = Date.now();
    emit('didCompleteNetworkResponse', [id, failure, false]);
  };

  const shared = {
    ...listeners,
    abortRequest: (id: number) => running.get(id)?.abort(),
    clearCookies: (done: (any: boolean) => void) => done(true),
  };
  const module =
    system === 'ios'
      ? {
          ...shared,
          sendRequest: (query: Query, tellId: (id: number) => void) => {
            lastId += 1;
            tellId(lastId);
            void send(lastId, query);
          },
        }
      : {
          ...shared,
          sendRequest: (
            method: string,
            url: string,
            id: number,
            headers: [string, string][],
            data: Query['data'],
            responseType: string,
          ) =>
            void send(id, {
              method,
              url,
              headers: Object.fromEntries(headers),
              data,
              responseType,
            }),
        };
  return {
    module,
    fileReader: {
      readAsText: async ({ blobId }: { blobId: string }) => bodies.get(blobId)?.toString() ?? '',
    },
    /** For how long nothing has been asked, in milliseconds. */
    quietFor: () => (running.size > 0 ? 0 : Date.now() - lastAnswer),
  };
};

const createFlagService = ({ backEnd, flags = {}, choice: { flagSet, guest } }: Surroundings) => {
  let user = {};
  const remember = async (of: object) => {
    user = of;
  };
  return {
    configure: (_: object, of: object) => remember(of),
    identify: remember,
    allFlags: async () => {
      const response = await fetch(`${backEnd}flags`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ ...user, flagSet, guest }),
      });
      return { ...(await response.json()), ...writeFlags(flags) };
    },
  };
};

/** React Native's own modules that differ between the systems. */
const createSystemModules = (system: System) =>
  system === 'ios'
    ? {
        AccessibilityManager: new Proxy(listeners, {
          get: (module, name: string) =>
            Reflect.get(module, name) ??
            ((done: unknown) => {
              if (name.startsWith('getCurrent')) (done as (is: boolean) => void)(false);
            }),
        }),
        DeviceInfo: constants({ Dimensions: { window: WINDOW, screen: WINDOW } }),
        SettingsManager: { ...constants({ settings: {} }), setValues: () => {} },
        StatusBarManager: {
          ...listeners,
          ...constants({ HEIGHT: 47 }),
          getHeight: (done: (size: object) => void) => done({ height: 47 }),
          setNetworkActivityIndicatorVisible: () => {},
          setStyle: () => {},
          setHidden: () => {},
        },
      }
    : {
        AccessibilityInfo: new Proxy(
          {},
          {
            get: (_, name: string) => (done: unknown) => {
              if (name.startsWith('is')) (done as (is: boolean) => void)(false);
            },
          },
        ),
        DeviceInfo: constants({
          Dimensions: { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
        }),
        PermissionsAndroid: {
          checkPermission: async () => false,
          requestPermission: async () => 'denied',
          requestMultiplePermissions: async (names: string[]) =>
            Object.fromEntries(names.map(name => [name, 'denied'])),
        },
        StatusBarManager: {
          ...constants({ HEIGHT: 44 }),
          setColor: () => {},
          setTranslucent: () => {},
          setStyle: () => {},
          setHidden: () => {},
        },
      };

/** Plays the native side: the modules that answer the script, and a network that leads to the local back-end. */
export const createNativeModules = (around: Surroundings) => {
  const { system, tellFault } = around;
  const network = createNetwork(around);
  const animations = obliging(
    {
      startAnimatingNode: (_: number, __: number, { toValue }: { toValue: number }, end: unknown) =>
        setTimeout(end as () => void, 20, { finished: true, value: toValue, offset: 0 }),
    },
    true,
  );
  const modules: Record<string, object | undefined> = {
    ...createSystemModules(system),
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) =>
        void setTimeout(run, 1, { didTimeout: false, timeRemaining: () => 10 }),
      cancelIdleCallback: () => {},
    },
    NativeDOMCxx: new Proxy(around.dom, {
      get: (dom, name) => Reflect.get(dom, name) ?? (() => ({})),
    }),
    PlatformConstants: constants({
      ...(system === 'ios'
        ? { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }
        : { Version: 34, Release: '14', Model: 'Played', uiMode: 'normal' }),
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    }),
    SourceCode: constants({ scriptURL: 'file:///played.bundle' }),
    ExceptionsManager: {
      reportException: ({ message, stack = [] }: ReportedError) =>
        tellFault(
          message,
          ...stack
            .slice(0, ERROR_LINES)
            .map(({ methodName, lineNumber }) => `  at ${methodName}:${lineNumber}`),
        ),
    },
    AppState: {
      ...listeners,
      ...constants({ initialAppState: 'active' }),
      getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
    },
    Appearance: { ...listeners, getColorScheme: () => 'light', setColorScheme: () => {} },
    BlobModule: obliging(constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }), true),
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    FileReaderModule: network.fileReader,
    Networking: network.module,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    RNAsyncStorage: createStorage(),
    RNCNetInfo: {
      ...listeners,
      configure: () => {},
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    RNDeviceInfo: obliging({
      bundleId: 'com.lumora.mobile',
      appVersion: '1.0.0',
      buildNumber: '1',
      brand: 'Played',
      deviceId: 'played',
      getUniqueIdSync: () => 'played',
      isLocationEnabledSync: () => true,
    }),
    RNKeychainManager: createKeychain(),
    CrashlyticsHelper: obliging(
      { recordError: (...error: unknown[]) => tellFault('Recorded:', ...error) },
      true,
    ),
    SentryHelper: obliging(
      { send: (...report: unknown[]) => tellFault('Reported:', ...report) },
      true,
    ),
    EncryptionModule: obliging({
      generateKey: async () =>
        JSON.stringify({ kty: 'EC', crv: 'P-256', x: 'played', y: 'played' }),
    }),
    LaunchDarklyHelper: createFlagService(around),
    SeonHelper: { getDeviceInfo: (_: string, done: (info: string) => void) => done('played') },
    ShieldHelper: obliging({ getHeaders: (done: (headers: object) => void) => done({}) }, true),
  };
  const found: Record<string, unknown> = {};
  /** React Native's in C++ are the same on both systems. */
  const find = (name: string) =>
    (found[name] ??= name.endsWith('Cxx')
      ? modules[name]
      : asInstalled(around, name, modules[name] ?? obliging({}, SILENT.has(name))));
  return { find, quietFor: network.quietFor };
};

/** Expo's packages find theirs in a global of their own. */
export const createExpo = (around: Surroundings) => {
  const { language, choice } = around;
  installExpoGlobalPolyfill();
  const { expo } = globalThis as unknown as { expo: { NativeModule: new () => object } };
  const known: Record<string, object> = {
    ExpoCrypto: {
      randomUUID,
      getRandomValues: (values: Uint8Array) => webcrypto.getRandomValues(values),
      digestString: (algorithm: string, text: string) =>
        createHash(algorithm.replace('-', '')).update(text).digest('hex'),
    },
    ExpoLocalization: {
      getLocales: () => [
        { languageTag: language, languageCode: language.slice(0, 2), regionCode: choice.country },
      ],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'UTC' }],
    },
    NativeModulesProxy: { exportedMethods: {} },
  };
  const modules = new Proxy<Record<string, object | null>>(
    {},
    {
      get: (found, name: string) =>
        (found[name] ??= asInstalled(
          around,
          name,
          obliging(Object.assign(new expo.NativeModule(), known[name])),
        )),
    },
  );
  return { ...expo, modules, getViewConfig: () => null, installOnUIRuntime: () => {} };
};
