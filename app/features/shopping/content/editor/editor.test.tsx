import { screen } from '@testing-library/react-native';
import { runInNewContext } from 'node:vm';

import { setCurrentLocale } from '#/core/requests/context';
import { answerEveryCall } from '#/test/hosts';
import { showScreen } from '#/test/showScreen';
import { componentsWithConfig } from '../componentsWithConfig';
import type { ContentBlockRegistration } from '../types';
import { EmptyComponentPlaceholder } from './EmptyComponentPlaceholder';
import { webComponentsWithConfig } from './webComponentsWithConfig';

const inputsOf = (blocks: ContentBlockRegistration[], block: string) =>
  blocks.find(({ name }) => name === block)!.inputs!;

const notice = <EmptyComponentPlaceholder componentName="Row" errorType="missingInput" />;

beforeEach(() => void answerEveryCall());

test("only the editor's preview takes its locale from the address, and explains empty blocks", () => {
  Object.assign(globalThis, { location: { pathname: '/fr-FR/preview/en-GB/sale' } });
  setCurrentLocale('it-IT');
  const dropdown = (blocks: ContentBlockRegistration[]) =>
    inputsOf(blocks, 'Product Collection')[0].options!.url;

  expect(dropdown(componentsWithConfig())).toMatch(/v2\/collections\?locale=it-IT$/);
  showScreen(notice);
  expect(screen.queryByText(/./)).toBeNull();

  expect(dropdown(webComponentsWithConfig())).toMatch(/locale=en-GB$/);
  showScreen(notice);
  expect(screen.getByText('Please select an option for Row')).toBeTruthy();
});

test("a dropdown's mapper runs on its own, and lists included items too", () => {
  const [{ options }] = inputsOf(componentsWithConfig(), 'Category Stores Carousel');
  const item = (slug: string) => ({ attributes: { name: slug.toUpperCase(), slug } });
  const map = runInNewContext(options!.mapper);
  expect(map({ data: { data: [item('a')] } }).category).toHaveLength(1);
  expect(map({ data: { data: [item('a')], included: [item('b')] } }).category[1]).toEqual({
    name: 'B',
    value: 'b',
  });
});
