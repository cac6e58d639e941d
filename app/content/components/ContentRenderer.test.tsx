/*
 * Checks that bad content from the service can't take a page down: the renderer skips what it
 * can't draw, and readInputs drops values that don't fit a block's inputs.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showScreen } from '../../../test/showScreen';
import { BannerInputs } from '../blocks/Banner';
import { readInputs } from '../readInputs';
import { ContentRenderer } from './ContentRenderer';

test('odd and failing blocks leave the others standing', () => {
  // React reports errors caught by a boundary on the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Failing = () => {
    throw new Error('Broken');
  };
  const Word = ({ word }: { word: string }) => <Text>{word}</Text>;
  const word = (text: string) => ({ component: { name: 'Word', options: { word: text } } });
  const named = (name: string) => ({ component: { name } });
  // Five of the seven entries are bad in different ways: null, a number, an object without a
  // component, an unknown name and a component that throws.
  const blocks = [word('first'), null, 7, {}, named('Unknown'), named('Failing'), word('last')];
  showScreen(
    <ContentRenderer
      model="mobile-page"
      content={{ data: { blocks } }}
      customComponents={[
        { name: 'Failing', image: '', component: Failing },
        { name: 'Word', image: '', component: Word, inputs: [{ name: 'word', type: 'string' }] },
      ]}
    />,
  );
  // The pattern matches any text that isn't empty, so a stray message from a failed block would
  // fail the test too.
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
  // The number 20_001 is turned into text, while the object under subHeading has no text form and
  // is left out.
  expect(readInputs(BannerInputs, stored)).toEqual({ heading: 'Sale', linkObjectId: '20001' });
});
