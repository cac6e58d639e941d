import mockAsyncStorage from '@react-native-async-storage/async-storage/jest';
import { webcrypto } from 'node:crypto';

jest.mock('@react-native-async-storage/async-storage', () => mockAsyncStorage);
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));

// In place of a mock, which would keep a record of every call: the renderer makes several for each view.
performance.now = Date.now;

Object.defineProperty(globalThis, 'crypto', { configurable: true, value: webcrypto });

// The browser forms of the platform modules keep their values here.
const entries = new Map<string, string>();
Object.defineProperty(globalThis, 'localStorage', {
  configurable: true,
  value: {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => entries.set(key, value),
    removeItem: (key: string) => entries.delete(key),
    clear: () => entries.clear(),
  },
});
Object.defineProperty(globalThis, 'navigator', {
  configurable: true,
  value: { language: 'en-US', languages: ['en-US'] },
});
