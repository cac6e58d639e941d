import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  ATTRIBUTION_HOSTS,
  DYNAMIC_LINK_DOMAINS,
  SERVICE_DOMAINS,
} from '#/features/service/links/addresses/hosts';

const read = (path: string) => readFileSync(join(__dirname, path), 'utf8');

const PAGE = read('README.md');
const BUILD = JSON.parse(read('../app.json')).expo;

/** What devices load. */
const SOURCES = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter(name => /^\w+[\\/].*\.tsx?$/.test(name) && !/\.(web|test)\./.test(name))
  .map(read)
  .join('\n');

const sorted = (names: Iterable<string>) => [...new Set(names)].toSorted();

const allMatches = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), ([, ...groups]) => groups);

const sectionOf = (heading: string) => PAGE.split(`## ${heading}\n`)[1].split('\n## ')[0];

const quotedIn = (text: string) => allMatches(text, /`(\w+)`/g).flat();

/** The fields of an interface, or the texts of a union. */
const membersOf = (type: string) => {
  const declaration = new RegExp(`(?:interface|type) ${type}\\b[^;{]*(?:\\{\\n.*?^\\}|;)`, 'ms');
  return allMatches(declaration.exec(SOURCES)![0], /^ {2}(?:\| ')?(\w+)/gm).flat();
};

test('the page for the shells names every native module, with its methods and events', () => {
  const used: Record<string, string[]> = {
    ApplePayHelper: membersOf('ApplePayEvents'),
  };
  const add = (module: string, names: string[]) => (used[module] ??= []).push(...names);
  for (const [type, module] of allMatches(SOURCES, /\b(?:nativeModule|moduleOr)<(\w+)>\('(\w+)'/g))
    add(module, membersOf(type));
  for (const [module, event] of allMatches(SOURCES, /\bonNativeEvent\(\s*'(\w+)',\s*'(\w+)'/g))
    add(module, [event]);

  const lines = allMatches(sectionOf('Native modules'), /^- `(\w+)`: (.*)$/gm);
  expect(Object.fromEntries(lines.map(([name, rest]) => [name, sorted(quotedIn(rest))]))).toEqual(
    Object.fromEntries(Object.entries(used).map(([name, members]) => [name, sorted(members)])),
  );
});

test('it names every native view', () => {
  const views = allMatches(SOURCES, /\bnativeView<\w+>\('(\w+)'/g).flat();
  const lines = allMatches(sectionOf('Native views'), /^- (`.*?): /gm).flat();
  expect(sorted(lines.flatMap(quotedIn))).toEqual(
    sorted([...views, ...membersOf('WalletPayButtonView')]),
  );
});

test('the build has the permissions that are asked for, and tells their reasons in each language', () => {
  expect(BUILD.android.permissions).toEqual(
    expect.arrayContaining(allMatches(SOURCES, /'(android\.permission\.\w+)'/g).flat()),
  );
  const reasons = Object.keys(BUILD.ios.infoPlist).filter(key => key.endsWith('UsageDescription'));
  expect(reasons).not.toHaveLength(0);
  for (const language of ['es', 'fr', 'it'])
    expect(Object.keys(BUILD.locales[language].ios)).toEqual(reasons);
});

test('links of our domains open the app', () => {
  const hosts = [...SERVICE_DOMAINS, ...ATTRIBUTION_HOSTS, ...DYNAMIC_LINK_DOMAINS];
  expect(BUILD.ios.associatedDomains).toEqual(hosts.map(host => `applinks:${host}`));
  const [{ data }] = BUILD.android.intentFilters;
  expect(data).toEqual(hosts.map(host => ({ scheme: 'https', host })));
});

describe('the build embeds the fonts under the names that the styles use', () => {
  const [, embedded] = BUILD.plugins.find(([name]: [string]) => name === 'expo-font');

  const namesOn = (system: string): string[] => {
    jest.resetModules();
    jest.doMock('#/core/helpers/platform', () => ({ isIOS: system === 'ios' }));
    return Object.values(jest.requireActual('#/core/styles/fontFamilies').fontFamilies);
  };

  test('on Android, which finds them by the names that are given here', () => {
    const families = embedded.android.fonts.map((font: { fontFamily: string }) => font.fontFamily);
    expect(sorted(families)).toEqual(sorted(namesOn('android')));
  });

  test('on iOS, which finds them by the names in the files', () => {
    const files = embedded.ios.fonts.map((path: string) =>
      readFileSync(join(__dirname, '../node_modules', path)),
    );
    const isInside = (name: string) => {
      const written = Buffer.from(name, 'utf16le').swap16();
      return files.some((file: Buffer) => file.includes(written));
    };
    expect(namesOn('ios').filter(name => !isInside(name))).toEqual([]);
  });
});
