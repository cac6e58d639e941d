import { render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { LMLoadingContainer } from './LMLoadingContainer';
import { pageMargins } from './pageMargins';

it('leaves no padding on the scroll view itself, where phones would cut the end off', () => {
  render(<LMLoadingContainer scroll style={pageMargins} />);
  const { style, contentContainerStyle } = screen.UNSAFE_getByType(ScrollView).props;
  expect(StyleSheet.flatten(style)).toEqual({ flex: 1 });
  expect(StyleSheet.flatten(contentContainerStyle)).toMatchObject(pageMargins);
});
