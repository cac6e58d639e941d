import { brandOf } from '../state/brands';
import { instalmentCountOf } from '../state/orders/instalmentCount';
import { ARTICLES, type HelpTexts, type SectionName, SECTIONS, type Site } from './catalogue';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';

const TEXTS: Partial<Record<string, HelpTexts>> = { fr, it, es };

/** The help desk calls Italian "IT". */
export const textsOf = (locale: string) => TEXTS[locale.slice(0, 2).toLowerCase()] ?? en;

const toHtml = (block: string | string[]) =>
  typeof block === 'string'
    ? `<p>${block}</p>`
    : `<ol>${block.map(step => `<li>${step}</li>`).join('')}</ol>`;

export const sectionsOf = (site: Site, locale: string) =>
  Object.entries(textsOf(locale).sections).map(([key, name]) => ({
    id: SECTIONS[key as SectionName][site],
    name,
  }));

export const articlesOf = (site: Site, locale: string) => {
  const countryCode = locale.slice(-2);
  const fill = (text: string) =>
    text
      .replaceAll('{brand}', brandOf(countryCode))
      .replaceAll('{parts}', String(instalmentCountOf({ countryCode })));

  return Object.entries(textsOf(locale).articles).map(([key, [title, ...blocks]]) => {
    const [section, ids] = ARTICLES[key as keyof typeof ARTICLES];
    return {
      id: ids[site],
      sectionId: SECTIONS[section][site],
      title: fill(title),
      body: fill(blocks.map(toHtml).join('')),
    };
  });
};

const plain = (text: string) =>
  text
    .replaceAll(/<[^>]*>/g, ' ')
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLowerCase();

/** Those that hold every word, plural or not; the ones with them in the title first. */
export const searchArticles = (site: Site, locale: string, query: string) => {
  const words = (plain(query).match(/[a-z\d]+/g) ?? []).map(word => word.replace(/s$/, ''));
  const holdsAll = (text: string) =>
    words.length > 0 && words.every(word => plain(text).includes(word));
  return articlesOf(site, locale)
    .filter(({ title, body }) => holdsAll(`${title} ${body}`))
    .toSorted((a, b) => Number(holdsAll(b.title)) - Number(holdsAll(a.title)));
};
