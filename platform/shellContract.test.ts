import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const read = (path: string) => readFileSync(join(__dirname, path), 'utf8');

const PAGE = read('README.md');

/** What devices load. */
const SOURCES = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
  .filter(name => /^\w+\/.*\.tsx?$/.test(name) && !/\.(web|test)\./.test(name))
  .map(read)
  .join('\n');

const sorted = (names: Iterable<string>) => [...new Set(names)].toSorted();

const allMatches = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), ([, ...groups]) => groups);

const sectionOf = (heading: string) => PAGE.split(`## ${heading}\n`)[1].split('\n## ')[0];

const quotedIn = (text: string) => allMatches(text, /`(\w+)`/g).flat();

/** The fields of an interface, or the texts of a union. */
const membersOf = (type: string, source = SOURCES) => {
  const declaration = new RegExp(`(?:interface|type) ${type}\\b[^;{]*(?:\\{\\n.*?^\\}|;)`, 'ms');
  return allMatches(declaration.exec(source)![0], /^ {2}(?:\| ')?(\w+)/gm).flat();
};

test('the page for the shells names every setting', () => {
  const named = allMatches(sectionOf('Settings'), /^\| `(\w+)`/gm).flat();
  expect(named).toEqual(membersOf('AppSettings', read('../app/core/config/settings.ts')));
});

test('it names every native module, with its methods and events', () => {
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

test('it names every native view and Android permission', () => {
  const views = allMatches(SOURCES, /\bnativeView<\w+>\('(\w+)'/g).flat();
  const lines = allMatches(sectionOf('Native views'), /^- (`.*?): /gm).flat();
  expect(sorted(lines.flatMap(quotedIn))).toEqual(
    sorted([...views, ...membersOf('WalletPayButtonView')]),
  );
  expect(quotedIn(sectionOf('Permissions and capabilities'))).toEqual(
    expect.arrayContaining(allMatches(SOURCES, /'android\.permission\.(\w+)'/g).flat()),
  );
});
