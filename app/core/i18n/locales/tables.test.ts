import { LOCALE_TABLES } from './tables';
import { flatten, isCovered } from './textIds';
import { REGIONAL_IDS, REGIONAL_VALUES, TRANSLATION_RULES } from './translationRules';

type Texts = Map<string, string>;

const getValues = (text: string) =>
  new Set([...text.matchAll(/\{\{(.*?)\}\}/g)].map(([, name]) => name));
const getTags = (text: string) => new Set([...text.matchAll(/<(\w+)/g)].map(([, name]) => name));
/** The unbreakable space that French sets before a percent sign belongs to the sign. */
const startsBlank = (text: string) => /^(?!\u00a0%)\s/.test(text);
/** A piece of a sentence that opens with a full stop or a comma clings to the piece before it. */
const startsClosed = (text: string) => /^[.,]/.test(text);

const tables = new Map<string, Texts>();
/** The first text of each id in any English table. */
const english: Texts = new Map();

beforeAll(async () => {
  for (const [code, load] of Object.entries(LOCALE_TABLES)) {
    tables.set(code, new Map(flatten((await load()).table)));
  }
  for (const [code, texts] of tables) {
    if (!code.startsWith('en')) continue;
    for (const [id, text] of texts) if (!english.has(id)) english.set(id, text);
  }
});

const getTexts = (code: string) => tables.get(code) ?? new Map<string, string>();

const codes = Object.keys(LOCALE_TABLES);
const regionalCodes = codes.filter(code => code.startsWith('en-'));
const translatedCodes = codes.filter(code => !code.startsWith('en'));

test.each(codes)('%s closes every tag that it opens', code => {
  const faults = [...getTexts(code)].filter(([, text]) => {
    const open: string[] = [];
    const isClosed = [...text.matchAll(/<(\/?)(\w+)[^>]*>/g)].every(([, slash, name]) => {
      if (name === 'br') return true;
      return slash ? open.pop() === name : open.push(name);
    });
    return !isClosed || open.length > 0;
  });
  expect(faults).toEqual([]);
});

test.each(codes.filter(code => code.startsWith('fr')))(
  '%s parts a colon from the word before it, by a space that stays on the line',
  code => {
    expect([...getTexts(code)].filter(([, text]) => /(?<!\u00a0):(?=\s|<|$)/.test(text))).toEqual(
      [],
    );
  },
);

test.each(regionalCodes)('%s holds ids and values that English knows', code => {
  const base = getTexts('en');
  const values = new Set([
    ...REGIONAL_VALUES,
    ...[...base.values()].flatMap(text => [...getValues(text)]),
  ]);
  const faults = [...getTexts(code)].filter(
    ([id, text]) =>
      !(base.has(id) || REGIONAL_IDS.includes(id)) ||
      [...getValues(text)].some(name => !values.has(name)),
  );
  expect(faults).toEqual([]);
});

/** Supplied to every text, so a translation may name the brand or not. */
const BRAND_VALUES = ['appName', 'membershipName'];
/** The card's full name; a translation may call it by the brand. */
const CARD_VALUE = 'activeLMCardName';

test.each(translatedCodes)('%s fits its English twin', code => {
  const rules = TRANSLATION_RULES[code];
  const findFault = ([id, text]: [string, string]) => {
    if (isCovered(id, rules?.own)) return '';
    const twin = english.get(id);
    if (twin === undefined) return 'unknown id';
    if (isCovered(id, rules?.absent)) return 'must be left to the fallback';
    // Stands for a text of a screen that the country doesn't have.
    if (text === 'NA') return '';
    if (!text.trim()) return isCovered(id, rules?.blank) || !twin.trim() ? '' : 'blank';
    const [values, twinValues] = [getValues(text), getValues(twin)];
    const added = [...values].filter(name => !twinValues.has(name) && !BRAND_VALUES.includes(name));
    if (added.length > 0) return `unknown values: ${added.join()}`;
    const lost = [...twinValues].filter(
      name => !values.has(name) && ![...BRAND_VALUES, CARD_VALUE].includes(name),
    );
    if (lost.length > 0 && !isCovered(id, rules?.fewerValues)) {
      return `lost values: ${lost.join()}`;
    }
    const [tags, twinTags] = [getTags(text), getTags(twin)];
    if ([...tags].some(tag => !twinTags.has(tag))) return 'unknown tags';
    if (twinTags.has('a') && !tags.has('a')) return 'lost link';
    if (startsBlank(text) !== startsBlank(twin) && !startsClosed(text)) return 'blank at the start';
    if (/\s$/.test(text) !== /\s$/.test(twin)) return 'blank at the end';
    return '';
  };
  const faults = [...getTexts(code)].flatMap(entry => {
    const fault = findFault(entry);
    return fault ? [`${entry[0]}: ${fault}`] : [];
  });
  expect(faults).toEqual([]);
});

test('British consumers read no amount in dollars', () => {
  const texts = new Map([...getTexts('en'), ...getTexts('en-GB')]);
  // The cashback of purchases in stores is for other countries.
  const faults = [...texts].filter(
    ([id, text]) => /\$[\d{]/.test(text) && !id.startsWith('cashback.'),
  );
  expect(faults).toEqual([]);
});

test('French punctuation never starts a line', () => {
  const faults = [...getTexts('fr')].filter(([, text]) => /\S [?!:;»]|« /.test(text));
  expect(faults).toEqual([]);
});

test.each([
  ['fr', /\p{L}'\p{L}/u],
  ['fr-CA', /’/],
])('%s keeps to its own apostrophe', (code, other) => {
  // French Canada has the problem report as France writes it.
  const faults = [...getTexts(code)].filter(
    ([id, text]) => other.test(text) && !id.startsWith('orders.reportProblem.'),
  );
  expect(faults).toEqual([]);
});

test('tables hold every id that they owe', () => {
  const missing = Object.entries(TRANSLATION_RULES).flatMap(([code, rules]) => {
    const texts = tables.get(code);
    if (!texts) return [];
    const isOwed = (id: string) =>
      (rules.owed === 'all' || isCovered(id, rules.owed)) &&
      !isCovered(id, rules.optional) &&
      !isCovered(id, rules.absent);
    return [...getTexts('en').keys()]
      .filter(id => isOwed(id) && !texts.has(id))
      .map(id => `${code}: ${id}`);
  });
  expect(missing).toEqual([]);
});
