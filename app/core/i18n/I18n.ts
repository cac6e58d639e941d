import { I18n as Translator, useMakePlural as toPluralizer } from 'i18n-js';
import type { MissingTranslationStrategy } from 'i18n-js';

import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { recordError } from '#/platform/measuring/crashLog';
import { FALLBACK_CHAINS } from './fallbackChains';
import type { LocaleTable } from './locales/LocaleTable';

export interface TextValues {
  /** Chooses a plural form, and fills "{{count}}". */
  count?: number;
  /** Text ids to try when the first one has no text. */
  defaults?: { scope: string }[];
  defaultValue?: string;
  [placeholder: string]: unknown;
}

/** Texts are looked up on every render, so each result is kept until the locale changes. */
class I18nWrapper extends Translator {
  private cache = new Map<string, string>();
  private loaded = new Set<string>();

  override translate(id: string, values?: TextValues): string {
    const key = values ? id + JSON.stringify(values) : id;
    const known = this.cache.get(key);
    if (known !== undefined) return known;
    const { appName, membershipName } = settings;
    const text: string = super.translate(id, { appName, membershipName, ...values });
    this.cache.set(key, text);
    return text;
  }

  currentLocale() {
    return this.locale;
  }

  clearCache() {
    this.cache.clear();
  }

  hasTable(code: string) {
    return this.loaded.has(code);
  }

  /** Texts that were stored under this code before its table came stay on top. */
  addTable(code: string, table: LocaleTable) {
    const stored = this.translations[code];
    this.translations[code] = table;
    this.loaded.add(code);
    if (stored) this.store({ [code]: stored });
  }
}

const reportMissingText: MissingTranslationStrategy = (i18n, id, options) => {
  amplitudeClient.logEventWithProps('Missing Translation', { locale: i18n.locale, scope: id });
  const path: string[] = [options.locale ?? i18n.locale, options.scope ?? [], id].flat();
  const error = new Error(`[missing "${path.join('.')}" translation]`);
  error.name = 'MissingTranslation';
  recordError(error);
  return error.message;
};

/** One rule serves every table. A form for zero is taken where a text has one. */
const pluralizer = (count: number | string) => (Number(count) === 1 ? 'one' : 'other');

const createI18n = () => {
  const i18n = new I18nWrapper({}, { placeholder: /\{\{(.*?)\}\}/gm });
  for (const [code, chain] of Object.entries(FALLBACK_CHAINS)) i18n.locales.register(code, chain);
  i18n.pluralization.register('default', toPluralizer({ pluralizer }));
  i18n.missingTranslation.register('messageWithAnalytics', reportMissingText);
  i18n.missingBehavior = 'messageWithAnalytics';
  return i18n;
};

/** The bundles leave out the library's own formats of numbers and dates (scripts/metro/leftOut.js). */
type LeftOut =
  | `numberTo${string}`
  | 'formatNumber'
  | 'l'
  | 'localize'
  | 'strftime'
  | 'toTime'
  | 'toSentence'
  | `${string}InWords`;

export const I18n: Omit<I18nWrapper, LeftOut> = createI18n();

/** The text of an id in the current locale. */
export const t = (id: string, values?: TextValues) => I18n.translate(id, values);

/** The texts below an id, as they stand in the table. */
export const textGroup = (id: string) => I18n.translate(id) as unknown as LocaleTable;
