import { buildServer } from '../server';
import { DAY } from '../state/dates';
import { categories } from './categories';
import { collections } from './collections';
import { GOODS } from './goods';
import { offerOf } from './offers';
import { products } from './products';
import { findStore, stores } from './stores';

interface Resource {
  id: string;
  type: string;
  attributes: Record<string, string>;
  relationships?: Record<string, { data?: Resource | Resource[] }>;
}

interface Answer {
  data: Resource[];
  included: Resource[];
  links: { next: string | null };
  meta: { total: number; available_filters: Record<string, string[]> };
}

const server = buildServer();
afterAll(() => server.close());

const call = (path: string, payload?: object) =>
  server.inject({ method: payload ? 'POST' : 'GET', url: `/directory/${path}`, payload });

const ask = async (path: string, payload?: object) => (await call(path, payload)).json<Answer>();

const search = (query: string, more: object = {}) =>
  ask('v1/products/search', { query, locale: 'en-US', limit: 500, ...more });

/** `added` is what the app puts after every link that it follows. */
const pagesOf = async (path: string, added = ''): Promise<Resource[][]> => {
  const { data, links } = await ask(path + added);
  return links.next
    ? [data, ...(await pagesOf(links.next.split('/directory/')[1], added))]
    : [data];
};

test('a category pages through all its stores once, in the order chosen', async () => {
  const pages = await pagesOf('v1/categories/gifts/stores?locale=en-US', '&sort_by=newest');
  const ids = pages.flat().map(({ id }) => Number(id));
  expect(pages.map(page => page.length)).toEqual([20, 20, 5]);
  expect(ids).toEqual([...new Set(ids)].toSorted((one, other) => other - one));
});

test('the further pages of a search keep its filters, though the app adds none', async () => {
  const pages = await pagesOf(
    'v1/stores/search?q=gifts&has_offer=true&has_in_store=true&per_page=5',
  );
  expect(pages.length).toBeGreaterThan(1);
  for (const { attributes } of pages.flat())
    expect(attributes).toMatchObject({ offer_active: true, has_locations: true });
});

test('by distance, stores come as near as their shops are said to be', async () => {
  const { included } = await ask('v1/stores?sort_by=distance&locale=en-AU');
  const distances = included.map(({ attributes }) =>
    Number.parseFloat(attributes.distance_to_user),
  );
  expect(distances).toHaveLength(20);
  expect(distances).toEqual(distances.toSorted((one, other) => one - other));
});

test.each([
  ['', 0],
  ['&single_use_payment_capable=true', 1],
])('a single-use-card store is found only by who can pay it: "%s"', async (added, total) => {
  expect((await ask(`v1/stores/search?q=marlow${added}`)).meta.total).toBe(total);
});

test.each([
  'v1/categories',
  'v1/navigation_items',
  'v1/categories/featured',
  'v2/collections/recommended',
  'v1/stores',
])('%s includes whatever it refers to', async path => {
  const { data, included } = await ask(path);
  const keyOf = ({ type, id }: Resource) => `${type} ${id}`;
  const sent = new Set([...data, ...included].map(keyOf));
  const wanted = data
    .flatMap(({ relationships = {} }) => Object.entries(relationships))
    .filter(([name]) => name !== 'children' || !path.endsWith('featured'))
    .flatMap(([, link]) => link.data ?? [])
    .map(keyOf);
  expect(wanted).not.toEqual([]);
  expect(wanted.filter(key => !sent.has(key))).toEqual([]);
});

test.each([
  ['en-GB', 'dresses', /dress/, /^£\d/],
  ['fr-FR', 'robe', /^Robe/, /\d\s€$/],
  ['it-IT', 'abito', /^Abito/, /\d\s€$/],
  ['es-ES', 'VESTIDOS', /^Vestido/, /\d\s€$/],
])('%s finds pages of products by "%s"', async (locale, query, name, price) => {
  const { data } = await search(query, { locale });
  expect(data.length).toBeGreaterThan(60);
  for (const { attributes } of data) {
    expect(attributes.name).toMatch(name);
    expect(attributes.price_formatted).toMatch(price);
  }
});

test('every filter on offer narrows a search, and leaves something', async () => {
  const { meta } = await search('femme', { locale: 'fr-FR' });
  for (const facet of ['brands', 'colors', 'sizes', 'genders', 'materials', 'styles']) {
    const filters = { [facet]: meta.available_filters[facet].slice(0, 1) };
    const { total } = (await search('femme', { locale: 'fr-FR', filters })).meta;
    expect([facet, total > 0 && total < meta.total]).toEqual([facet, true]);
  }
});

test('a discount runs out, and begins again', () => {
  const start = Date.now();
  const daysLeft = [0, 20, 21, 51].map(day => {
    jest.useFakeTimers({ now: start + day * DAY });
    return Math.floor((Date.parse(offerOf(findStore(20_001)!, 'en')!.endsAt) - Date.now()) / DAY);
  });
  jest.useRealTimers();
  expect(daysLeft).toEqual([20, 0, 29, 29]);
});

test('price and sale narrow a search together', async () => {
  const { data } = await search('dress', { filters: { price: [60, 100], on_sale: true } });
  expect(data).not.toEqual([]);
  for (const { attributes } of data) {
    expect(Math.abs(Number(attributes.price) - 80)).toBeLessThanOrEqual(20);
    expect(Number(attributes.original_price)).toBeGreaterThan(Number(attributes.price));
  }
});

test.each([
  ['fail', [500, 200, 200]],
  ['fail stores', [200, 500, 200]],
  ['fail suggestions', [200, 200, 500]],
  ['Fail all', [500, 500, 500]],
  ['busy', [429, 429, 429]],
])(
  '"%s" breaks the searches for products, stores and suggestions thus: %j',
  async (query, codes) => {
    const answers = await Promise.all([
      call('v1/products/search', { query }),
      call(`v1/stores/search?q=${query}`),
      call(`v1/search/autocomplete?q=${query}`),
    ]);
    expect(answers.map(({ statusCode }) => statusCode)).toEqual(codes);
  },
);

test.each(['v1/categories/last-chance/stores', 'v1/stores/search?q=last chance'])(
  '%s offers a second page, which fails',
  async path => {
    const { links } = await ask(path);
    expect((await server.inject(links.next!)).statusCode).toBe(500);
  },
);

test('no picture lacks a figure or a paint', async () => {
  const oneOfEachKind = Object.keys(GOODS).map(kind => products.find(held => held.kind === kind)!);
  const paths = [
    ...stores.flatMap(({ id }) => [`wide/${id}`, `logos/${id}`, `wordmarks/${id}`]),
    ...[...categories, ...collections].map(({ slug }) => `banner/${slug}`),
    ...oneOfEachKind.map(({ id }) => `square/${id}`),
  ];
  const broken = [];
  for (const path of paths) {
    const { body } = await server.inject(`/pictures/${path}.svg`);
    const lacksPaint = [...body.matchAll(/url\(#(\w+)\)/g)].some(
      ([, id]) => !body.includes(`id="${id}"`),
    );
    if (!body.startsWith('<svg') || /NaN|undefined/.test(body) || lacksPaint) broken.push(path);
  }
  expect(broken).toEqual([]);
});
