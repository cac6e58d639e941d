import { FALLBACK_CHAINS } from '#/core/i18n/fallbackChains';
import { isCovered } from '#/core/i18n/locales/textIds';
import { NEVER_TRANSLATED, TRANSLATION_RULES } from '#/core/i18n/locales/translationRules';
import { loadTexts } from './idsInCode';

const isEnglish = (code: string) => code.startsWith('en');

/**
 * Of these ids and groups, the texts that a consumer would read in English although the language is
 * another one: by id, the English text and the tables that lack it.
 */
export const findUntranslated = async (wanted: string[]) => {
  const missing = new Map<string, { english: string; tables: string[] }>();
  for (const chain of Object.values(FALLBACK_CHAINS).filter(([code]) => !isEnglish(code))) {
    const own = chain.filter(code => !isEnglish(code));
    const table = own[own.length - 1];
    const { absent = [], optional = [] } = TRANSLATION_RULES[table];
    const excused = [...NEVER_TRANSLATED, ...absent, ...optional];
    const translated = await loadTexts(own);
    for (const [id, english] of await loadTexts(['en'])) {
      if (translated.has(id) || !isCovered(id, wanted) || isCovered(id, excused)) continue;
      missing.set(id, { english, tables: [...(missing.get(id)?.tables ?? []), table] });
    }
  }
  return missing;
};
