import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Surroundings } from './nativeModules';

type System = Surroundings['system'];

/** How libraries write their native halves. What fits none of these is missing on the played phone. */
const PACKAGES = 'node_modules';
const HAS_NATIVE_HALF = /expo|react-native/;
const LANGUAGES = { android: /\.(java|kt)$/, ios: /\.(mm?|swift)$/ };
const OLD_ARCHITECTURE = /[\\/](oldarch|paper)[\\/]/;
const MAKES_MODULE = /ReactApplicationContext|RCT_EXPORT_MODULE|getTurboModule|ModuleDefinition/;

/** Each line on a module of the shell's names its methods. */
const SHELL_PAGE = 'platform/README.md';
const ELSEWHERE = { android: /, on iOS\./, ios: /, on Android\./ };

const INHERITED = ['getConstants', 'addListener', 'removeListeners'];

const readSources = (system: System) =>
  readdirSync(PACKAGES)
    .filter(name => HAS_NATIVE_HALF.test(name))
    .flatMap(name =>
      readdirSync(join(PACKAGES, name), { recursive: true, encoding: 'utf8' })
        .filter(path => LANGUAGES[system].test(path) && !OLD_ARCHITECTURE.test(path))
        .map(path => readFileSync(join(PACKAGES, name, path), 'utf8')),
    )
    .filter(text => MAKES_MODULE.test(text));

const readShellPage = (system: System) =>
  readFileSync(SHELL_PAGE, 'utf8')
    .split('\n')
    .filter(line => !ELSEWHERE[system].test(line));

const sources: Partial<Record<System, string[]>> = {};
const halves: Record<string, string> = {};

/** All that names the module on that system: an empty text, where it has none by that name. */
const findNativeHalf = ({ system, isBare }: Surroundings, name: string) => {
  const isNamed = new RegExp(`\\b(RCT|Native)?${name}((Android|IOS)?Spec)?\\b`);
  return (halves[`${system} ${isBare} ${name}`] ??= [
    ...(sources[system] ??= readSources(system)).filter(text => isNamed.test(text)),
    ...(isBare ? [] : readShellPage(system)).filter(line => line.startsWith(`- \`${name}\``)),
  ].join('\n'));
};

/**
 * Leaves a played module only the methods that the installed one has; null, where there is none. A method that only the
 * module's script half declares can be called all the same, and never answers.
 */
export const asInstalled = (around: Surroundings, name: string, played: object) => {
  const half = findNativeHalf(around, name);
  if (!half) return null;
  const words = new Set<unknown>([...INHERITED, ...half.split(/\W+/)]);
  return new Proxy(played, {
    get: (module, member) => {
      const value = Reflect.get(module, member);
      if (typeof value !== 'function' || words.has(member)) return value;
      if (!/Native\w+Spec\b/.test(half)) return undefined;
      return () => {
        around.tellFault(`${name} has no ${String(member)} on ${around.system}`);
        return new Promise(() => {});
      };
    },
  });
};
