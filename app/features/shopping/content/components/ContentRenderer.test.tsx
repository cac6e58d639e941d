import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { blocks } from '#/test/content';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import { BANNER_ASPECT_RATIO, BannerInputs } from '../blocks/Banner';
import { componentsWithConfig } from '../componentsWithConfig';
import { readInputs } from '../readInputs';
import { ContentRenderer } from './ContentRenderer';

test('odd and failing blocks leave the others standing', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Failing = () => {
    throw new Error('Broken');
  };
  const Word = ({ word }: { word: string }) => <Text>{word}</Text>;
  const word = (text: string) => ({ component: { name: 'Word', options: { word: text } } });
  const named = (name: string) => ({ component: { name } });
  const stored = [word('first'), null, 7, {}, named('Unknown'), named('Failing'), word('last')];
  showScreen(
    <ContentRenderer
      model="mobile-page"
      content={{ data: { blocks: stored } }}
      customComponents={[
        { name: 'Failing', image: '', component: Failing },
        { name: 'Word', image: '', component: Word, inputs: [{ name: 'word', type: 'string' }] },
      ]}
    />,
  );
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['first', 'last']);
});

test('a block gets only its own inputs, and only of their kind', () => {
  const stored = {
    heading: 'Sale',
    subHeading: { text: 'no' },
    image: 'file:///secrets',
    borderRadius: '20px',
    fit: 'tile',
    linkObjectId: 20_001,
    style: { position: 'fixed' },
  };
  expect(readInputs(BannerInputs, stored)).toEqual({ heading: 'Sale', linkObjectId: '20001' });
});

test.each([
  [0.5625, 0.5625],
  [0, undefined],
  [1e-320, undefined],
  [5625, undefined],
])('an aspect ratio of %s is taken as %s', (aspectRatio, taken) => {
  expect(readInputs([BANNER_ASPECT_RATIO], { aspectRatio })).toEqual({ aspectRatio: taken });
});

const ODD_VALUES = [null, true, -1, 1e308, '', '..', 'constructor', [null, {}], { toString: 1 }];

test.each(ODD_VALUES.map(value => [value]))(
  'no block fails on %j in all its inputs',
  async value => {
    // Under a clock that stands still the HTML library warns of its own first drawing.
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const app = await startApp('jordan');
    const stored = componentsWithConfig().map(({ name, inputs = [] }): [string, unknown] => [
      name,
      Object.fromEntries(inputs.map(input => [input.name, value])),
    ]);
    await app.show(blocks(...stored));
    await app.pass(2000);
    expect(screen.getAllByTestId(/^block-/)).toHaveLength(stored.length);
  },
);
