import { NativeModules } from 'react-native';

/** A native module of the shell, or undefined where the shell has none by that name. */
export const nativeModule = <Module>(name: string): Module | undefined => NativeModules[name];
