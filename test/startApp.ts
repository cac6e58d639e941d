import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { END } from 'redux-saga';

import { findByEmail, SEED_PASSWORD } from '#/backend/state/consumers';
import { connectPhone } from '#/backend/state/push';
import { setSettings } from '#/core/config/settings';
import type { CountryCode } from '#/core/constants/regions';
import { HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT } from '#/core/constants/storageKeys';
import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { findRoute } from '#/core/navigation/routeTable';
import { FETCH_TIMEOUT } from '#/core/requests/timeout';
import '#/shell/navigators/routes';
import { APP_DID_MOUNT } from '#/core/state/appDidMount';
import type { AnyAction } from '#/core/state/types';
import { login, NO_STORED_CREDENTIAL } from '#/features/comingIn/auth/actions';
import { clearAllTokens } from '#/features/comingIn/auth/credentialStorage';
import { POST_AUTH_FINISHED, postAuthNext } from '#/features/comingIn/launch/actions';
import { startOnboardingPrivacyRoutine } from '#/features/comingIn/onboarding/actions';
import { storeStackDidMount } from '#/features/shopping/stores/actions';
import { getStoreStackDidMount } from '#/features/shopping/stores/selectors';
import {
  completePhoneChoice,
  type FlagSetName,
  PHONE_CHOICE_KEY,
} from '#/platform/device/phoneChoice.web';
import { emitWorldEvent } from '#/platform/device/world.web';
import { forgetCalls } from '#/platform/measuring/calls.web';
import * as encryption from '#/platform/security/encryption.web';
import { getPushToken } from '#/platform/services/pushMessaging';
import { configureStore } from '#/shell/store';
import { developmentSettings } from '#/web/appSettings';
import { type Call, fakeBackEnd } from './fakeBackEnd';
import { fakeNavigator } from './fakeNavigator';
import { startLocalBackEnd } from './localBackEnd';
import { drawScreen } from './showScreen';

interface Options {
  flagSet?: FlagSetName;
  /** On top of the set: on, off, or on with these values. */
  flags?: Record<string, boolean | object>;
  /** Leaves the app on its first screen, on a phone of that consumer's country. */
  signedOut?: boolean;
}

/** Turns of the event loop without a call or an action, after which the app counts as at rest. */
const QUIET_TURNS = 5;
/** A seeded consumer's call may never be answered. */
const MOST_TURNS = 2000;
const MOST_PROMPTS = 8;
const PUBLIC_KEY = JSON.stringify({ kty: 'EC', crv: 'P-256', x: 'x', y: 'y' });

let stopApp = () => {};

afterEach(() => stopApp());

const setUpPhone = async (country: string, flagSet: FlagSetName) => {
  const phone = completePhoneChoice({ country: country as CountryCode, flagSet });
  await AsyncStorage.clear();
  // The primer would hold up every flow that needs a position.
  await AsyncStorage.setItem(HAS_SHOWN_LOCATION_PERMISSIONS_PROMPT, 'true');
  await clearAllTokens();
  localStorage.setItem(PHONE_CHOICE_KEY, JSON.stringify(phone));
  Object.assign(navigator, { language: phone.languages[0], languages: phone.languages });
  setSettings(developmentSettings(phone, 'http://localhost/'));
  // A real key is made on another thread, in real time: the app would seem at rest meanwhile.
  jest.spyOn(encryption, 'generateKey').mockResolvedValue(PUBLIC_KEY);
};

const toFlags = (flags: Options['flags'] = {}) =>
  Object.fromEntries(
    Object.entries(flags).map(([name, value]) => [name, { enabled: !!value, ...Object(value) }]),
  );

/** In one of the small stacks, like that of the sign-up. */
const isInner = (name: string) => {
  const route = findRoute(name);
  return route !== undefined && !route.mainOptions;
};

/**
 * The app's own store with every flow on it, against the local back-end, under fake timers. Gives it
 * on the tabs, logged in as a seeded consumer ("jordan"), with empty lists of calls and actions.
 */
export const startApp = async (
  name: string,
  { flagSet = 'newest', flags, signedOut }: Options = {},
) => {
  stopApp();
  // The back-end's streams need the real ones.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  // No phone draws at the moment 0: a text's first drawing would pass for a hasty second one.
  jest.advanceTimersByTime(1000);
  const local = await startLocalBackEnd();
  const consumer = findByEmail(`${name}@mail.test`);
  if (!consumer) throw new Error(`No seeded consumer is called ${name}`);
  await setUpPhone(consumer.countryCode, flagSet);

  const withFlags = async (call: Call) => ({
    ...JSON.parse((await local.answer(call)).body as string),
    ...toFlags(flags),
  });
  const backEnd = fakeBackEnd({ 'POST /flags': withFlags }, local.answer);
  const actions: AnyAction[] = [];
  const find = (type: string) => actions.findLast(action => action.type === type);
  const store = configureStore(() => next => action => {
    actions.push(action as AnyAction);
    return next(action);
  });
  const dispatch = store.dispatch as (action: object) => unknown;
  const navigation = fakeNavigator(
    ({ name: route, params }) =>
      queueMicrotask(() => {
        dispatch(navigateToRouteRoutine.trigger({ route, params }));
        // The shop stands as soon as the tabs do, and links wait for it.
        const hasShop = getStoreStackDidMount(store.getState());
        if (route === 'tabRoot' && !hasShop) dispatch(storeStackDidMount());
      }),
    isInner,
  );
  const disconnect = connectPhone(await getPushToken(), data => emitWorldEvent('push', { data }));
  stopApp = () => {
    disconnect();
    dispatch(END);
    // It still hears of links, and opens none while nobody is in.
    dispatch({ type: NO_STORED_CREDENTIAL });
    jest.clearAllTimers();
    jest.useRealTimers();
    stopApp = () => {};
  };

  const rest = async () => {
    const progress = () => actions.length + backEnd.calls.length;
    for (let turn = 0, quiet = 0; quiet < QUIET_TURNS && turn < MOST_TURNS; turn += 1) {
      const before = progress();
      jest.advanceTimersByTime(0);
      await new Promise(resolve => setImmediate(resolve));
      quiet = local.isBusy() || progress() > before ? 0 : quiet + 1;
    }
  };

  /** In steps, so that a call that a timer sets off is answered before its own time runs out. */
  const pass = (milliseconds: number) =>
    act(async () => {
      await rest();
      for (let left = milliseconds; left > 0; left -= 1000) {
        await jest.advanceTimersByTimeAsync(Math.min(left, 1000));
        await rest();
      }
    });

  /** Several actions go in one breath, as a double tap sends them. */
  const send = (...sent: { type: string | null }[]) =>
    act(async () => {
      sent.forEach(action => dispatch(action));
      await rest();
    });

  const logIn = async () => {
    await send(login(consumer.email, '', SEED_PASSWORD, consumer.countryCode as CountryCode));
    for (let prompt = 0; prompt < MOST_PROMPTS && !find(POST_AUTH_FINISHED); prompt += 1) {
      const isPrivacy = navigation.current() === 'privacyPrompt';
      await send(isPrivacy ? { type: startOnboardingPrivacyRoutine.FULFILL } : postAuthNext());
    }
    if (!find(POST_AUTH_FINISHED)) {
      const types = actions.map(({ type }) => type).join(', ');
      throw new Error(`The log-in of ${name} stopped at "${navigation.current()}" after ${types}`);
    }
  };

  await send({ type: APP_DID_MOUNT });
  if (!signedOut) await logIn();
  for (const list of [actions, backEnd.calls, navigation.screens]) list.length = 0;
  forgetCalls();

  return {
    /** The back-end's own record, for its state modules. */
    consumer,
    backEnd,
    navigator: navigation,
    actions,
    find,
    getState: () => store.getState(),
    /** After `signedOut`, for what has to be prepared before the log-in. */
    logIn,
    send,
    pass,
    /** Lets everything run that needs no time: after a press, say. */
    settle: () => pass(0),
    /** Until a call without an answer has been given up. */
    waitOut: () => pass(FETCH_TIMEOUT),
    /** Draws a screen on this store, and lets it load what it needs. */
    show: async (screen: ReactElement) => {
      drawScreen(store, screen);
      await pass(0);
    },
  };
};

export type RunningApp = Awaited<ReturnType<typeof startApp>>;
