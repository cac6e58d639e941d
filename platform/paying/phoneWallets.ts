import { nativeModule, onNativeEvent } from '../nativeModule';
import type {
  ApplePayCardDataEmitter,
  AppleWalletModule,
  LumoraCardHelperModule,
  SamsungPayNativeModule,
} from './phoneWallets.types';

/** In a shell without the module every operation fails, but for those that are given. */
const moduleOr = <Module extends object>(name: string, answers: Partial<Module> = {}) =>
  nativeModule<Module>(name) ??
  new Proxy(answers as Module, {
    get: (given, operation) =>
      Reflect.get(given, operation) ??
      (() => Promise.reject(new Error(`This build has no ${name}`))),
  });

export const LumoraCardHelper = moduleOr<LumoraCardHelperModule>('LumoraCardHelper');

export const AppleWallet = moduleOr<AppleWalletModule>('LumoraCardHelper');

export const SamsungPayModule = moduleOr<SamsungPayNativeModule>('SamsungPayModule', {
  getSamsungPayStatus: async () => 0,
});

export const applePayCardDataEmitter: ApplePayCardDataEmitter = {
  addListener: (_name, listener) => ({
    remove: onNativeEvent('LumoraCardHelper', 'ApplePayCardData', listener),
  }),
};
