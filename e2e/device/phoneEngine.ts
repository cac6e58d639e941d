import { type Context, runInContext } from 'node:vm';

import type { PhoneChoice } from '#/platform/device/phoneChoice.web';

type Realm = typeof globalThis;

/** The forms of text that the engine reads as a date. */
const READ_DATES = [
  /^\d{4}(-\d{1,2}){0,2}([T ]\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?$/,
  /^[A-Z][a-z]{2} [A-Z][a-z]{2} \d{2} \d{4}( \d{2}:\d{2}:\d{2}( GMT[+-]\d{4}( \(.*\))?)?)?$/,
  /^[A-Z][a-z]{2}, \d{2} [A-Z][a-z]{2} \d{4} \d{2}:\d{2}:\d{2} GMT$/,
];

const HAS_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
const IGNORED_BY_IOS = { notation: undefined, compactDisplay: undefined, signDisplay: undefined };

const remove = (owner: object, names: string[]) =>
  names.forEach(name => Reflect.deleteProperty(owner, name));

const removeWhatIsMissing = (realm: Realm) => {
  remove(realm, ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly']);
  remove(realm.Array, ['fromAsync']);
  remove(realm.Array.prototype, ['toSorted']);
  remove(realm.ArrayBuffer.prototype, ['maxByteLength', 'resizable', 'resize']);
  remove(realm.Object, ['groupBy']);
  const { Intl } = realm;
  remove(
    Intl,
    Object.getOwnPropertyNames(Intl).filter(name => !HAS_INTL.includes(name)),
  );
};

const replace = <Name extends string>(
  owner: Record<Name, Function>,
  name: Name,
  handler: ProxyHandler<Function>,
) => {
  const replaced = new Proxy(owner[name], handler);
  // A method has none.
  if (replaced.prototype) replaced.prototype.constructor = replaced;
  owner[name] = replaced;
};

const readFewerDates = (realm: Realm) => {
  const isRead = (text: unknown) =>
    typeof text !== 'string' || READ_DATES.some(form => form.test(text));
  replace(realm.Date, 'parse', {
    apply: (parse, _, [text]) => (isRead(text) ? parse(text) : NaN),
  });
  replace(realm, 'Date', {
    construct: (Date, args, newTarget) =>
      Reflect.construct(Date, args.length > 1 || isRead(args[0]) ? args : [NaN], newTarget),
  });
};

const formatAsIOS = ({ Intl }: Realm) => {
  replace(Intl.NumberFormat.prototype, 'formatToParts', {
    apply: () => {
      throw new Error('NumberFormat.formatToParts ends the process on iOS');
    },
  });
  // It cuts the text at every sign, and takes what follows "GMT+" for minutes.
  replace(Intl.DateTimeFormat.prototype, 'formatToParts', {
    apply: (formatToParts, self, args) => {
      const parts: Intl.DateTimeFormatPart[] = Reflect.apply(formatToParts, self, args);
      const hours = parts.find(({ type }) => type === 'timeZoneName')?.value.match(/\d+/)?.[0];
      return hours ? [...parts, { type: 'minute', value: hours }] : parts;
    },
  });
  const plain = ([locales, options]: unknown[]) => [
    locales,
    options && { ...options, ...IGNORED_BY_IOS },
  ];
  replace(Intl, 'NumberFormat', {
    apply: (NumberFormat, self, args) => Reflect.apply(NumberFormat, self, plain(args)),
    construct: (NumberFormat, args, newTarget) =>
      Reflect.construct(NumberFormat, plain(args), newTarget),
  });
};

/** The engine compiles ahead: it keeps no source. */
const hideSources = ({ Function }: Realm) =>
  replace(Function.prototype, 'toString', {
    apply: (toString, of: Function) => {
      const text: string = Reflect.apply(toString, of, []);
      if (text.endsWith('{ [native code] }')) return text;
      const names = Array.from({ length: of.length }, (_, index) => `a${index}`);
      return `function ${of.name}(${names.join(', ')}) { [bytecode] }`;
    },
  });

interface RejectionTracker {
  onUnhandled: (id: number, error: unknown) => void;
}

/** By the `Promise` of their realm. */
const trackers = new WeakMap<object, RejectionTracker>();

process.on('unhandledRejection', (error, promise) =>
  trackers.get(promise.constructor)?.onUnhandled(0, error),
);

const addOwnGlobal = (realm: Realm) =>
  Object.assign(realm, {
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: (tracker: RejectionTracker) =>
        trackers.set(realm.Promise, tracker),
    },
  });

/** Makes a realm of Node as poor as the phones' engine. Syntax that the engine lacks fails as the bundles are made. */
export const makePoorAsPhone = (context: Context, system: PhoneChoice['system']) => {
  const realm: Realm = runInContext('globalThis', context);
  removeWhatIsMissing(realm);
  readFewerDates(realm);
  if (system === 'ios') formatAsIOS(realm);
  hideSources(realm);
  addOwnGlobal(realm);
};
