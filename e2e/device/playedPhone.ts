import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { inspect } from 'node:util';
import { createContext, Script } from 'node:vm';

import { completePhoneChoice, type PhoneChoice } from '#/platform/device/phoneChoice.web';
import { developmentSettings } from '#/web/appSettings';
import type { RouteControls } from '#/web/routeControls';
import type { PhoneOptions } from '../support/phone';
import { createExpo, createNativeModules, type Surroundings } from './nativeModules';
import { createViewSystem, type NativeView, textOf } from './nativeViews';
import { makePoorAsPhone } from './phoneEngine';

interface AppRegistry {
  runApplication(name: string, parameters: object): void;
}

interface EventEmitter {
  emit(name: string, body: unknown): void;
}

type Realm = RouteControls & Record<string, unknown> & { ErrorUtils?: ErrorHandler };

interface ErrorHandler {
  reportFatalError(error: unknown): void;
}

const PATIENCE = 15_000;
const QUIET = 400;

const scripts = new Map<string, Script>();

const readScript = (file: string) => {
  const script = scripts.get(file) ?? new Script(readFileSync(file, 'utf8'), { filename: file });
  scripts.set(file, script);
  return script;
};

/** Native views that the script finds by asking for their properties. */
const OWN_VIEWS = /^(ApplePayButton|BannerAdView|Fillr|PostCheckout)/;

/**
 * Runs the script of a device as a native shell would, in a realm that has only what a phone's engine has. The native
 * side is played: modules that answer, and views that are kept but not laid out.
 */
export const startPlayedPhone = async (
  file: string,
  backEnd: string,
  chosen: Partial<PhoneChoice> = {},
  flags: PhoneOptions['flags'] = {},
  isBare = false,
) => {
  const choice = completePhoneChoice(chosen);
  const views = createViewSystem();
  const faults: string[] = [];
  const tellFault = (...details: unknown[]) =>
    void faults.push(
      details.map(part => (typeof part === 'string' ? part : inspect(part))).join('\n'),
    );

  const callable: Record<string, () => unknown> = {};
  const around: Surroundings = {
    system: choice.system,
    choice,
    language: choice.languages[0],
    flags,
    backEnd,
    isBare,
    dom: views.dom,
    emit: (name, body) => (callable.RCTDeviceEventEmitter() as EventEmitter).emit(name, body),
    tellFault,
  };
  const { find, quietFor } = createNativeModules(around);

  let isOff = false;
  let lastTimer = 0;
  const timers = new Map<number, () => void>();
  const guard =
    (run: (...args: unknown[]) => unknown) =>
    (...args: unknown[]) => {
      if (isOff) return;
      try {
        run(...args);
      } catch (error) {
        realm.ErrorUtils?.reportFatalError(error);
      }
    };
  const timer =
    (start: typeof setTimeout | typeof setInterval) =>
    (run: (...args: unknown[]) => unknown, delay?: number, ...args: unknown[]) => {
      if (isOff) return 0;
      lastTimer += 1;
      const started = start(guard(run), delay, ...args);
      timers.set(lastTimer, () => clearTimeout(started));
      return lastTimer;
    };
  const clear = (id: number) => {
    timers.get(id)?.();
    timers.delete(id);
  };
  const later = timer(setTimeout);

  const viewConfigs = new Proxy<Record<string, object>>(
    {},
    {
      get: (known, name: string) =>
        OWN_VIEWS.test(name) ? (known[name] ??= { NativeProps: {} }) : undefined,
    },
  );
  const context = createContext({
    console: { ...console, log: () => {}, info: () => {}, warn: () => {}, error: tellFault },
    nativeLoggingHook: () => {},
    setTimeout: later,
    setInterval: timer(setInterval),
    setImmediate: (run: () => void) => later(run, 0),
    requestAnimationFrame: (run: (now: number) => void) => later(() => run(performance.now()), 16),
    clearTimeout: clear,
    clearInterval: clear,
    clearImmediate: clear,
    cancelAnimationFrame: clear,
    queueMicrotask: (run: () => void) => queueMicrotask(guard(run)),
    performance: { now: () => performance.now() },
    atob,
    btoa,
    TextEncoder,
    expo: createExpo(around),
    // The animation libraries look for it, to do without the thread that only a phone has.
    jest: {},
    nativeFabricUIManager: views.manager,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => find(String(name)) }),
    __turboModuleProxy: find,
    __nativeComponentRegistry__hasComponent: (name: string) => !isBare || !OWN_VIEWS.test(name),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$registerCallableModule: (name: string, get: () => unknown) => {
      callable[name] = get;
    },
    RN$LegacyInterop_UIManager_getConstants: () => viewConfigs,
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => viewConfigs[name],
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  });
  const realm = context as unknown as Realm;

  makePoorAsPhone(context, choice.system);
  readScript(file).runInContext(context);
  (callable.AppRegistry() as AppRegistry).runApplication('LumoraMobile', {
    rootTag: 1,
    initialProps: { appSettings: developmentSettings(choice, backEnd) },
  });

  const isNamed = (label: string) => (view: NativeView) =>
    view.props.accessibilityLabel === label ||
    view.props.testID === label ||
    (view.name === 'RCTText' && textOf(view) === label);

  const isShown = (label: string) => views.find(isNamed(label)).length > 0;

  const waitFor = async <Found>(look: () => Found | undefined | false, what: string) => {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await sleep(30)) {
      const found = look();
      if (found) return found;
    }
    const onShow = views.find(isText).map(shownText).join(' | ');
    throw new Error([`Never came: ${what}. On show: ${onShow}`, ...faults].join('\n'));
  };

  return {
    faults,
    routes: realm as RouteControls,
    isShown,
    /** Android's screen reader comes to it. */
    isRead: (label: string) =>
      views
        .find(isNamed(label))
        .some(path =>
          path.every(({ props }) => props.importantForAccessibility !== 'no-hide-descendants'),
        ),
    waitFor,
    /** What stands on the screens that are open, those below included. */
    texts: () => views.find(isText).map(shownText),
    press: async (label: string) => {
      const path = await waitFor(() => views.find(isNamed(label)).at(-1), label);
      const target = path.findLast(({ props }) => props.onClick || props.accessible);
      if (!target) throw new Error(`${label} can't be pressed`);
      views.fire(target, 'topClick');
    },
    type: async (label: string, text: string) => {
      const isField = (view: NativeView) => /TextInput/.test(view.name) && isNamed(label)(view);
      const path = await waitFor(() => views.find(isField).at(-1), label);
      views.fire(path.at(-1)!, 'topChange', { text, eventCount: 1 });
      await sleep(20);
    },
    /** Waits until nothing has been asked of the network for a moment. */
    settle: async () => {
      await sleep(50);
      await waitFor(() => quietFor() > QUIET, 'a quiet network');
    },
    turnOff: () => {
      isOff = true;
      timers.forEach(stop => stop());
    },
  };
};

const isText = ({ name }: NativeView) => name === 'RCTText';
const shownText = (path: NativeView[]) => textOf(path.at(-1)!);

export type PlayedPhone = Awaited<ReturnType<typeof startPlayedPhone>>;
