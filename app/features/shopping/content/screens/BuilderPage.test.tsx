import { act, screen } from '@testing-library/react-native';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { eventsNamed } from '#/test/content';
import { type RunningApp, startApp } from '#/test/startApp';
import { BuilderSection } from '../components/BuilderSection';
import { BuilderPage } from './BuilderPage';

const QUERY = 'GET content/entries/*';

const listeners: Record<string, () => void> = {};

const navigation = {
  isFocused: () => true,
  setParams: jest.fn(),
  goBack: jest.fn(),
  addListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  },
};

const open = (app: RunningApp, url: string, locale = 'en-US') =>
  app.show(
    <BuilderPage
      navigation={navigation as unknown as ScreenProps['navigation']}
      locale={locale}
      url={url}
    />,
  );

test('a page asks once, by locale and trimmed path, and takes its title', async () => {
  const app = await startApp('camille');
  await open(app, ' cosy-home ', 'fr-FR');
  await app.pass(3000);
  expect(screen.getByText('Tout pour la maison')).toBeTruthy();
  expect(app.backEnd.callsOf(QUERY)).toHaveLength(1);
  const page = { pageSlug: 'cosy-home' };
  expect(navigation.setParams.mock.calls).toEqual([[{ ...page, title: 'Un intérieur douillet' }]]);
});

test('an entry without a title shows its name, and logs none', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers[QUERY] = { results: [{ data: { title: {}, name: 'Draft', blocks: 3 } }] };
  await open(app, 'draft');
  expect(navigation.setParams).toHaveBeenCalledWith({ pageSlug: 'draft', title: 'Draft' });
  expect(eventsNamed('App Native Landing Page - Page Open')).toEqual([{ pageSlug: 'draft' }]);
});

test.each([
  ['there is no entry', 'gift-guide', true, 0],
  ['the query is refused', 'fail', true, 1],
  ['the query is never answered', 'silent', true, 1],
  ['native pages are off', 'cosy-home', false, 0],
  ['the slug has segments', 'sale/women', false, 0],
])('the web version opens once when %s', async (_case, slug, isNative, reportCount) => {
  const app = await startApp('jordan', { flags: { 'builder-native-landing-pages': isNative } });
  if (slug === 'silent') app.backEnd.fail(QUERY, 'no answer');
  await open(app, slug);
  await app.waitOut();
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
  const params = app.navigator.params() as { url: string; onBrowserClose: () => void };
  expect(params.url).toBe(`http://localhost/shop/en-US/${slug}?hide_navigation=true`);

  params.onBrowserClose();
  params.onBrowserClose();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  const reports = recordedCalls('crashReporting')
    .map(({ details }) => JSON.stringify(details))
    .filter(report => report.includes('builderQueryData'));
  expect(reports).toHaveLength(reportCount);
  expect(reports.join()).not.toContain('apiKey');
});

test("a query that fails after the page was left opens the web version on the consumer's return", async () => {
  const app = await startApp('jordan');
  jest.spyOn(navigation, 'isFocused').mockReturnValueOnce(false);
  await open(app, 'fail');
  expect(app.navigator.screens).toEqual([]);
  act(listeners.focus);
  expect(app.navigator.screens).toEqual(['inAppBrowser']);
  expect(navigation.goBack).not.toHaveBeenCalled();

  act(listeners.blur);
  act(listeners.focus);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test("a locale that differs only in case isn't found, and nothing is asked", async () => {
  const app = await startApp('jordan');
  await open(app, 'cosy-home', 'en-us');
  expect(screen.getByText('Page not found.')).toBeTruthy();
  expect(app.backEnd.callsOf(QUERY)).toHaveLength(0);
});

test.each([
  [undefined, ['block-Banner Carousel']],
  [1, ['block-Countdown Banner']],
  [2, []],
])('the section %s shows the entry at its place', async (item, expected) => {
  const app = await startApp('jordan');
  await app.show(<BuilderSection model="mobile-section" item={item} />);
  await app.settle();
  expect(screen.queryAllByTestId(/^block-/).map(({ props }) => props.testID)).toEqual(expected);
});
